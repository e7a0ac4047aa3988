using LanternMarch.UI;
using LanternMarch.UIStage;
using LanternMarch.UserData;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIDun;

/// <summary>The player's procession before the master of a floor.</summary>
public sealed class DunReady : ReadyScreen
{
    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        var (team, dun) = (UserDataMan.data.teamInfo, Logic_GameDun.In);
        (imgLeft.Sprite, txtLeft.Text) = (Tables.Emblem.GetIcon(team.curEmblem), team.curTitle);
        (imgRight.Sprite, txtRight.Text) = (Sprite("icon_boss"), dun.GetBossName());
        txtMiddle.Text = $"{dun.curLv} LV";
    }
}

using LanternMarch.UI;
using LanternMarch.UIStage;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIDun;

/// <summary>The player's procession before the master of a floor.</summary>
public sealed class DunReady : ReadyScreen
{
    const float Scale = 1.1f;

    Figure master;

    protected override void Build()
    {
        base.Build();
        imgRight.With(master = Part<Figure>().At(Align.Bottom));
        // He looks at those who come.
        master.Object.LocalScale = new(-1, 1, 1);
    }

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        var (team, dun) = (UserDataMan.data.teamInfo, Logic_GameDun.In);
        (imgLeft.Sprite, txtLeft.Text) = (Tables.Emblem.GetLargeIcon(team.curEmblem), team.curTitle);
        (imgRight.Sprite, txtRight.Text) = (Sprite("halo"), dun.GetBossName());
        if (dun.bossInfo is { } boss) master.Show(Tables.ActorSpine.Get(Tables.Actor.Get(boss.enemyID)!.spineID)!.skeletonDataName, Scale);
        txtMiddle.Text = $"{dun.curLv} LV";
    }
}

/*
 * Fills the two sides of the ready screen, the player's emblem and title against the boss's name
 * and figure, with the floor between them. Build adds the figure once; OnOpen reads the rest anew
 * from the player's data and Logic_GameDun.
 */
using LanternMarch.UI;
using LanternMarch.UIStage;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIDun;

/// <summary>Presents the player's procession and the boss of the floor.</summary>
public sealed class DunReady : ReadyScreen
{
    const float Scale = 1.1f;

    Figure figure;

    protected override void Build()
    {
        base.Build();
        imgRight.With(figure = Part<Figure>().At(Align.Bottom));
        // Mirrored, so that the boss looks at the procession.
        figure.Object.LocalScale = new(-1, 1, 1);
    }

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        var (team, dun) = (UserDataMan.data.teamInfo, Logic_GameDun.In);
        (imgLeft.Sprite, txtLeft.Text) = (Tables.Emblem.GetLargeIcon(team.curEmblem), team.curTitle);
        (imgRight.Sprite, txtRight.Text) = (Sprite("halo"), dun.GetBossName());
        // Goes from enemyID to the actor's row, then by spineID to the skeleton's name.
        if (dun.bossInfo is { } boss) figure.Show(Tables.ActorSpine.Get(Tables.Actor.Get(boss.enemyID)!.spineID)!.skeletonDataName, Scale);
        txtMiddle.Text = $"{dun.curLv} LV";
    }
}

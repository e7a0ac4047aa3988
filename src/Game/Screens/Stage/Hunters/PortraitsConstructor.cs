using System.Numerics;
using LanternMarch.DirizuroCommon;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.UIStage;

/// <summary>The hunters of the march at the foot of the field, the foremost first, with the bringer's gauge below her.</summary>
public sealed class PortraitsConstructor : Component
{
    const float SecondsApart = 0.02f;

    Row portraits;
    BringerGauge gauge;

    protected override void Build() => this.With(
        portraits = Row(gap: 6).At(Align.Bottom, 0, 38),
        gauge = Part<BringerGauge>().At(Align.Bottom));

    protected override void OnEnable() => this.Hear(Constant.EVENT.STAGE_START, ShowTeam);

    void ShowTeam()
    {
        var team = Logic_UserTeam.In.userTeam.inBattles;
        var hunters = Tables.Actor.SortBattleJoinListWithPriority([.. team.Keys]);
        portraits.Show(hunters.Index(), (Portrait_Hunter portrait, (int Place, string Id) hunter) =>
        {
            portrait.SetSlotData((Battle.Actor)team[hunter.Id]);
            // While levels are bought automatically, the hunters take turns.
            portrait.SetStartStage(SecondsApart * hunter.Place);
            // Each card lies above the next, so that a scarf that reaches out of a card goes behind the one before.
            portrait.Object.GetAdd<Sorting>().Order = 10 - hunter.Place;
        });
        StartRoutine(MoveGauge());
    }

    /// <summary>The row arranges its cards only at the end of the frame.</summary>
    IEnumerator<Wait> MoveGauge()
    {
        yield return Wait.NextFrame;
        foreach (var portrait in portraits.Object.FindAllDown<Portrait_Hunter>())
            if (portrait.GetHunterID() == UserData.Hunters.bringer)
                gauge.Object.Rect.OffsetTo(new Vector2(portrait.Object.LocalPosition.X, 0), 1).Ease(Ease.OutQuart);
    }
}

using LanternMarch.Battle;
using LanternMarch.DirizuroCommon;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.UIStage;

/// <summary>Who is winning: the health that is left on our side presses against the foes'.</summary>
public sealed class Balance : Component
{
    /// <summary>The part of the way to its new place that it goes in a second.</summary>
    const float Haste = 6;

    Image ours;
    BigNum hunters, foes;

    /// <summary>From 0, where ours have fallen, to 1.</summary>
    public float Share => ours.FillAmount;

    protected override void Build() => this.Size(240, 6).With(
        Kit.Tint(Theme.Ink).Fill(-2),
        Kit.Tint(Theme.Side(isOurs: false)).Fill(),
        ours = Part<Image>(i => (i.Colour, i.TakesTouches, i.Filling) = (Theme.Side(isOurs: true), false, new(FillFrom.Left, 0.5f))).Fill());

    protected override void OnEnable() => this.Hear(Constant.EVENT.STAGE_START, () => (hunters, foes, ours.FillAmount) = (0, 0, 0.5f));

    protected override void Update()
    {
        var (us, them) = (HealthLeft(ACTOR_TAG.ALLY, ref hunters), HealthLeft(ACTOR_TAG.ENEMY, ref foes));
        if (us + them > 0) ours.FillAmount += (us / (us + them) - ours.FillAmount) * Math.Min(1, Haste * Time.Delta);
    }

    /// <summary>Of the most that the side had in this stage: the fallen leave the field.</summary>
    static float HealthLeft(ACTOR_TAG side, ref BigNum most)
    {
        var health = BigNum.zero;
        foreach (var actor in StageMan.In.actors)
            if (actor.battle is { status: { isLive: true, isBattleObject: true } } fighter && fighter.actorTag == side)
                health += fighter.stat.stat[STAT.HP];
        if (health > most) most = health;
        return most > 0 ? (float)(health / most).ToDouble() : 0;
    }
}

/*
 * One skill strengthens a random friend's attack and defence, the other throws a spear at the
 * nearest foe.
 */
namespace LanternMarch.Battle;

public sealed class FallenAngel : Hunter
{
    protected override bool Do(string moment)
    {
        switch (moment)
        {
            case "act_skill_01_hit_01": Strengthen(); return true;
            case "fire_skill_02_hit_01": ThrowSpear(); return true;
            default: return base.Do(moment);
        }
    }

    /// <summary>Any friend, herself included.</summary>
    void Strengthen()
    {
        // Counted before the friend is drawn, so the use counts even if nobody is found.
        ai.step.AddStepUsedCount();
        StageMan.In.finder.FindActorsWithTags(this, battle.actorTag, true, false, ai.tempTargets);
        if (Aim(ai.tempTargets.GetRandomValue()) is not { } friend) return;
        // A power of 30 becomes a share of 0.3, the same for both buffs.
        var (share, seconds) = (GetPower() * 0.01f, GetPower(2));
        GiveBuff(friend, BUFF.Atk_Up, seconds, share);
        GiveBuff(friend, BUFF.Def_Up, seconds, share);
    }

    void ThrowSpear()
    {
        if (FindNearest() is { } target) Shoot(GetSkillDamage(), target, ShotPoint);
    }
}

/*
 * Two special moves, a blow that knocks back and a shot; other moments go to the base class. Both
 * look for their target when the moment comes.
 */
namespace LanternMarch.Battle;

/// <summary>All monsters: their animations decide which moves each of them has.</summary>
public sealed class Monster : Actor
{
    protected override bool Do(string moment)
    {
        switch (moment)
        {
            case "act_skill_01_hit_01": StrikeAndKnockBack(); return true;
            // The shot stuns whom it hits.
            case "fire_skill_01_hit_01": if (FindTarget() is { } target) Shoot(SkillDamage, target, ShotPoint); return true;
            default: return base.Do(moment);
        }
    }

    void StrikeAndKnockBack()
    {
        if (FindTarget() is not { } target) return;
        target.battle.TakeDamage(SkillDamage, battle.stat, Action.damageType, true);
        KnockBack(target, Action.buffTime, Action.buffValue);
    }

    /// <summary>
    /// A failed search also clears the former target; the move itself runs on.
    /// </summary>
    Actor? FindTarget() => ai.target = Logic_GameCommon.In.FindActionTarget(this, Action.actionID);

    /// <summary>
    /// A first value of 150 makes one and a half times his attack.
    /// </summary>
    BigNum SkillDamage => battle.stat.stat[STAT.ATK] * (Action.dmgValues[0] * 0.01f);
}

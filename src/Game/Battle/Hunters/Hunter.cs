using System.Numerics;
using LanternMarch.DirizuroCommon;
using LanternMarch.Tables;

namespace LanternMarch.Battle;

/// <summary>What the moves of all hunters are made of. The numbers stand in the row of the present step, and grow with the skill's level.</summary>
public abstract class Hunter : Actor
{
    protected ActorAction.Data Action => ai.step.GetCurStepInfo().action;

    /// <summary>A value of the present skill at its level; 0 if he never learnt it. The first one is its main percentage.</summary>
    protected double GetPower(int value = 1) => GetPower(Action.statID, value);

    protected double GetPower(STAT curves, int value) =>
        Stat.GetHunterSkillStat(actorID, curves, value, data.skillHandler!.GetSkillLv(Action.skillID));

    protected BigNum GetSkillDamage(int value = 1) => battle.stat.stat[STAT.ATK] * (GetPower(value) * 0.01f);

    /// <summary>The nearest foe in that distance becomes his target; whoever provoked him comes first.</summary>
    protected Actor? FindNearest(float distance)
    {
        if (battle.status.isOnProvoked) return Aim(battle.status.provoker);
        StageMan.In.finder.FindActorsInDistance(this, distance, true, true, ai.tempTargets);
        return Aim(Finder.FindActorNear(this, ai.tempTargets));
    }

    protected Actor? Aim(Actor? target)
    {
        ai.target = target;
        if (target == null) ai.TargetMissing(Action.actionID, 1);
        return target;
    }

    /// <summary>He can't dodge it.</summary>
    protected void Strike(Actor target, BigNum damage) => target.battle.TakeDamage(damage, battle.stat, Action.damageType, false);

    protected void KnockBack(Actor target)
    {
        if (target.battle.status.IsCCApplicable())
            BuffMan.In.SetBuff(this, target, BUFF.KnockBack, BUFF_TAG.Control, Action.buffTime, Action.buffValue, AwayFrom(target), 0);
    }

    protected int AwayFrom(Actor target) => Object.Position.X > target.Object.Position.X ? -1 : 1;

    /// <summary>Strikes everybody in a box before him once.</summary>
    protected void StrikeBox(Vector3 middle, float height, BigNum damage)
    {
        var box = TimeoutPoolManager.In.Pop<SkillBox>("SkillBox", StageMan.In.etcHolder)!;
        box.SetBoundPos(middle, new Vector3(Action.range, height, 1));
        box.BoundBoxOn(damage, battle.targetTag, this, Action.damageType);
    }

    protected static void ShakeCamera() => Main.CamController?.ShakeCamera(0.25f, 0.5f, 5, 90);
}

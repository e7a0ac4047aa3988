using System.Numerics;
using LanternMarch.Tables;

namespace LanternMarch.Battle;

/// <summary>What the moves of all hunters are made of. The numbers stand in the row of the present step, and grow with the skill's level.</summary>
public abstract class Hunter : Actor
{
    /// <summary>A value of the present skill. The first is its main percentage.</summary>
    protected double GetPower(int value = 1) => GetPower(Action, value);

    /// <summary>
    /// A value of a skill at his level; 0 if he never learnt it. The skill that the player calls for has the first level from the start, as
    /// duels begin before there is essence to learn it with.
    /// </summary>
    double GetPower(ActorAction.Data skill, int value)
    {
        var level = data.skillHandler!.GetSkillLv(skill.skillID);
        return Stat.GetHunterSkillStat(actorID, skill.statID, value, skill.fsmState == FSM_STATE.UserSkill ? Math.Max(1, level) : level);
    }

    /// <summary>For his shots and zones; 0 once he has left the field.</summary>
    internal static double GetPower(ActorLink hunter, ActorAction.Data skill, int value) => (hunter.Now as Hunter)?.GetPower(skill, value) ?? 0;

    protected BigNum GetSkillDamage(int value = 1) => battle.stat.stat[STAT.ATK] * (GetPower(value) * 0.01f);

    /// <summary>The nearest foe in the skill's distance becomes his target; whoever provoked him comes first.</summary>
    protected Actor? FindNearest() => FindNearest(Action.conditionValue);

    protected Actor? FindNearest(float distance) => Aim(Provoker ?? Finder.FindActorNear(this, FindFoes(distance)));

    protected Actor? Provoker => battle.status.isOnProvoked ? battle.status.provoker : null;

    /// <summary>Those whom he can strike. The next search reuses the list.</summary>
    protected List<Actor> FindFoes(float distance)
    {
        StageMan.In.finder.FindActorsInDistance(this, distance, true, true, ai.tempTargets);
        return ai.tempTargets;
    }

    /// <summary>Without a target, the move is over.</summary>
    protected Actor? Aim(Actor? target)
    {
        ai.target = target;
        if (target == null) ai.TargetMissing(Action.actionID, 1);
        return target;
    }

    /// <summary>He can't dodge it.</summary>
    protected void Strike(Actor target, BigNum damage) => target.battle.TakeDamage(damage, battle.stat, Action.damageType, false);

    protected void KnockBack(Actor target) => KnockBack(target, Action.buffTime, Action.buffValue);

    /// <summary>Strikes everybody in a box ahead, as wide as the skill says.</summary>
    protected void StrikeAhead(float height = 5)
    {
        var middle = Ahead(Action.targetValues[0], footPoint.Position.Y);
        SkillBox.Strike(middle, new Vector2(Action.range, height), GetSkillDamage(), battle.targetTag, this, Action.damageType);
    }

    /// <summary>A place so far before him.</summary>
    protected Vector3 Ahead(float distance, float y) => new(Object.Position.X + distance * Side, y, 0);

    /// <summary>Lets the shot of his skill fly straight on.</summary>
    protected void ShootAhead(BigNum damage, SceneObject from) => Shoot(damage, from.Position + new Vector3(Action.range * Side, 0, 0), from);

    protected void OpenZone(Vector3 place) => Zone.Open(Action, GetSkillDamage(), battle.targetTag, this, place);

    /// <summary>Gives somebody, or himself, a buff for so many seconds of the battle.</summary>
    protected void GiveBuff(Actor target, BUFF buff, double seconds, double value = 0) =>
        BuffMan.In.SetBuff(this, target, buff, BUFF_TAG.Timed, (float)seconds, (float)value, 0, 0);

    internal static void ShakeCamera() => Main.CamController?.ShakeCamera(0.25f, 0.5f, 5, 90);
}

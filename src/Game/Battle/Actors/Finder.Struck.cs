using LanternMarch.Tables;

namespace LanternMarch.Battle;

/// <summary>Whom a blow or a shot strikes.</summary>
partial class Finder
{
    /// <summary>By the action's own preferences, and else the nearest in reach.</summary>
    public Actor? FindActionTarget(Actor finder, string actionID)
    {
        var action = ActorAction.Db.data[actionID];
        var targets = InReach(finder, action.conditionLocate, fallingToo: false);
        foreach (var priority in action.targetPriorities)
            if (Prefer(finder, targets, priority) is { } preferred) return preferred;
        return FindActorNear(finder, targets);
    }

    Actor? Prefer(Actor finder, List<Actor> targets, TARGET_PRIORITY priority) => priority switch
    {
        TARGET_PRIORITY.land => Near(finder, targets, LOCATION.LAND),
        TARGET_PRIORITY.sky => Near(finder, targets, LOCATION.SKY),
        TARGET_PRIORITY.range => Near(finder, targets, LOCATION.LAND, ATTACK_TYPE.RANGE),
        TARGET_PRIORITY.medium => NearMedium(finder, targets),
        TARGET_PRIORITY.both or TARGET_PRIORITY.None => Near(finder, targets, LOCATION.BOTH),
        TARGET_PRIORITY.h_def => FindHighestDefActor(targets),
        _ => null,
    };

    public Actor? FindHunterNoramlAttackTarget(Actor finder) => FindHunterTarget(finder, fallingToo: false);

    /// <summary>Also somebody who is falling.</summary>
    public Actor? FindHunterRangeAttackTarget(Actor finder) => FindHunterTarget(finder, fallingToo: true);

    Actor? FindHunterTarget(Actor finder, bool fallingToo)
    {
        var targets = InReach(finder, finder.battle.attackLocation, fallingToo);
        Actor? choice = null;
        switch (finder.battle.attackType)
        {
            case ATTACK_TYPE.RANGE: choice = Near(finder, targets, LOCATION.SKY) ?? Near(finder, targets, LOCATION.NONE, ATTACK_TYPE.RANGE); break;
            case ATTACK_TYPE.MELEE: choice = Near(finder, targets, LOCATION.LAND); break;
            default: LogEx.E(Log.AI, "Wrong Attack Type {0}", finder.battle.attackType); break;
        }
        return choice ?? FindActorNear(finder, targets);
    }

    public Actor? FindEnemyNoramlAttackTarget(Actor finder)
    {
        var targets = InReach(finder, finder.battle.attackLocation, fallingToo: false);
        Actor? choice = null;
        switch (finder.Row.eBattleType)
        {
            case ENEMY_BATTLE_TYPE.cM or ENEMY_BATTLE_TYPE.nM: choice = Land(); break;
            case ENEMY_BATTLE_TYPE.cR: choice = Land() ?? Sky() ?? Shooter(); break;
            case ENEMY_BATTLE_TYPE.nR: choice = Sky() ?? Shooter() ?? Land(); break;
            case ENEMY_BATTLE_TYPE.s: choice = Sky() ?? Land(); break;
            default: LogEx.E(Log.AI, "Wrong Attack Type {0}", finder.battle.attackType); break;
        }
        return choice ?? FindActorNear(finder, targets);

        Actor? Land() => Near(finder, targets, LOCATION.LAND);
        Actor? Sky() => Near(finder, targets, LOCATION.SKY);
        Actor? Shooter() => Near(finder, targets, LOCATION.NONE, ATTACK_TYPE.RANGE);
    }

    /// <summary>Those whom the finder's weapon reaches. The next search reuses the list.</summary>
    List<Actor> InReach(Actor finder, LOCATION where, bool fallingToo)
    {
        _tempActors.Clear();
        var (side, reach) = (finder.battle.targetTag, finder.battle.stat.stat[STAT.ATK_RNG].ToDouble());
        foreach (var actor in _actors)
        {
            var battle = actor.battle;
            if (battle.actorTag == side && (battle.location & where) != 0 && Distance(finder, actor) <= reach
                && (fallingToo ? battle.status.IsRangeAttackTargetable() : battle.status.IsTargetable())) _tempActors.Add(actor);
        }
        return _tempActors;
    }

    public List<Actor> GetNormalAttackPossibleList(Actor finder) => InReach(finder, finder.battle.attackLocation, fallingToo: false);

    static Actor? Near(Actor finder, List<Actor> targets, LOCATION where, ATTACK_TYPE how = ATTACK_TYPE.NONE)
    {
        var (found, best) = ((Actor?)null, float.MaxValue);
        foreach (var actor in targets)
            if (Fits(actor, where, how) && Distance(finder, actor) is var distance && distance < best) (found, best) = (actor, distance);
        return found;
    }

    static Actor? NearMedium(Actor finder, List<Actor> targets)
    {
        var (found, best) = ((Actor?)null, float.MaxValue);
        foreach (var actor in targets)
            if (actor.battle is { actorType: ACTOR_TYPE.ENEMY, size: ACTOR_SIZE.m } && Distance(finder, actor) is var distance && distance < best)
                (found, best) = (actor, distance);
        return found;
    }
}

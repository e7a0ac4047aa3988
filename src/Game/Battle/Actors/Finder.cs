using LanternMarch.Tables;
using static LanternMarch.Constant.CAPACITY;

namespace LanternMarch.Battle;

/// <summary>
/// Finds whom somebody strikes, follows or heals among all on the field. Distances are along x, unless it says otherwise. Lists that
/// are given to be filled are emptied first.
/// </summary>
public sealed partial class Finder(List<Actor> _actors)
{
    public enum Dir { Left = -1, Right = 1 }

    readonly List<Actor> _tempActors = new(STAGE_SEARCH_LIST_COUNT), _pickoutActors = new(STAGE_SEARCH_LIST_COUNT);
    readonly List<Actor> _camTrackingActors = new(STAGE_TAG_ACTORS);

    /// <summary>The nearest in the plane whom the finder may go for; with the index -1 the farthest.</summary>
    public Actor? FindActionStepTarget(Actor finder, ACTOR_TAG targetTag, LOCATION targetLocate, float limitDistance, int index)
    {
        const float TooFar = 99999;
        var from = finder.Object.Position;
        var (found, best) = ((Actor?)null, index == -1 ? -1 : TooFar);
        foreach (var actor in _actors)
        {
            var battle = actor.battle;
            if (battle.actorTag != targetTag || (battle.location & targetLocate) == 0 || !battle.status.IsTargetable()) continue;
            if (!actor.Object.IsActive) continue;
            var way = actor.Object.Position - from;
            if (way.X > limitDistance) continue;
            var distance = way.X * way.X + way.Y * way.Y;
            if (index == -1 ? distance > best && distance < TooFar : distance < best) (found, best) = (actor, distance);
        }
        return found;
    }

    public static Actor? FindActorNear(Actor finder, List<Actor> targets) => Near(finder, targets, LOCATION.NONE);

    public static Actor? FindActorRear(Actor finder, List<Actor> targets)
    {
        var (found, best) = ((Actor?)null, -1f);
        foreach (var actor in targets)
            if (Distance(finder, actor) is var distance && distance > best) (found, best) = (actor, distance);
        return found;
    }

    public static Actor? FindHighestDefActor(List<Actor> targets)
    {
        var (found, best) = ((Actor?)null, double.NegativeInfinity);
        foreach (var actor in targets)
            if (actor.battle.stat.stat[STAT.DEF].ToDouble() is var defence && defence > best) (found, best) = (actor, defence);
        return found;
    }

    /// <summary>Narrows the list to enemies of that size, if there are any.</summary>
    public bool FindActors(List<Actor> targets, ACTOR_SIZE targetSize) =>
        Narrow(targets, targetSize, static (actor, size) => actor.battle.actorType == ACTOR_TYPE.ENEMY && actor.battle.size == size);

    /// <summary>Narrows the list to those who strike that way, if there are any.</summary>
    public bool FindActors(List<Actor> targets, ATTACK_TYPE attackType) =>
        Narrow(targets, attackType, static (actor, type) => actor.battle.attackType == type);

    bool Narrow<T>(List<Actor> targets, T wanted, Func<Actor, T, bool> fits)
    {
        _pickoutActors.Clear();
        foreach (var actor in targets)
            if (fits(actor, wanted)) _pickoutActors.Add(actor);
        if (_pickoutActors.Count == 0) return false;
        targets.Clear();
        targets.AddRange(_pickoutActors);
        return true;
    }

    public Actor? FindNearActorWithConditions(List<Actor> targets, Actor finder, LOCATION location, ATTACK_TYPE attackType) =>
        FindActorNear(finder, _PickOutActorsWithCondition(targets, location, attackType));

    /// <summary>NONE means any; only one of them may be that. The next search reuses the list.</summary>
    List<Actor> _PickOutActorsWithCondition(List<Actor> targets, LOCATION locateType, ATTACK_TYPE attackType)
    {
        _pickoutActors.Clear();
        if (locateType == LOCATION.NONE && attackType == ATTACK_TYPE.NONE)
            LogEx.W(Log.AI, "조건이 잘 못들어온거같습니다 {0} - {1}", locateType, attackType);
        else
            foreach (var actor in targets)
                if (Fits(actor, locateType, attackType)) _pickoutActors.Add(actor);
        return _pickoutActors;
    }

    static bool Fits(Actor actor, LOCATION locateType, ATTACK_TYPE attackType) =>
        (locateType == LOCATION.NONE || (actor.battle.location & locateType) != 0)
        && (attackType == ATTACK_TYPE.NONE || (actor.battle.attackType & attackType) != 0);

    static float Distance(Actor one, Actor other) => MathF.Abs(other.Object.Position.X - one.Object.Position.X);
}

/*
 * Picks actors out of _actors by side, distance, state and location. The searches made for a
 * finder all end in Collect, which fills a list the caller can reuse; the shorter forms make a new
 * one. GetActorList needs no finder and asks only for the living. FindActorWithDirection sorts
 * such a list by X and picks from it, as the camera's search does with its own list,
 * _camTrackingActors.
 */
namespace LanternMarch.Battle;

/// <summary>Groups of actors.</summary>
partial class Finder
{
    public List<Actor> FindActorsWithTags(Actor finder, ACTOR_TAG targetTag, bool isOnlyTagetable, bool isOnlyAttackableLocation)
    {
        var found = new List<Actor>();
        FindActorsWithTags(finder, targetTag, isOnlyTagetable, isOnlyAttackableLocation, found);
        return found;
    }

    /// <summary>
    /// The largest float as limit lets distance play no part.
    /// </summary>
    public void FindActorsWithTags(Actor finder, ACTOR_TAG targetTag, bool isOnlyTagetable, bool isOnlyAttackableLocation, List<Actor> found) =>
        Collect(finder, targetTag, float.MaxValue, isOnlyTagetable, isOnlyAttackableLocation, found);

    public List<Actor> FindActorsInDistance(Actor finder, float limitDistance, bool isOnlyTagetable, bool isOnlyAttackableLocation)
    {
        var found = new List<Actor>();
        FindActorsInDistance(finder, limitDistance, isOnlyTagetable, isOnlyAttackableLocation, found);
        return found;
    }

    /// <summary>Of the side that the finder attacks.</summary>
    public void FindActorsInDistance(Actor finder, float limitDistance, bool isOnlyTagetable, bool isOnlyAttackableLocation, List<Actor> found) =>
        Collect(finder, finder.battle.targetTag, limitDistance, isOnlyTagetable, isOnlyAttackableLocation, found);

    /// <summary>
    /// Empties the list first, so earlier results are lost. An actor exactly at the limit is still
    /// within it.
    /// </summary>
    void Collect(Actor finder, ACTOR_TAG tag, float within, bool isOnlyTagetable, bool isOnlyAttackableLocation, List<Actor> found)
    {
        found.Clear();
        foreach (var actor in _actors)
        {
            if (actor.battle.actorTag != tag || Distance(finder, actor) > within) continue;
            // Without this flag the dead of that side are found too, as long as they are in
            // _actors.
            if (isOnlyTagetable && !actor.battle.status.IsTargetable()) continue;
            // Locations are bits, and one in common is enough: a finder who strikes land and sky
            // finds both.
            if (isOnlyAttackableLocation && (actor.battle.location & finder.battle.attackLocation) == 0) continue;
            found.Add(actor);
        }
    }

    /// <summary>
    /// Changes the caller's own list.
    /// </summary>
    public static void _RemoveOutActorsWithCondition(List<Actor> targets, LOCATION locateType, ATTACK_TYPE attackType) =>
        targets.RemoveAll(actor => !Fits(actor, locateType, attackType));

    /// <summary>Those who live.</summary>
    public List<Actor> GetActorList(ACTOR_TAG targetTag, ACTOR_TYPE targetType) =>
        _actors.FindAll(actor => actor.battle.status.isLive && actor.battle.actorTag == targetTag && actor.battle.actorType == targetType);

    /// <summary>
    /// Living is not the same as targetable: a Bystander is listed here too.
    /// </summary>
    public List<Actor> GetActorList(ACTOR_TAG targetTag) =>
        _actors.FindAll(actor => actor.battle.status.isLive && actor.battle.actorTag == targetTag);

    /// <summary>Sorts the list, and gives the index-th seen from that side.</summary>
    public static Actor? FindActorWithDirection(List<Actor> targets, Dir direction, int index)
    {
        // Only an empty list gives null; otherwise the index must be below Count, or the indexer
        // throws.
        if (targets.Count == 0) return null;
        // With X at 3, -1 and 7, Left and index 1 give the one at 3, Right and index 0 the one at
        // 7. Another direction keeps the list's order. Those at the same X may come in either
        // order.
        if (direction == Dir.Left) targets.Sort(XAscendingComparer.In);
        else if (direction == Dir.Right) targets.Sort(XDescendingComparer.In);
        if (targets[index] == null) LogEx.W(Log.AI, "{0} - 번째 대상 못찾음 ", index);
        return targets[index];
    }

    public Actor? FindActorForCamTracking(ACTOR_TAG targetTag, Dir direction, int index)
    {
        // The list is kept between calls to save making a new one, so it holds only the latest
        // search.
        _camTrackingActors.Clear();
        foreach (var actor in _actors)
            if (actor.battle.actorTag == targetTag && actor.battle.status.isLive && actor.Object.IsActive) _camTrackingActors.Add(actor);
        return FindActorWithDirection(_camTrackingActors, direction, index);
    }
}

public sealed class XAscendingComparer : IComparer<Actor>
{
    public static readonly XAscendingComparer In = new();

    /// <summary>
    /// Neither may be null, so lists must be free of gaps before they are sorted.
    /// </summary>
    public int Compare(Actor? a, Actor? b) => a!.Object.Position.X.CompareTo(b!.Object.Position.X);
}

public sealed class XDescendingComparer : IComparer<Actor>
{
    public static readonly XDescendingComparer In = new();

    /// <summary>
    /// The two change places, which puts the larger X first.
    /// </summary>
    public int Compare(Actor? a, Actor? b) => b!.Object.Position.X.CompareTo(a!.Object.Position.X);
}

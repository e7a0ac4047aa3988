/*
 * Carries a blow through the air. Fly moves it one frame along a line or an arc and tells when it
 * is over. Shots that touch strike on their way through Touch; the others strike in Arrive, either
 * the target or by opening a Ground. The body is taken in the constructor and recycled at the end,
 * so Fly must not be called again after it has returned true.
 */
using System.Numerics;
using LanternMarch.DirizuroCommon;
using LanternMarch.Tables;

namespace LanternMarch.Gallery;

/// <summary>Flies to somebody, to a place, or through everybody.</summary>
sealed class Shot
{
    const float Radius = 0.5f, Depth = 1.1f;

    readonly Bout bout;
    readonly Fighter by;
    readonly Projectile.Data row;
    readonly ActorAction.Data action;
    /// <summary>
    /// Null if it flies to a place.
    /// </summary>
    readonly Fighter? at;
    readonly double damage;
    readonly Vector3 from, aside;
    readonly PoolobjectParticle body;
    /// <summary>
    /// Keeps a piercing shot from striking the same foe on every frame.
    /// </summary>
    readonly List<Fighter> struck = [];
    Vector3 to;
    float share;

    internal Shot(Bout bout, Fighter by, Projectile.Data row, ActorAction.Data action, Fighter? at, Vector3 to, double damage, Vector3 from)
    {
        (this.bout, this.by, this.row, this.action, this.at, this.to, this.damage, this.from) = (bout, by, row, action, at, to, damage, from);
        // Shots at one foe don't all end on the same point.
        if (at != null) aside = new Vector3(Looks.Chance.Range(-0.2f, 0.2f), Looks.Chance.Range(-0.2f, 0.2f), 0);
        if (row.muzzleFxID != "") Bout.Pop(row.muzzleFxID, by.Order + 10, by.Side).SetPosition(from);
        body = Bout.Pop(row.bodyFxID, by.Order + 10, 1);
        body.SetPosition(from);
        Head(to - from);
    }

    bool Touches => row.burstCondition == BURST_CONDITION.NotOnlyTarget;
    bool Pierces => row.projID is "boltDance" or "dragonShot";

    /// <summary>True once it is over.</summary>
    internal bool Fly(float seconds)
    {
        // Follows a living target; if that falls, it flies on to the last place known.
        if (at is { Lives: true }) to = at.Chest + aside;
        var here = body.Object.Position;
        var next = row.moveType == MOVE_TYPE.Arc ? AlongArc(seconds) : Straight(here, seconds);
        Head(next - here);
        body.SetPosition(next);
        // Equality is exact here, since both ways of flying return the goal itself at the end.
        // Touch runs before Pierces is asked, so piercing shots strike and fly on.
        var isOver = next == to || Touches && Touch(next) && !Pierces;
        if (!isOver) return false;
        body.Recycle();
        if (!Touches) Arrive();
        return true;
    }

    Vector3 Straight(Vector3 here, float seconds)
    {
        var (way, most) = (to - here, row.speed * 6 * seconds);
        // Ending on the goal also avoids normalizing a way of no length.
        return way.Length() <= most ? to : here + Vector3.Normalize(way) * most;
    }

    Vector3 AlongArc(float seconds)
    {
        // Here speed is shares of the way per second: at 2 it takes half a second, however far.
        share = Math.Min(1, share + seconds * row.speed);
        // The path bends towards this point without reaching it: between ends of equal height it
        // rises half the curveHeight.
        var top = new Vector3((from.X + to.X) / 2, from.Y + row.curveHeight, 0);
        return share == 1 ? to : Vector3.Lerp(Vector3.Lerp(from, top, share), Vector3.Lerp(top, to, share), share);
    }

    /// <summary>They are drawn flying to the right.</summary>
    void Head(Vector3 way)
    {
        // Without movement it keeps its direction.
        if (way != default) body.Object.Rotation = MathF.Atan2(way.Y, way.X) * (180 / MathF.PI);
    }

    /// <summary>
    /// True if the shot is spent on somebody.
    /// </summary>
    bool Touch(Vector3 place)
    {
        foreach (var foe in bout.Within(by, place.X, 2 * Radius))
        {
            if (struck.Contains(foe) || MathF.Abs(foe.Chest.Y - place.Y) > Depth) continue;
            struck.Add(foe);
            Burst(foe.Chest, foe.Order);
            // Each further foe takes 0.85 of the one before: 100, 85, 72.25.
            foe.Take(damage * Math.Pow(0.85, struck.Count - 1), by, action.damageType);
            if (row.projID == "dragonShot") foe.Throw(by.Side, 1, 0.5f);
            if (Pierces) continue;
            bout.View.Shake();
            if (row.projID == "spiritBall")
                foreach (var near in bout.Within(by, foe.X, action.buffValue)) near.Take(damage, by, action.damageType);
            return true;
        }
        return false;
    }

    void Arrive()
    {
        Burst(to, at?.Order ?? by.Order);
        if (action.zoneID != "")
        {
            bout.View.Shake();
            bout.Open(new Ground(bout, by, action, damage, to.X));
        }
        // A target that has fallen meanwhile takes nothing, as Take and Throw turn away the dead.
        at?.Take(damage, by, DAMAGE_TYPE.Projectile);
        if (row.projID == "longinus") at?.Throw(by.Side, action.buffValue, action.buffTime);
    }

    void Burst(Vector3 place, int order) => Bout.Pop(row.burstFxID, order + 10, by.Side).SetPosition(place);
}

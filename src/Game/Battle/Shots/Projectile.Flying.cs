/*
 * Moves a flying shot each frame and ends its flight. Update refreshes the aim, then the mover
 * chosen by the row steps towards it, turns the shot through Head and calls Land on arrival.
 * InitProjectile and SetPosition must run first, since they set the aim, the start point and the
 * arc's progress.
 */
using System.Numerics;

namespace LanternMarch.Battle;

partial class Projectile
{
    const float UnitsPerSpeed = 6, Near = 0.001f;

    float _actionTime;
    Vector3 _randOffset;

    protected override void Update()
    {
        // Once the target can't be aimed at, the last point stays, and the shot flies on to it.
        if (_target is { } aim && aim.battle.status.IsTargetable()) _lastTargetPoint = aim.bodyTransform.Position + _randOffset;
        switch (Row.moveType)
        {
            case MOVE_TYPE.Override: OverrideMove(); break;
            case MOVE_TYPE.Linear: FlyStraight(); break;
            case MOVE_TYPE.Arc: FlyInAnArc(); break;
        }
    }

    /// <summary>For shots that move and end in a way of their own.</summary>
    protected virtual void OverrideMove() { }

    void FlyStraight()
    {
        var way = _lastTargetPoint - Object.Position;
        var step = Row.speed * UnitsPerSpeed * GTimer.deltaTime;
        Head(way);
        // Snapping to the point prevents overshooting, and keeps a zero way out of Normalize,
        // which would give NaN.
        Object.Position = way.Length() <= step ? _lastTargetPoint : Object.Position + Vector3.Normalize(way) * step;
        if (Vector3.Distance(Object.Position, _lastTargetPoint) < Near) Land();
    }

    /// <summary>Takes the same time over any distance.</summary>
    void FlyInAnArc()
    {
        _actionTime = Math.Min(1, _actionTime + GTimer.deltaTime * Row.speed);
        // The middle control point of a quadratic curve, not its peak: between level ends, a
        // curveHeight of 4 lifts the shot by 2.
        var top = new Vector3((_posStart.X + _lastTargetPoint.X) / 2, _posStart.Y + Row.curveHeight, 0);
        var next = Vector3.Lerp(Vector3.Lerp(_posStart, top, _actionTime), Vector3.Lerp(top, _lastTargetPoint, _actionTime), _actionTime);
        Head(next - Object.Position);
        Object.Position = next;
        if (_actionTime >= 1) Land();
    }

    /// <summary>Shots are drawn flying to the right.</summary>
    protected void Head(Vector3 way)
    {
        if (way.X != 0 || way.Y != 0) Object.Rotation = MathF.Atan2(way.Y, way.X) * (180 / MathF.PI);
    }

    /// <summary>It still hits whoever stands on the last stretch of its way.</summary>
    void Land()
    {
        if (Row.burstCondition != BURST_CONDITION.Arrived) _collider.MeetNow();
        // A hit during MeetNow may have recycled the shot already.
        if (!IsFlying) return;
        if (Row.burstCondition == BURST_CONDITION.Arrived) Hit(_target);
        Arrived();
    }

    protected virtual void Arrived()
    {
        if (Row.burstCondition != BURST_CONDITION.Arrived) Recycle();
    }
}

/*
 * Moves its object to the target while _actionTime runs from 0 to 1, either along a quadratic
 * Bezier curve or in a straight line. Shoot records the start and arms the flight, and Update then
 * moves the object each frame until the flag drops. The target must be set before the first shot,
 * and so must curvePoint if _isCurve is on.
 */
using System.Numerics;

namespace LanternMarch.Workshop;

/// <summary>The key A sends it to its target: around the curve's point, or straight on.</summary>
sealed class BeizerBox : Component
{
    Vector3 _startPos;
    float _actionTime;
    bool _bShot;

    public SceneObject target { get; set; }
    public SceneObject curvePoint { get; set; }
    public float speed { get; set; } = 1;
    public bool _isCurve { get; set; } = true;

    protected override void OnEnable() => Keys.Pressed += Shoot;
    protected override void OnDisable() => Keys.Pressed -= Shoot;

    void Shoot(char key)
    {
        // A press during a flight starts a new one from wherever the object is now.
        if (key == 'A') (_startPos, _actionTime, _bShot) = (Object.Position, 0, true);
    }

    protected override void Update()
    {
        if (!_bShot) return;
        if (_isCurve) MoveAlongCurve();
        else Object.Position = MoveTowards(Object.Position, target.Position, _actionTime);
        // Tested before the time advances, so that the frame with time 1 still moves the object.
        // With steps of 0.4 the times are 0, 0.4, 0.8 and 1, and the last one lands the curve
        // exactly on its end.
        _bShot = _actionTime < 1;
        _actionTime = Math.Min(1, _actionTime + Time.Delta * speed);
    }

    /// <summary>Turns the picture so that its upper edge points ahead.</summary>
    void MoveAlongCurve()
    {
        var (bend, end) = (curvePoint.Position, target.Position);
        // Blends both legs and then the two results. From (-4, 0) over (0, 3) to (4, 0), time 0.5
        // gives (-2, 1.5) and (2, 1.5), hence (0, 1.5): the curve bends towards the point without
        // touching it.
        var next = Vector3.Lerp(Vector3.Lerp(_startPos, bend, _actionTime), Vector3.Lerp(bend, end, _actionTime), _actionTime);
        var way = next - Object.Position;
        // An angle of 0 points right, so 90 is taken off to make the upper edge lead: straight up
        // gives 90 - 90 = 0. Without a move there is no direction, and the old rotation stays.
        if (way != Vector3.Zero) Object.Rotation = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)) - 90;
        Object.Position = next;
    }

    static Vector3 MoveTowards(Vector3 from, Vector3 to, float most)
    {
        var way = to - from;
        // Returning the target when it is within reach prevents overshooting, and keeps a zero
        // vector from being normalized, which would give NaN.
        return way.Length() <= most ? to : from + Vector3.Normalize(way) * most;
    }
}

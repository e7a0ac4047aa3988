/*
 * Flies a shot from a fighter to a fixed place, straight or in an arc. SetInfo reads the row and
 * picks SetLinear or SetArc; both end in Fly, which sets the course that Update follows. Touch
 * reports hits on the chosen target to the owner. Arrival, or touching a dead target, leads
 * through StopMove to Destroy, as does the owner's end directly.
 */
using System.Numerics;

namespace LanternMarch.QMT;

/// <summary>
/// A first try at shots, with fighters and a clock of its own. No part of the game uses it: there, <see cref="Battle.Projectile"/> flies.
/// </summary>
public sealed class Projectile : Component
{
    public const string POOL_NAME = "Projectile";

    /// <summary>Half of what falls in a second, in units.</summary>
    const float HalfFall = 4.9f;

    Character? _o;
    IDamagable? _target;
    Vector3 _startPos, _destPos, _v;
    float _t, _duration, _speed, fall;
    int _id;
    bool isFlying, _isDestroying;
    Action? _onEnd;
    AttackBox _collider;
    TimeScale.TimeScaler _ts;

    /// <summary>When he is destroyed, so is the shot.</summary>
    public Character? owner
    {
        get => _o;
        set
        {
            // Without this, a former owner's end would still destroy the shot.
            if (_o != null) _o.onDestroy -= DestroyNow;
            _o = value;
            if (_o != null) _o.onDestroy += DestroyNow;
        }
    }

    protected override void Awake()
    {
        (_ts, _collider) = (Object.Add<TimeScale.TimeScaler>(), Object.GetAdd<AttackBox>());
        _collider.Entered += Touch;
    }

    protected override void OnEnable() => (isFlying, _collider.Enabled) = (false, true);

    public void SetInfo(int id, Character o, IDamagable target, Action? onEnd = null)
    {
        (owner, _target, _onEnd) = (o, target, onEnd);
        // The target's position is read once, so the shot doesn't follow him if he moves.
        SetInfo(id, o._pivot, target.position);
    }

    public void SetInfo(int id, Pivot pivot, Vector3 destPos)
    {
        var data = Data.GetTblData(_id = id);
        var start = pivot[data.pivot].Position;
        // A linear shot keeps the height of its start, whatever the target's height.
        if (data.type == Type.Linear) SetLinear(start, destPos with { Y = start.Y }, data.speed);
        else SetArc(start, destPos, data.curvature, data.speed);
    }

    /// <summary>
    /// Speed is already in the duration, so the clock runs at 1: 10 units at speed 5 take 2
    /// seconds.
    /// </summary>
    public void SetLinear(Vector3 start, Vector3 dest, float speed) => Fly(start, dest, Vector3.Distance(start, dest) / speed, 1, 0);

    /// <summary>The higher the curvature, the flatter and quicker.</summary>
    public void SetArc(Vector3 start, Vector3 dest, float curvature, float speed) =>
        Fly(start, dest, (0.8f + 0.125f * Vector3.Distance(start, dest)) / curvature, speed, HalfFall);

    /// <summary>
    /// Duration counts on a clock that speed multiplies. An arc over 10 units with curvature 1 has
    /// 0.8 + 1.25 = 2.05, which speed 2 flies in about 1.03 seconds.
    /// </summary>
    void Fly(Vector3 start, Vector3 dest, float duration, float speed, float fall)
    {
        (_startPos, _destPos, _duration, _speed, this.fall, _t, isFlying) = (start, dest, duration, speed, fall, 0, true);
        // The added height makes up for the fall, so that the arc ends at dest. Over 10 level
        // units in 2 seconds, the upward speed is 9.8: after 1 second the shot is 4.9 up, after 2
        // it is 19.6 - 19.6 = 0.
        _v = (dest - start + new Vector3(0, fall * duration * duration, 0)) / duration;
        Place(start, dest);
    }

    protected override void Update()
    {
        if (!isFlying) return;
        // Checked before moving, so the shot spends one frame at its destination with its box
        // still on.
        if (_t >= _duration)
        {
            StopMove();
            return;
        }
        _t += _ts.deltaTime * _speed;
        // The last step takes the destination itself, as a long frame would overshoot it.
        var next = _t >= _duration ? _destPos : _startPos + _v * _t - new Vector3(0, fall * _t * _t, 0);
        Place(next, next + (next - Object.Position));
    }

    void Place(Vector3 at, Vector3 facing)
    {
        var way = facing - at;
        // Without any movement there is no direction, and the old rotation stays.
        if (way.X != 0 || way.Y != 0) Object.Rotation = MathF.Atan2(way.Y, way.X) * (180 / MathF.PI);
        Object.Position = at;
    }

    void Touch(Body body)
    {
        // Bodies that don't belong to the chosen target are ignored, and so is every touch once
        // the owner is dead.
        if (_isDestroying || _o is not { isAlive: true } || _target == null || body.Object.FindUp<IDamagable>() != _target) return;
        if (_target.isAlive) _o.AttackProjSuccess(_id, _target);
        else StopMove();
    }

    void StopMove()
    {
        (isFlying, _collider.Enabled) = (false, false);
        // Called before Destroy, which clears _onEnd.
        _onEnd?.Invoke();
        Destroy(dontDelay: false);
    }

    void DestroyNow() => Destroy(dontDelay: true);

    /// <summary>Without dontDelay, after a second.</summary>
    public void Destroy(bool dontDelay)
    {
        // Clearing the owner below also ends the subscription, so his end can't cut the delay
        // short.
        if (_isDestroying) return;
        (_isDestroying, isFlying, owner, _target, _onEnd) = (true, false, null, null, null);
        if (dontDelay || !IsActive) Destroy();
        else StartRoutine(DestroyLater());
    }

    IEnumerator<Wait> DestroyLater()
    {
        yield return Wait.Seconds(1);
        Destroy();
    }

    public void SetLayer(int layer) => Object.Layer = layer;
    public void SetTimeScaler(TimeScale.TimeScaler parent) => (_ts.globalClockKey, _ts.aniSpeed) = (parent.globalClockKey, parent.aniSpeed);

    /// <summary>A row of its table. That was never written, so a row holds only its id.</summary>
    public sealed class Data
    {
        public int id, hitEffectId;
        public string pivot = "";
        public float speed, curvature;
        public Type type;

        public static Data GetTblData(int id) => new() { id = id };
    }
}

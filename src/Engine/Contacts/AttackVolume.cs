using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>
/// Where an attack strikes. While it is on, it tells of every body that comes in, those included that are inside when it is
/// switched on: contacts are looked for at the start of each frame. A single blow is a <see cref="Strike"/>.
/// </summary>
public abstract class AttackVolume : ContactShape
{
    internal readonly List<Body> Touching = [];

    public event Action<Body>? Entered;

    /// <summary>A body went away. Nobody is told when either side is switched off instead.</summary>
    public event Action<Body>? Left;

    /// <summary>Meets everybody who is inside at this moment, also those whom it touched already, and is off again.</summary>
    public void Strike()
    {
        Enabled = false;
        Enabled = true;
        MeetNow();
        Enabled = false;
    }

    /// <summary>
    /// Looks for contacts now, not with the next frame: for a shot that has arrived and is about to end, so that nothing
    /// on its last stretch is missed.
    /// </summary>
    public void MeetNow() => Contacts.Value.Meet(this);

    /// <summary>
    /// Whether it touches a body. Way is the share of its path since the last pass at which it came nearest, from 0 to 1.
    /// </summary>
    internal abstract bool Meets(Body body, out float way);

    /// <summary>Called at the end of each pass: the path to the next one begins here.</summary>
    internal virtual void Passed() { }

    internal void Tell(Body body, bool touches)
    {
        if (touches) Touching.Add(body);
        else Touching.Remove(body);
        (touches ? Entered : Left)?.Invoke(body);
    }

    protected internal override void OnEnable()
    {
        base.OnEnable();
        Contacts.Value.Add(this);
    }

    protected internal override void OnDisable()
    {
        Contacts.Value.Remove(this);
        Touching.Clear();
    }
}

/// <summary>An upright box.</summary>
public sealed class AttackBox : AttackVolume
{
    public Vector2 Size { get; set; } = Vector2.One;

    internal override bool Meets(Body body, out float way)
    {
        way = 0;
        var half = Size * WorldScale / 2;
        var nearest = Vector2.Clamp(body.WorldCentre, WorldCentre - half, WorldCentre + half);
        return Vector2.DistanceSquared(nearest, body.WorldCentre) <= body.WorldRadius * body.WorldRadius;
    }
}

/// <summary>A sphere that strikes along its whole way from one frame to the next, however fast it flies.</summary>
public sealed class AttackSphere : AttackVolume
{
    // Where the last pass found it. Null before the first one: a pooled shot is switched on and only then put in its place.
    Vector2? last;

    public float Radius { get; set; } = 0.5f;

    internal override bool Meets(Body body, out float way)
    {
        var from = last ?? WorldCentre;
        var (path, toBody) = (WorldCentre - from, body.WorldCentre - from);
        var reach = Radius * Math.Max(WorldScale.X, WorldScale.Y) + body.WorldRadius;
        var length = path.LengthSquared();
        way = length == 0 ? 0 : Math.Clamp(Vector2.Dot(toBody, path) / length, 0, 1);
        return Vector2.DistanceSquared(path * way, toBody) <= reach * reach;
    }

    internal override void Passed() => last = WorldCentre;

    protected internal override void OnDisable()
    {
        base.OnDisable();
        last = null;
    }
}

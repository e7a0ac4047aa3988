using System.Numerics;

namespace LanternMarch.Engine;

public sealed partial class ScrollView
{
    const float WheelStep = 96;

    // Per second: how firmly the ends and the wheel pull, and how fast a flick runs down.
    const float Pull = 16, Friction = 3.5f;

    float grip, heldAt;
    bool isHeld;

    // Where the wheel sent it, until it is there.
    float? aim;

    /// <summary>Runs on after the player lets go.</summary>
    public bool Inertia { get; set; } = true;

    /// <summary>Reference pixels a second.</summary>
    public float Speed { get; set; }

    public bool TakesDrag(Vector2 way) => Range > 0 && MathF.Abs(way.X) > MathF.Abs(way.Y) == IsAcross;

    /// <summary>A view that scrolls across leaves the wheel to one around it that scrolls down.</summary>
    public bool TakesWheel => Range > 0 && !(IsAcross && Object.Parent?.FindUp<ScrollView>() is { IsAcross: false, Range: > 0 });

    public void OnGrab(Touch touch) => Halt();

    public void OnDragStart(Touch touch)
    {
        isHeld = true;
        heldAt = Scrolled;
        grip = Unstretched(heldAt) + Along(touch.Start);
    }

    public void OnDrag(Touch touch) => Scrolled = Stretched(grip - Along(touch.Place));

    public void OnDragEnd(Touch touch)
    {
        isHeld = false;
        if (!Inertia) Speed = 0;
    }

    public void OnWheel(float notches)
    {
        if (isHeld) return;
        Tweens.Kill(this);
        aim = Math.Clamp((aim ?? Scrolled) - notches * WheelStep, 0, Range);
    }

    /// <summary>Stops whatever moves it.</summary>
    public void Halt()
    {
        Tweens.Kill(this);
        (Speed, aim) = (0, null);
    }

    protected internal override void OnEnable() => inUse.Value.Add(this);

    protected internal override void OnDisable()
    {
        inUse.Value.Remove(this);
        Halt();
        isHeld = false;
    }

    protected internal override void Update()
    {
        var seconds = Time.RealDelta;
        if (seconds <= 0) return;
        var (at, range) = (Scrolled, Range);
        if (isHeld)
        {
            Speed += ((at - heldAt) / seconds - Speed) * Math.Min(1, 12 * seconds);
            heldAt = at;
        }
        else if (aim != null || at < 0 || at > range) Spring(at, Math.Clamp(aim ?? at, 0, range), seconds);
        else if (Speed != 0) Coast(at, seconds);
    }

    /// <summary>A critically damped spring: draws it to a goal without swinging past.</summary>
    void Spring(float at, float goal, float seconds)
    {
        var (way, fade) = (at - goal, MathF.Exp(-Pull * seconds));
        var push = Speed + Pull * way;
        Speed = (Speed - Pull * push * seconds) * fade;
        way = (way + push * seconds) * fade;
        if (MathF.Abs(way) < 0.3f && MathF.Abs(Speed) < 20) (way, Speed, aim) = (0, 0, null);
        Scrolled = goal + way;
    }

    void Coast(float at, float seconds)
    {
        var fade = MathF.Exp(-Friction * seconds);
        Scrolled = at + Speed * (1 - fade) / Friction;
        Speed = MathF.Abs(Speed) < 8 ? 0 : Speed * fade;
    }

    /// <summary>Beyond the ends the content follows the finger less and less.</summary>
    float Stretched(float way)
    {
        var (end, window) = (Math.Clamp(way, 0, Range), Object.Rect.Size[Axis]);
        var beyond = way - end;
        return end + beyond / (1 + MathF.Abs(beyond) * 2 / window);
    }

    float Unstretched(float at)
    {
        var (end, window) = (Math.Clamp(at, 0, Range), Object.Rect.Size[Axis]);
        var beyond = at - end;
        return end + beyond / Math.Max(0.05f, 1 - MathF.Abs(beyond) * 2 / window);
    }

    // Grows as the finger pulls the list back to its beginning.
    float Along(Vector2 place) => IsAcross ? Object.Rect.FromWorld(place).X : -Object.Rect.FromWorld(place).Y;
}

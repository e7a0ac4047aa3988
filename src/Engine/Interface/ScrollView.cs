using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>
/// A window on something longer, which the player drags, flicks or turns the wheel along. It runs by the real clock, so
/// lists scroll in a paused game too.
/// </summary>
public sealed class ScrollView : Component, IHearDrag, IHearWheel
{
    const float WheelStep = 96;

    // Per second: how firmly the ends and the wheel pull, and how fast a flick runs down.
    const float Pull = 16, Friction = 3.5f;

    Rect? content;
    float scrolled, grip, heldAt;
    bool isHeld;

    // Where the wheel sent it, until it is there.
    float? aim;

    /// <summary>Across instead of down; to be set before the content.</summary>
    public bool IsAcross { get; set; }

    /// <summary>Runs on after the player lets go.</summary>
    public bool Inertia { get; set; } = true;

    /// <summary>Reference pixels a second.</summary>
    public float Speed { get; set; }

    public Rect? Content
    {
        get => content;
        set
        {
            content = value;
            if (value == null) return;
            // As wide as the window, as long as it is.
            value.Fill(default);
            (value.FitWidth, value.FitHeight) = (IsAcross, !IsAcross);
            var near = IsAcross ? 0 : 1;
            (value.AnchorMin, value.AnchorMax) = (With(value.AnchorMin, near), With(value.AnchorMax, near));
            value.Pivot = With(value.Pivot, near);
            value.Offset = Vector2.Zero;
        }
    }

    /// <summary>Reference pixels from the content's beginning to the window's.</summary>
    public float Scrolled
    {
        get
        {
            // Somebody else may have moved the content.
            var stands = content == null ? 0 : IsAcross ? -content.Offset.X : content.Offset.Y;
            return MathF.Abs(stands - OnPixels(scrolled)) < 0.01f ? scrolled : stands;
        }
        set
        {
            scrolled = value;
            if (content != null) content.Offset = With(content.Offset, IsAcross ? -OnPixels(value) : OnPixels(value));
        }
    }

    /// <summary>How far it can scroll; 0 if all fits.</summary>
    public float Range => content == null ? 0 : Math.Max(0, content.Size[Axis] - Object.Rect.Size[Axis]);

    /// <summary>From 0 at the bottom to 1 at the top, or from 0 at the left to 1 at the right.</summary>
    public float Position
    {
        get => Range == 0 ? IsAcross ? 0 : 1 : IsAcross ? Scrolled / Range : 1 - Scrolled / Range;
        set => Scrolled = Range * (IsAcross ? value : 1 - value);
    }

    int Axis => IsAcross ? 0 : 1;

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

    protected internal override void OnDisable()
    {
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

    /// <summary>Draws it to a goal without swinging past.</summary>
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

    Vector2 With(Vector2 point, float along) => IsAcross ? point with { X = along } : point with { Y = along };

    /// <summary>Letters stand on whole pixels of the window, so the pictures between them must too.</summary>
    static float OnPixels(float way)
    {
        var perPixel = PixelGrid.Current.PerReferencePixel;
        return MathF.Round(way * perPixel) / perPixel;
    }
}

using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>
/// A window on something longer, which the player drags, flicks or turns the wheel along. It runs by the real clock, so
/// lists scroll in a paused game too.
/// </summary>
public sealed partial class ScrollView : Component, IHearDrag, IHearWheel
{
    static readonly WorldLocal<PhaseCalls<ScrollView>> inUse = new(() => new(Phase.Layout, static v => v.KeepWithin()));

    Rect? content;
    float scrolled, lastRange;

    /// <summary>Across instead of down; to be set before the content.</summary>
    public bool IsAcross { get; set; }

    public Rect? Content
    {
        get => content;
        set
        {
            content = value;
            if (value == null) return;
            // Along the way it scrolls as long as what it holds, otherwise as large as the window.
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

    /// <summary>From 0 at the bottom to 1 at the top, or from 0 at the left to 1 at the right. Setting it ends any roll.</summary>
    public float Position
    {
        get => Range == 0 ? IsAcross ? 0 : 1 : IsAcross ? Scrolled / Range : 1 - Scrolled / Range;
        set => (Scrolled, Speed, aim) = (Range * (IsAcross ? value : 1 - value), 0, null);
    }

    /// <summary>Content that got shorter shows its end at once, instead of gliding there across empty space.</summary>
    internal void KeepWithin()
    {
        var range = Range;
        if (range < lastRange && !isHeld && Scrolled > range) (Scrolled, Speed, aim) = (range, 0, null);
        lastRange = range;
    }

    int Axis => IsAcross ? 0 : 1;

    Vector2 With(Vector2 point, float along) => IsAcross ? point with { X = along } : point with { Y = along };

    /// <summary>Letters stand on whole pixels of the window, so the pictures between them must too.</summary>
    static float OnPixels(float way)
    {
        var perPixel = PixelGrid.Current.PerReferencePixel;
        return MathF.Round(way * perPixel) / perPixel;
    }
}

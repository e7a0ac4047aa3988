using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>Shows how far a list that goes down is scrolled, and can be dragged. Its rect is the track; it hides while all fits.</summary>
public sealed class ScrollBar : Control, IHearDrag
{
    const float ShortestThumb = 32;

    float grip;
    Rect? thumb;

    public ScrollView? View { get; set; }

    /// <summary>Hangs at the track's upper end.</summary>
    public Rect? Thumb { get => thumb; set => (thumb, Face) = (value, value?.Object.Find<Widget>()); }

    public void OnGrab(Touch touch) => View?.Halt();

    public void OnDragStart(Touch touch) => grip = Height(touch.Start) - Way * View!.Position;

    public void OnDrag(Touch touch) => View!.Position = Math.Clamp((Height(touch.Place) - grip) / Way, 0, 1);

    float Height(Vector2 place) => Object.Rect.FromWorld(place).Y;

    /// <summary>How far the thumb can go.</summary>
    float Way => Math.Max(1, Object.Rect.Height - Thumb!.Height);

    protected internal override void LateUpdate()
    {
        if (View == null || Thumb == null) return;
        var (window, range, track) = (View.Object.Rect.Height, View.Range, Object.Rect.Height);
        Thumb.Object.SetActive(range > 0);
        if (Object.Find<Image>() is { } face) face.Enabled = range > 0;
        if (range == 0) return;
        var height = MathF.Round(Math.Max(ShortestThumb, track * window / (window + range)));
        // Pulled beyond an end, the thumb gives way.
        var beyond = Math.Max(-View.Scrolled, View.Scrolled - range);
        if (beyond > 0) height = Math.Max(ShortestThumb / 2, height - beyond);
        if (Thumb.Height != height) Thumb.Height = height;
        Thumb.Offset = new Vector2(0, -(track - height) * (1 - Math.Clamp(View.Position, 0, 1)));
    }
}

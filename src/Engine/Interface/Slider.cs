using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>A value that the player sets by dragging along its rect, the least at the left.</summary>
public sealed class Slider : Control, IHearDrag
{
    float value, least, most = 1;
    Rect? knob, fill;

    /// <summary>Raised at every change, by the player or not.</summary>
    public event Action<float>? Changed;

    /// <summary>The player let go of it.</summary>
    public event Action? Released;

    public float Least { get => least; set { least = value; KeepWithin(); } }
    public float Most { get => most; set { most = value; KeepWithin(); } }

    /// <summary>1 for whole numbers; 0 for any value.</summary>
    public float Step { get; set; }

    /// <summary>Stands at the value.</summary>
    public Rect? Knob { get => knob; set { knob = value; Show(); } }

    /// <summary>Reaches from the left to the value.</summary>
    public Rect? Fill { get => fill; set { fill = value; Show(); } }

    public float Value
    {
        get => value;
        set
        {
            if (Step > 0) value = least + MathF.Round((value - least) / Step) * Step;
            value = Math.Clamp(value, least, Math.Max(least, most));
            if (this.value == value) return;
            this.value = value;
            Show();
            Changed?.Invoke(value);
        }
    }

    float Share => most > least ? (value - least) / (most - least) : 0;

    public bool TakesDrag(Vector2 way) => CanUse;

    public override void OnPress(Touch touch)
    {
        base.OnPress(touch);
        OnDrag(touch);
    }

    public void OnDrag(Touch touch)
    {
        var (rect, area) = (Object.Rect, Object.Rect.Area);
        if (CanUse) Value = least + (most - least) * (rect.FromWorld(touch.Place).X - area.Min.X) / area.Size.X;
    }

    public override void OnRelease(Touch touch)
    {
        base.OnRelease(touch);
        Released?.Invoke();
    }

    void KeepWithin()
    {
        Value = value;
        Show();
    }

    void Show()
    {
        if (knob != null) (knob.AnchorMin, knob.AnchorMax) = (new Vector2(Share, 0.5f), new Vector2(Share, 0.5f));
        if (fill != null) fill.AnchorMax = fill.AnchorMax with { X = Share };
    }
}

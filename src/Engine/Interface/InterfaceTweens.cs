using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>The usual tweens of the interface.</summary>
public static class InterfaceTweens
{
    public static Tween<Vector2> OffsetTo(this Rect rect, Vector2 offset, float seconds) =>
        rect.Animate(static r => r.Offset, static (r, v) => r.Offset = v, offset, seconds);

    public static Tween<Vector2> ShiftTo(this Rect rect, Vector2 shift, float seconds) =>
        rect.Animate(static r => r.Shift, static (r, v) => r.Shift = v, shift, seconds);

    public static Tween<Vector2> SizeTo(this Rect rect, Vector2 size, float seconds) =>
        rect.Animate(static r => r.Size, static (r, v) => r.Size = v, size, seconds);

    /// <summary>Lets a gleam pass over it.</summary>
    public static Tween ShineOnce(this Widget widget, float seconds = 0.6f) =>
        widget.Animate(static w => w.Shine, static (w, v) => w.Shine = v, 1, seconds).From(0).Ease(Ease.InOutQuad);

    public static Tween<float> ScrollTo(this ScrollView view, float position, float seconds)
    {
        view.Halt();
        // A list that has just got shorter may stand beyond its end, and glides back: that must neither work against the tween nor go on
        // after it.
        return view.Animate(static v => v.Position, static (v, p) => v.Position = Math.Clamp(p, 0, 1), position, seconds);
    }

    /// <summary>Empties the label, and types a text letter by letter; its tags are never cut.</summary>
    public static Tween TypeText(this Label label, string text, float seconds) =>
        new ValueTween<Label, string>(label.Object, label, static _ => "", static (l, t) => l.Text = t, text, seconds, new TypedText(text).Mix)
            .From("");
}

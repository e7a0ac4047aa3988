/*
 * Fades a message in, holds it and fades it out, on one label and group that every Show reuses.
 */
using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

/// <summary>A short message that comes and goes by itself.</summary>
public sealed class Toast : Component
{
    Label label;
    CanvasGroup group;

    protected override void Build()
    {
        Object.Add<Image>(i => (i.Sprite, i.TakesTouches) = (Kit.Sprite("toast_bar"), false));
        group = Object.Add<CanvasGroup>(g => (g.Alpha, g.BlocksTouches) = (0, false));
        this.With(label = Label("", Theme.Button).OneLine(smallest: 14).Fill(40, 0, 40, 6).Aligned(Align.Centre));
    }

    public void Show(string text, float seconds = 1.6f)
    {
        label.Text = text;
        // Follows the text set just above, within limits: 200 gives 352, 500 stays, 900 gives 800.
        this.Width(Math.Clamp(label.Object.Rect.Width, 352, 800));
        // Otherwise the fade-out of an earlier message could hide this one.
        Tweens.Kill(group);
        group.FadeTo(1, 0.15f).RealTime().OnDone(() => group.FadeTo(0, 0.4f).Delay(seconds).RealTime());
    }
}

public static partial class Kit
{
    public static Toast Toast() => Part<Toast>().Size(352, 48);
}

/*
 * Fits a bar to its text, fades it in, holds it and fades it out, all in real time.
 */
using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

/// <summary>A short message that comes and goes by itself.</summary>
public sealed class Toast : Component
{
    const float Shortest = 352, Widest = 720;

    Label label;
    Opacity opacity;

    protected override void Build()
    {
        Object.Add<Image>(i => (i.Sprite, i.TakesTouches) = (Kit.Sprite("toast_bar"), false));
        Object.Add<CanvasGroup>(g => g.BlocksTouches = false);
        opacity = Object.Add<Opacity>(o => o.Value = 0);
        this.With(label = Label("", Theme.Button).OneLine(smallest: 14).Aligned(Align.Centre));
    }

    public void Show(string text, float seconds = 1.6f)
    {
        label.Text = text;
        // Widest limits the writing, not the bar: 200 gives Max(352, 320) = 352, while 800 is cut
        // to 720 and gives 840.
        var width = Math.Min(label.Fit().Rect.Width, Widest);
        label.Width(width);
        this.Width(Math.Max(Shortest, width + 120));
        // Ends the fades of an earlier message, which would otherwise work against this one.
        Tweens.Kill(opacity);
        opacity.FadeTo(1, 0.15f).RealTime().OnDone(() => opacity.FadeTo(0, 0.4f).Delay(seconds).RealTime());
    }
}

public static partial class Kit
{
    public static Toast Toast() => Part<Toast>().Size(352, 48);
}

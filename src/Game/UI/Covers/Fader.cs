using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

/// <summary>Covers the whole picture while one scene gives way to the next.</summary>
public sealed class Fader : FadingOverlay<Fader>;

/// <summary>A colour over the whole picture that comes or goes.</summary>
public abstract class FadingOverlay<T> : Overlay<T> where T : FadingOverlay<T>
{
    Image blind;

    public static bool isFading => activated && Tweens.ArePlaying(In.blind);

    protected override void Build() => this.With(blind = Part<Image>(i => i.Colour = Colour.Clear).Fill());

    public T Open()
    {
        Object.SetActive(true);
        return (T)this;
    }

    public T Open(Colour colour, bool fillColorOnStart) => Open().Set(colour, fillColorOnStart ? 1 : 0);

    public T Set(Colour colour, float alpha)
    {
        Tweens.Kill(blind);
        blind.Colour = colour.WithAlpha(alpha);
        return (T)this;
    }

    public void Close()
    {
        Tweens.Kill(blind, complete: true);
        Object.SetActive(false);
    }

    public Tween FadeTo(float endAlpha, float duration, Action? onFadeEnd = null)
    {
        // While the picture appears, it can be pressed already.
        blind.TakesTouches = endAlpha > 0;
        var fade = blind.FadeTo(endAlpha, duration);
        return onFadeEnd == null ? fade : fade.OnDone(onFadeEnd);
    }

    /// <summary>Lets the picture appear.</summary>
    public Tween FadeIn(float duration, Action? onFadeEnd = null) => FadeTo(0, duration, onFadeEnd);

    /// <summary>Covers the picture.</summary>
    public Tween FadeOut(float duration, Action? onFadeEnd = null) => FadeTo(1, duration, onFadeEnd);

    public Tween Fade(bool isIn, float duration, Action? onFadeEnd = null) =>
        isIn ? FadeIn(duration, onFadeEnd) : FadeOut(duration, onFadeEnd);

    public static Tween FadeOnce(bool isIn, Colour colour, float duration) =>
        In.Open(colour, fillColorOnStart: isIn).Fade(isIn, duration, In.Close);
}

namespace LanternMarch;

/// <summary>Covers everything for a moment. Changes of scene use <see cref="UI.Fader"/> instead.</summary>
public sealed class UIFader : UI.Overlay<UIFader>
{
    Image image;

    public bool isFading { get; private set; }

    public static UIFader Open()
    {
        In.Object.SetActive(true);
        return In;
    }

    public static UIFader Open(Colour colour, bool fillColorOnStart) => Open().Set(colour, fillColorOnStart ? 1 : 0);

    public static void Close()
    {
        In.CloseBlind();
        In.Object.SetActive(false);
    }

    public static Tween FadeOnce(bool isIn, Colour colour, float duration) =>
        Open(colour, fillColorOnStart: isIn).Fade(isIn, duration, autoClose: true);

    protected override void Build() => this.With(image = Parts.Part<Image>().Fill());

    public UIFader Set(Colour colour, float alpha)
    {
        Tweens.Kill(image);
        (isFading, image.Colour) = (false, colour.WithAlpha(alpha));
        return this;
    }

    public void CloseBlind() => Tweens.Kill(image, complete: true);

    public Tween Fade(bool isIn, float duration, bool autoClose) => Fade(isIn ? 0f : 1, duration, autoClose);

    public Tween Fade(float endAlpha, float duration, bool autoClose)
    {
        isFading = true;
        return image.FadeTo(endAlpha, duration).OnDone(() =>
        {
            isFading = false;
            if (autoClose) Close();
        });
    }
}

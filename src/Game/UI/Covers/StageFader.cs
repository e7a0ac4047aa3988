namespace LanternMarch.UI;

/// <summary>
/// Lets a stage come out of the one before: it lays the last picture of the field over the next stage, and takes it away from right to
/// left: the hunters stand ahead in the one and behind in the other. If it paled as a whole, everybody would be there twice. Out of use it
/// shows nothing.
/// </summary>
public sealed class StageFader : Component
{
    Afterimage last;

    public Image image { get; set; }

    protected override void Awake()
    {
        image ??= Object.GetAdd<Image>();
        (image.Sprite, image.TakesTouches) = (Afterimage.Sprite, false);
        last = Object.GetAdd<Afterimage>();
    }

    protected override void OnEnable() => StopFade();
    protected override void OnDisable() => StopFade();

    /// <summary>Keeps a picture of the field as it looks now, and shows that over it.</summary>
    public void Hold()
    {
        StopFade();
        last.Keep();
        image.SetAlpha(1);
    }

    public void Fade(float alpha, float delay, Func<float, float> ease)
    {
        Tweens.Kill(image, complete: true);
        if (alpha > 0) image.FadeTo(alpha, delay).Ease(ease);
        else image.Animate(static i => i.FillAmount, static (i, v) => i.FillAmount = v, 0, delay).Ease(ease).OnDone(StopFade);
    }

    public void StopFade()
    {
        Tweens.Kill(image, complete: true);
        image.SetAlpha(0);
        image.Filling = new(FillFrom.Left, 1) { Softness = 0.3f };
    }
}

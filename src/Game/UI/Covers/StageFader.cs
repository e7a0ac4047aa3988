namespace LanternMarch.UI;

/// <summary>
/// Lets a stage come out of the one before: it lays the last picture of the field over the next stage, and fades it. Out of use it shows
/// nothing.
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

    /// <summary>Holds the field as it looks now, whatever becomes of it.</summary>
    public void Hold()
    {
        StopFade();
        last.Keep();
        image.SetAlpha(1);
    }

    public void Fade(float alpha, float delay, Func<float, float> ease)
    {
        Tweens.Kill(image, complete: true);
        image.FadeTo(alpha, delay).Ease(ease);
    }

    public void StopFade()
    {
        Tweens.Kill(image, complete: true);
        image.SetAlpha(0);
    }
}

namespace LanternMarch.UI;

/// <summary>
/// Fades from one stage to the next: it lays the last picture of the field over the new stage, and wipes it away from right to left. Faded
/// as a whole, it would show everybody twice, as the hunters stand ahead in the old picture and behind in the new one.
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

    /// <summary>Keeps the last picture of the field, and shows that over it. Where the field was hidden, there is none.</summary>
    public void Hold()
    {
        StopFade();
        if (Battle.Main.CamController is { HasShownField: false }) return;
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
        image.Filling = new(FillFrom.Left, 1) { Softness = 0.1f };
    }
}

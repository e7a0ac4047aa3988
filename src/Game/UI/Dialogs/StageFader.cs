namespace LanternMarch.UI;

/// <summary>Fades the picture on its object over the field, as a stage begins and ends. Out of use it shows nothing.</summary>
public sealed class StageFader : Component
{
    public Image image { get; set; }

    protected override void Awake() => image ??= Object.GetAdd<Image>();
    protected override void OnEnable() => StopFade();
    protected override void OnDisable() => StopFade();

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

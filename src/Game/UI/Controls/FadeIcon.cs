namespace LanternMarch.UI;

/// <summary>Fades a picture in and out again and again, as a hint.</summary>
public sealed class FadeIcon : Component
{
    public Image img { get; set; }
    public float fadeTime { get; set; } = 1.5f;
    public bool PlayOnAwake { get; set; }

    protected override void Awake() => img ??= Object.GetAdd<Image>();
    protected override void OnEnable() => ToggleAnim(PlayOnAwake);

    public void ToggleAnim(bool on)
    {
        Tweens.Kill(img);
        img.Colour = Colour.Clear;
        if (on) img.FadeTo(1, fadeTime).Loop(yoyo: true);
    }

    public void SetIcon(Sprite? sprite) => img.Sprite = sprite;
}

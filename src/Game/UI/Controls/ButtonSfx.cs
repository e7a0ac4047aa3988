/*
 * Plays a sound on each click of the button on the same object and, separately, animates a press.
 * Build ties the sound to Clicked, while OnPress and OnRelease only set isPressed, which the Swell
 * routine waits on. The sound ids sit in one static map, so SetSound changes a kind for the
 * buttons that share it.
 */
namespace LanternMarch.UI;

/// <summary>Gives the button on its object its click sound and, with animationOn, lets it swell while it is pressed.</summary>
public sealed class ButtonSfx : Component, IHearPress, IHearRelease
{
    public enum Kind { Button, Close }

    static readonly WorldLocal<Dictionary<Kind, int>> soundMap = new(() => new() { [Kind.Button] = SoundId.Click, [Kind.Close] = SoundId.Close });

    Button button;
    Routine? playing;
    bool isPressed;

    public Kind buttonKind { get; set; }
    public bool animationOn { get; set; }
    public bool soundOn { get; set; } = true;
    public float aniScale { get; set; } = 1.15f;

    /// <summary>What swells; its own object if none is named.</summary>
    public SceneObject? animationTarget { get; set; }

    public static void SetSound(Kind kind, int soundId) => soundMap.Value[kind] = soundId;

    public static void PlaySound(Kind kind)
    {
        if (soundMap.Value.TryGetValue(kind, out var soundId)) SoundMan.In.PlayOneshot(soundId);
    }

    public void PlaySound() => PlaySound(buttonKind);

    protected override void Build()
    {
        button = Object.GetAdd<Button>();
        button.Clicked += () => { if (soundOn) PlaySound(); };
    }

    protected override void Awake() => (animationTarget ??= Object).GetAdd<ScaleReset>();

    public void OnPress(Touch touch)
    {
        isPressed = true;
        if (!animationOn || !button.CanUse) return;
        // A new press may come while the last swell still waits or shrinks; two routines would
        // scale the target at once.
        playing?.Stop();
        playing = StartRoutine(Swell(animationTarget!));
    }

    /// <summary>
    /// Swell looks at the flag only after growing, so even a quick tap swells for the full 0.11
    /// seconds before it shrinks.
    /// </summary>
    public void OnRelease(Touch touch) => isPressed = false;

    IEnumerator<Wait> Swell(SceneObject target)
    {
        Tweens.Kill(target);
        yield return target.ScaleTo(aniScale, 0.11f).Ease(Ease.InOutQuad);
        yield return Wait.For(() => !isPressed);
        yield return target.ScaleTo(1, 0.21f).Ease(Ease.OutBackBy(4.4f));
    }
}

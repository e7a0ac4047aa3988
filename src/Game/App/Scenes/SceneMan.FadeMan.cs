/*
 * Holds the fade settings that a background scene change copies once its routine runs, so later
 * calls to SetFade or Reset don't alter a fade under way.
 */
namespace LanternMarch;

public sealed partial class SceneMan
{
    /// <summary>Seconds.</summary>
    public const float FADE_OUT_DURATION = 0.3f, FADE_IN_DURATION = 0.3f;

    public static Colour FADE_COLOR => new(0, 0, 0);

    public FadeMan fadeMan { get; } = new();

    /// <summary>How the next changes of scenes fade. <see cref="ChangeScene"/> sets the usual values again.</summary>
    public void SetFade(bool isOn, float fadeOutDuration, float fadeInDuration) =>
        (fadeMan.isOn, fadeMan.fadeOutDuration, fadeMan.fadeInDuration) = (isOn, fadeOutDuration, fadeInDuration);

    public sealed class FadeMan
    {
        public bool isOn { get; set; }
        /// <summary>
        /// SetFade leaves this untouched; Reset turns it black again.
        /// </summary>
        public Colour fadeColor { get; set; }
        public float fadeOutDuration { get; set; }
        /// <summary>
        /// At zero or below, the fader closes at once after the load instead of fading in.
        /// </summary>
        public float fadeInDuration { get; set; }

        public FadeMan() => Reset();

        public void Reset() =>
            (isOn, fadeColor, fadeOutDuration, fadeInDuration) = (true, FADE_COLOR, FADE_OUT_DURATION, FADE_IN_DURATION);
    }
}

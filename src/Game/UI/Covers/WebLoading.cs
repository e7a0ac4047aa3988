using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UI;

/// <summary>
/// Keeps the player from touching anything while the game waits for an answer. It only shows if that takes a while: most answers come
/// before anybody could read why he waits.
/// </summary>
public sealed class WebLoading : CountedOverlay<WebLoading>
{
    const float SecondsUnseen = 0.6f;

    Opacity opacity;
    Label textProgress, textStatus;
    float realProgress, visibleProgress;
    bool _gamePaused;

    public bool gamePaused
    {
        get => _gamePaused;
        set
        {
            _gamePaused = value;
            AppMan.In.PauseGameAndLockInput(value);
        }
    }

    protected override void Build() => this.Also<WebLoading, Opacity>(o => opacity = o).With(
        Part<Image>(i => i.Colour = Theme.Veil.WithAlpha(0.6f)).Fill(),
        Part<WaitRing>().At(Align.Centre, 0, 10),
        Column(gap: 4, Align.Top).At(Align.Centre, 0, -78).With(
            textStatus = Label("", Theme.Number.Inked()),
            textProgress = Label("", Theme.Text.Inked())));

    protected override void OnEnable()
    {
        StatusText("");
        textProgress.Object.SetActive(false);
        opacity.Value = 0;
        opacity.FadeTo(1, 0.2f).Delay(SecondsUnseen).RealTime();
    }

    /// <summary>Says what is awaited; nothing for an empty text.</summary>
    public WebLoading StatusText(string? text)
    {
        textStatus.Text = text ?? "";
        textStatus.Object.SetActive(textStatus.Text != "");
        return this;
    }

    /// <summary>Never goes back, except to 0, with which it begins anew.</summary>
    public WebLoading Progress(float val)
    {
        if (val > 0 && val <= realProgress) return this;
        Tweens.Kill(this);
        textProgress.Object.SetActive(true);
        realProgress = val;
        if (val == 0) ShowProgress(0);
        else
            this.Animate(static w => w.visibleProgress, static (w, v) => w.ShowProgress(v), val, val < 0.9f ? 5 : 0.3f).Ease(Ease.InOutCubic);
        return this;
    }

    public bool IsDone() => realProgress >= 1 && visibleProgress >= 1;

    void ShowProgress(float value)
    {
        visibleProgress = value;
        textProgress.Text = Percent(value);
    }
}

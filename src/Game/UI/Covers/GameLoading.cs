using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UI;

/// <summary>
/// Stands before a scene in which the game is played: over the title the button to start, then the bar, which follows the steps of the
/// scene's start. Several may ask for it; it goes when none of them needs it any more.
/// </summary>
public sealed partial class GameLoading : UIObject
{
    const float SecondsPerBlink = 0.5f;

    Component btnStart, trStart;
    Routine? blinking;
    float _realProgress;
    bool _isLoaded, _gamePaused;

    public bool gamePaused
    {
        set
        {
            if (_gamePaused == value) return;
            _gamePaused = value;
            AppMan.In.PauseGameAndLockInput(value);
        }
    }

    protected override void Build() => this.With(
        btnStart = Area().Size(280, 68).At(Align.Bottom, 0, 24).With(
            trStart = Ornament("halo").Size(520, 200),
            PrimaryButton(Say("March", "출발하기"), OnButtonStart, Theme.PopupTitle.Size).Fill()));

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        _isLoaded = false;
        Title.Open();
        Title.In.SetVersionInfo();
        Title.In.SetAuthInfo();
        SetProgressVal(0);
        SetProgress("", false);
        btnStart.Object.SetActive(false);
        gamePaused = true;
        StartRoutine(LetStart());
    }

    public override void OnClose()
    {
        gamePaused = false;
        Title.Close();
        base.OnClose();
    }

    IEnumerator<Wait> LetStart()
    {
        yield return Wait.For(static () => Title.isReady);
        gamePaused = false;
        if (Title.In.WasTouched)
        {
            OnButtonStart();
            yield break;
        }
        btnStart.Object.SetActive(true);
        blinking = StartRoutine(BlinkStart());
    }

    IEnumerator<Wait> BlinkStart()
    {
        while (true)
        {
            trStart.Object.SetActive(!trStart.Object.ActiveSelf);
            yield return Wait.Seconds(SecondsPerBlink);
        }
    }

    public void OnButtonStart()
    {
        blinking?.Stop();
        btnStart.Object.SetActive(false);
        _isLoaded = true;
    }

    public void SetProgress(string statusText, bool gaugeOn) => Title.In.SetStatusText(statusText, gaugeOn);

    /// <summary>Never goes back, except to 0, with which it begins anew.</summary>
    public void SetProgressVal(float val)
    {
        if (val > 0 && val <= _realProgress) return;
        _realProgress = val;
        Title.In.GoTo(val, val < 0.8f ? 3 : 0.3f);
    }

    public Routine WaitForSomething(Func<bool> check) => StartRoutine(WaitFor(check));

    static IEnumerator<Wait> WaitFor(Func<bool> check)
    {
        yield return Wait.For(check);
    }
}

/*
 * Covers the scene from opening until its users are done with it. OnOpen resets everything and
 * holds the game while the title shrinks into place; then LetStart releases it and offers the
 * button. A press only sets _isLoaded, which callers read through IsLoaded, and leaves the screen
 * open. The start-up's steps report through SetProgress and SetProgressVal, and the bar glides
 * after them.
 */
using System.Numerics;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UI;

/// <summary>
/// Stands before a scene in which the game is played: the title, then the button to start, then a bar that follows the start-up's steps.
/// Several may ask for it; it goes when none of them needs it any more.
/// </summary>
public sealed partial class GameLoading : UIObject
{
    const float SecondsPerBlink = 0.5f;

    Image trTitle;
    Component btnStart, trStart, gauge, status;
    Label textStatus, textProgressRate, server, version, auth;
    Bar progressBar;
    Routine? blinking;
    float _realProgress;
    bool _isLoaded, _gamePaused;

    public bool gamePaused
    {
        set
        {
            // AppMan hears only of changes: OnClose after LetStart sets false a second time, and
            // that must not release the game twice.
            if (_gamePaused == value) return;
            _gamePaused = value;
            AppMan.In.PauseGameAndLockInput(value);
        }
    }

    protected override void Build() => this.With(
        TitlePicture(out trTitle),
        btnStart = Area().Size(280, 68).At(Align.Bottom, 0, 24).With(
            trStart = Ornament("halo").Size(520, 200),
            PrimaryButton(Say("March", "출발하기"), OnButtonStart, Theme.PopupTitle.Size).Fill()),
        Area().Size(440, 52).At(Align.Bottom, 0, 30).With(
            status = Row().At(Align.TopLeft, 2).With(textStatus = Label("", Theme.Number.Inked()), Dots(Theme.Number.Inked())),
            gauge = Area().Fill().With(
                textProgressRate = Label("", Theme.Number.In(Theme.Lantern).Inked()).At(Align.TopRight, 2),
                progressBar = Bar("fever", 0, width: 440, thin: false).At(Align.Bottom))),
        Row(gap: 12).At(Align.BottomRight, 16, 12).With(
            server = Label("", Theme.Small.In(Theme.Mist)),
            version = Label($"v{AppSettings.In.version}", Theme.Small.In(Theme.Mist)),
            auth = Label("", Theme.Small.In(Theme.Mist))));

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        _isLoaded = false;
        // The 0 gets past the check that refuses lower values, so a new run doesn't keep the last
        // one's progress.
        SetProgressVal(0);
        SetProgress("", false);
        btnStart.Object.SetActive(false);
        gamePaused = true;
        // The title comes from four times its size. LetStart hangs on the end of this animation,
        // and without it the button would stay hidden.
        trTitle.Object.ScaleTo(1, 0.5f).From(new Vector3(4, 4, 1)).Ease(Ease.InQuint).OnDone(LetStart);
    }

    public override void OnClose()
    {
        base.OnClose();
        gamePaused = false;
    }

    void LetStart()
    {
        gamePaused = false;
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
        // Stopped before the button goes, as the blinking has nothing left to show.
        blinking?.Stop();
        btnStart.Object.SetActive(false);
        _isLoaded = true;
    }

    public void SetProgress(string statusText, bool gaugeOn)
    {
        gauge.Object.SetActive(gaugeOn);
        SetStatusText(statusText);
    }

    public void SetStatusText(string? str)
    {
        textStatus.Text = str ?? "";
        // The whole row goes, or the dots beside an empty text would still show.
        status.Object.SetActive(textStatus.Text != "");
    }

    /// <summary>Only gets on, until it begins anew with 0.</summary>
    public void SetProgressVal(float val)
    {
        // After 0.6, a late 0.5 is dropped. _realProgress is the value last asked for, which the
        // bar may not have reached yet.
        if (val > 0 && val <= _realProgress) return;
        _realProgress = val;
        // An earlier glide would pull the bar towards its old goal, and after a 0 would fill it
        // again.
        Tweens.Kill(progressBar);
        (progressBar.Value, textProgressRate.Text) = val == 0 ? (0, "") : (progressBar.Value, textProgressRate.Text);
        // A step to 0.5 takes 3 seconds, one to 0.9 only 0.3, so the end doesn't keep the player
        // waiting. The text follows the moving bar, not the goal.
        if (val > 0)
            progressBar.GoTo(val, val < 0.8f ? 3 : 0.3f).Ease(Ease.InOutCubic).OnStep(() => textProgressRate.Text = Percent(progressBar.Value));
    }

    public Routine WaitForSomething(Func<bool> check) => StartRoutine(WaitFor(check));

    static IEnumerator<Wait> WaitFor(Func<bool> check)
    {
        yield return Wait.For(check);
    }
}

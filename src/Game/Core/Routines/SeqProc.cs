namespace LanternMarch;

/// <summary>
/// Runs named steps one after the other and tells how far they are. A step decides itself when the next one begins:
/// one that calls nothing keeps the sequence where it is. Call Init, add the steps, then Play.
/// </summary>
public sealed partial class SeqProc : Component, ISeqProc, ILoggable
{
    const int None = -1;

    readonly SafeCoroutine procCoroutine;
    int curStep = None;
    int nextStep = None;
    object? param;
    double timeStarted, timeStartedProc;
    Action<SeqProc>? _onUpdate, _onGiveUp;
    Action? _onEnd;

    public SeqProc()
    {
        procCoroutine = new SafeCoroutine(this);
        isRunning = false;
    }

    public bool isRunning { get => Enabled; set => Enabled = value; }
    public bool isDone { get; set; }
    public float elapsedSec => (float)(Time.RealNow - timeStarted);
    public float elapsedSecProc => (float)(Time.RealNow - timeStartedProc);

    /// <summary>
    /// Begins in the next frame. Each callback may be left out: one for every frame and the end, one for the end, one for
    /// a step that failed too often.
    /// </summary>
    public void Play(Action<SeqProc>? onUpdate = null, Action? onEnd = null, Action<SeqProc>? onGiveUp = null)
    {
        (_onUpdate, _onEnd, _onGiveUp) = (onUpdate, onEnd, onGiveUp);
        (curStep, isDone, isRunning) = (None, false, true);
        timeStarted = timeStartedProc = Time.RealNow;
        GoNext();
    }

    public void GoNext(object? param = null) => Schedule(curStep + 1, param);
    public void GoAgain(object? param = null) => Schedule(curStep, param);

    /// <summary>To the first step of that name; without one, the sequence stays where it is.</summary>
    public void Go(string procName, object? param = null) => Schedule(sequence.FindIndex(s => s.procName == procName), param);

    public object? GetParam() => param;

    public void Stop()
    {
        procCoroutine.Stop();
        (isDone, isRunning, param) = (true, false, null);
        // Forgotten before they are called: they may play the next sequence.
        var (onUpdate, onEnd) = (_onUpdate, _onEnd);
        (_onUpdate, _onEnd, _onGiveUp) = (null, null, null);
        onUpdate?.Invoke(this);
        onEnd?.Invoke();
    }

    protected override void Update()
    {
        if (HasFailed && !TryAgain()) return;
        if (nextStep >= 0 && !StartNext()) return;
        _onUpdate?.Invoke(this);
    }

    void Schedule(int step, object? param) => (nextStep, this.param) = (step, param);

    bool StartNext()
    {
        if (nextStep != curStep) failures = 0;
        (curStep, nextStep, curProcProgress) = (nextStep, None, 0);
        if (curStep >= sequence.Count)
        {
            Stop();
            return false;
        }
        timeStartedProc = Time.RealNow;
        StartProc(sequence[curStep].proc);
        // Unless the step has said already what comes next, and with what.
        if (nextStep == None) param = null;
        return true;
    }
}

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
    Action<SeqProc>? _onUpdate;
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

    /// <summary>Begins in the next frame. Either callback may be left out: one for every frame and the end, one for the end.</summary>
    public void Play(Action<SeqProc>? onUpdate = null, Action? onEnd = null)
    {
        (_onUpdate, _onEnd) = (onUpdate, onEnd);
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
        (_onUpdate, _onEnd) = (null, null);
        onUpdate?.Invoke(this);
        onEnd?.Invoke();
    }

    protected override void Update()
    {
        if (nextStep >= 0 && !StartNext()) return;
        _onUpdate?.Invoke(this);
    }

    void Schedule(int step, object? param) => (nextStep, this.param) = (step, param);

    bool StartNext()
    {
        (curStep, nextStep, curProcProgress) = (nextStep, None, 0);
        if (curStep >= sequence.Count)
        {
            Stop();
            return false;
        }
        timeStartedProc = Time.RealNow;
        if (sequence[curStep].proc is ProcCall call) call(this);
        else if (sequence[curStep].proc is ProcCoroutine routine) procCoroutine.Start(routine(this));
        param = null;
        return true;
    }
}

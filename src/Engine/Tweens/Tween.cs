namespace LanternMarch.Engine;

/// <summary>
/// A change that plays over time. It starts by itself with the next frame, belongs to an object and ends with it. After
/// its end it can be played again. A routine that yields it waits for its end.
/// </summary>
public abstract partial class Tween : Owned
{
    // Seconds. An endless loop over a pass of no length would never get out of its frame.
    const double ShortestPass = 0.0001;

    enum State { Ended, Playing, Paused, Part }

    readonly TweenRunner runner = TweenRunner.Current;
    readonly SceneObject host;
    State state;
    int startedIn;

    // Seconds since the end of the delay, and the passes that are through.
    double position;
    int pass;
    bool begun;

    private protected Tween(SceneObject host, Component? startedBy)
    {
        this.host = host;
        StartedBy = startedBy;
        Resume();
    }

    /// <summary>On its way, or paused there.</summary>
    public bool IsRunning => state is State.Playing or State.Paused;
    public bool IsPlaying => state == State.Playing;

    /// <summary>Came to its end; false if it was killed on the way.</summary>
    public bool IsDone { get; private set; }

    /// <summary>Stands in the runner's list, where an ended tween stays until the frame's tweens are through.</summary>
    internal bool IsListed { get; set; }

    /// <summary>Counts up with every stop and restart, so that a step that called out sees whether it still holds.</summary>
    private protected int Run { get; private set; }

    /// <summary>Seconds of one pass.</summary>
    private protected abstract double Length { get; }

    /// <summary>What it changes.</summary>
    private protected virtual object? Subject => null;

    /// <summary>What it changes is gone, so it never plays again.</summary>
    bool IsOrphan => host.IsDestroyed || StartedBy is { IsDestroyed: true };

    double PassLength => Math.Max(Length, ShortestPass);
    double Total => loops == Endless ? double.PositiveInfinity : PassLength * loops;

    public Tween Pause()
    {
        if (state == State.Playing) state = State.Paused;
        return this;
    }

    /// <summary>Goes on from where it stands: after a pause, a rewind, or a kill on the way.</summary>
    public Tween Resume()
    {
        if (state == State.Paused) state = State.Playing;
        if (state != State.Ended || IsDone || IsOrphan) return this;
        state = State.Playing;
        startedIn = runner.Clock.Frame;
        BelongTo(host);
        runner.Add(this);
        return this;
    }

    /// <summary>Back to the start, to wait there.</summary>
    public Tween Rewind()
    {
        Run++;
        ReturnToStart();
        return Pause();
    }

    /// <summary>Back to the start and, after its delay, on from there.</summary>
    public Tween Restart()
    {
        Rewind();
        startedIn = runner.Clock.Frame;
        return Resume();
    }

    /// <summary>Jumps to the end and runs what was to happen there. An endless one ends where it stands.</summary>
    public void Complete() => Kill(complete: true);

    public void Kill(bool complete = false)
    {
        if (!IsRunning) return;
        if (complete && loops != Endless) PlayGuarded(Total);
        else Leave();
    }

    public static implicit operator Wait(Tween tween) => Wait.For(() => !tween.IsRunning);

    protected internal override void End() => Leave();

    internal bool IsOf(object subjectOrId) => Equals(Subject, subjectOrId) || Equals(id, subjectOrId);

    void Leave()
    {
        if (!IsRunning) return;
        state = State.Ended;
        Run++;
        Release();
    }
}

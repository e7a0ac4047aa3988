namespace LanternMarch.Engine;

/// <summary>Steps that run over many frames, and the handle to stop them.</summary>
public sealed class Routine : Owned
{
    readonly RoutineRunner runner;
    readonly SceneObject host;
    readonly Stack<(IEnumerator<Wait> Steps, int Since)> steps = new(1);
    Wait wait;
    double left;
    int waitingSince;
    bool isStepping;
    List<Routine>? followers;

    internal Routine(RoutineRunner runner, Component startedBy, IEnumerator<Wait> first)
    {
        this.runner = runner;
        host = startedBy.Object;
        StartedBy = startedBy;
        steps.Push((first, runner.Frame));
    }

    /// <summary>Stands in the runner's list, where a stopped routine stays until the frame ends.</summary>
    internal bool IsListed { get; set; }

    /// <summary>Still on its way.</summary>
    public bool IsRunning { get; private set; }

    /// <summary>Came to its end; false if it was stopped or failed.</summary>
    public bool IsFinished { get; private set; }

    /// <summary>Ended by an exception of its own, which is in the log; it can't go on.</summary>
    public bool HasFailed { get; private set; }

    public void Stop() => Leave();

    /// <summary>Takes a stopped routine up again where it stood.</summary>
    public void GoOn()
    {
        if (!IsRunning && !IsFinished && !HasFailed) runner.Begin(this);
    }

    protected internal override void End() => Leave();

    internal void Begin()
    {
        IsRunning = true;
        BelongTo(host);
        runner.Add(this);
        // Taken up again from inside its own steps, it simply goes on there.
        if (!isStepping) Advance();
    }

    /// <summary>Asked once in each phase that may end a wait; the waits' own phase counts down the seconds.</summary>
    internal bool IsDue(Phase phase)
    {
        if (wait.Kind == Wait.Until.EndOfFrame) return phase == Phase.EndOfFrame;
        if (phase == Phase.EndOfFrame || waitingSince == runner.Frame) return false;
        return wait.Kind switch
        {
            Wait.Until.Seconds => (left -= runner.Clock.Delta * host.Speed) <= 0,
            Wait.Until.RealSeconds => (left -= runner.Clock.RealDelta) <= 0,
            Wait.Until.Routine => !((Routine)wait.Subject!).IsRunning,
            Wait.Until.Condition => ((Func<bool>)wait.Subject!)(),
            Wait.Until.Custom => !((CustomWait)wait.Subject!).KeepWaiting,
            _ => true,
        };
    }

    /// <summary>Runs up to the next wait.</summary>
    internal void Advance()
    {
        while (IsRunning && steps.TryPeek(out var top))
        {
            if (Step(top.Steps))
            {
                if (!IsRunning) return;
                Await(top.Steps.Current);
                if (wait.Kind != Wait.Until.Steps) return;
                steps.Push(((IEnumerator<Wait>)wait.Subject!, runner.Frame));
                continue;
            }
            if (!IsRunning) return;
            steps.Pop();
            if (steps.Count == 0) break;
            if (top.Since != runner.Frame) continue;
            Await(Wait.NextFrame);
            return;
        }
        if (!IsRunning) return;
        IsFinished = true;
        Leave();
    }

    bool Step(IEnumerator<Wait> current)
    {
        isStepping = true;
        try { return current.MoveNext(); }
        finally { isStepping = false; }
    }

    internal void Fail(Exception e)
    {
        Journal.Failed(e, host);
        HasFailed = true;
        Leave();
    }

    void Await(Wait next)
    {
        wait = next;
        waitingSince = runner.Frame;
        left = next.Amount;
        if (next.Kind == Wait.Until.Routine) ((Routine)next.Subject!).Follow(this);
    }

    void Follow(Routine follower)
    {
        if (IsRunning) (followers ??= []).Add(follower);
    }

    void Leave()
    {
        if (!IsRunning) return;
        IsRunning = false;
        Release();
        if (followers == null) return;
        // Routines that waited for this one go on in the same frame, not a frame later for every level.
        var waiting = followers;
        followers = null;
        foreach (var follower in waiting)
            if (follower is { IsRunning: true, isStepping: false } && follower.wait.Subject == this && follower.IsDue(Phase.Waits)) runner.Run(follower);
    }
}

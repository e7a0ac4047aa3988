namespace LanternMarch;

/// <summary>Holds one run of steps at a time on its host component. Starting the next one ends the one before.</summary>
public sealed class SafeCoroutine(Component? mono = null)
{
    Component? mono = mono;
    Run? current;

    public SafeCoroutine(Component mono, IEnumerator<Wait>? cr, Action? onEnd = null) : this(mono) => Start(cr, onEnd);

    /// <summary>From a run's start until it finishes, fails, is stopped or replaced; also while its host's object is inactive.</summary>
    public bool isRunning => current is { Routine: null or { HasFailed: false } };

    public Routine? Start(Component mono, IEnumerator<Wait>? cr, Action? onEnd = null)
    {
        Stop();
        this.mono = mono;
        return Start(cr, onEnd);
    }

    public Routine? Start(IEnumerator<Wait>? cr, Action? onEnd = null)
    {
        Stop();
        if (cr == null) return null;
        var run = new Run(onEnd);
        run.Routine = Host.StartRoutine(Carry(run, cr));
        // The steps may have stopped or replaced their own run before their first wait.
        if (current != run) run.Routine.Stop();
        return run.Routine;
    }

    /// <summary>Ends the run without its end callback.</summary>
    public void Stop()
    {
        current?.Routine?.Stop();
        current = null;
    }

    /// <summary>Takes up where it stood a run that ended with its host's object.</summary>
    public void Resume() => current?.Routine?.GoOn();

    /// <summary>Forgets the run and lets it go on by itself, without its end callback.</summary>
    public void OnStop() => current = null;

    /// <summary>Waits apart from the run: stopping the run doesn't touch it.</summary>
    public Routine StartInstruction(Wait instruction, Action action)
    {
        return Host.StartRoutine(Then());

        IEnumerator<Wait> Then()
        {
            yield return instruction;
            action();
        }
    }

    public Routine WaitForSeconds(float seconds, Action action) => StartInstruction(Wait.Seconds(seconds), action);

    Component Host => mono ?? throw new InvalidOperationException("This handle has no host yet: give one with Start(mono, cr, onEnd).");

    IEnumerator<Wait> Carry(Run run, IEnumerator<Wait> cr)
    {
        current = run;
        yield return Wait.For(cr);
        if (current != run) yield break;
        run.OnEnd?.Invoke();
        // The callback may have started the next run.
        if (current == run) current = null;
    }

    sealed class Run(Action? onEnd)
    {
        public Action? OnEnd { get; } = onEnd;
        public Routine? Routine { get; set; }
    }
}

namespace LanternMarch.Engine;

public abstract partial class Tween
{
    /// <summary>Called when it first gets going, to read the value that it starts from.</summary>
    private protected abstract void Begin();

    /// <summary>Shows a share of the way: from 0 to 1, a little beyond with some eases.</summary>
    private protected abstract void Show(double share);

    /// <summary>Shows the start again, without any callbacks.</summary>
    private protected abstract void ShowStart();

    internal void Advance(Clock clock)
    {
        if (state == State.Playing && startedIn != clock.Frame) PlayGuarded(position + (realTime ? clock.RealDelta : clock.Delta * host.Speed));
    }

    /// <summary>Hands the tween over to a sequence, which plays it from now on; returns how long it takes.</summary>
    internal double BecomePart()
    {
        if (loops == Endless) throw new ArgumentException("An endless tween can't be part of a sequence: let the sequence loop.");
        Leave();
        state = State.Part;
        return delay + Total;
    }

    internal void PlayPart(double time)
    {
        if (!IsOrphan) PlayTo(time - delay);
    }

    internal void ReturnToStart()
    {
        if (begun && !IsOrphan) ShowStart();
        (position, pass, IsDone) = (-delay, 0, false);
    }

    private protected void ForgetStart() => begun = false;

    void PlayGuarded(double time)
    {
        try { PlayTo(time); }
        catch (Exception e)
        {
            Journal.Failed(e, host);
            Leave();
        }
    }

    void PlayTo(double time)
    {
        position = Math.Min(time, Total);
        if (!begun && position < 0) return;
        if (!begun) Begin();
        begun = true;
        var run = Run;
        ShowPosition(Math.Max(position, 0));
        if (run != Run) return;
        var ends = position >= Total && !IsDone;
        IsDone = position >= Total;
        if (ends) Leave();
        run = Run;
        Raise(onStep);
        if (ends && run == Run) Raise(onDone);
    }

    /// <summary>Plays pass by pass, so that a long frame leaves out nothing on the way.</summary>
    void ShowPosition(double time)
    {
        var (run, wanted) = (Run, (int)Math.Min(time / PassLength, loops - 1));
        for (pass = Math.Min(pass, wanted); pass < wanted; pass++)
        {
            ShowPass(1);
            if (run != Run) return;
            if (!yoyo) ShowStart();
        }
        ShowPass(Math.Min(time / PassLength - pass, 1));
    }

    void ShowPass(double share)
    {
        if (yoyo && pass % 2 == 1) share = 1 - share;
        Show(ease == null ? share : ease((float)share));
    }

    private protected void Raise(Action? action)
    {
        if (action != null) Guard.Run(action, host);
    }
}

namespace LanternMarch;

public sealed partial class SeqProc
{
    object? startedWith;
    Routine? running;
    bool hasThrown;
    int failures;

    /// <summary>The step threw before it chose the next one. Unless it is tried again, the sequence would wait for ever.</summary>
    bool HasFailed => nextStep == None && (hasThrown || running is { HasFailed: true });

    void StartProc(Delegate? proc)
    {
        (startedWith, running, hasThrown) = (param, null, false);
        try
        {
            if (proc is ProcCall call) call(this);
            else if (proc is ProcCoroutine routine) running = procCoroutine.Start(routine(this));
        }
        catch (Exception e)
        {
            Journal.Failed(e, Object);
            hasThrown = true;
        }
    }

    /// <summary>False if no retry is left: the sequence then stands still until someone schedules a step and sets it running.</summary>
    bool TryAgain()
    {
        (running, hasThrown) = (null, false);
        if (failures++ < sequence[curStep].retries)
        {
            GoAgain(startedWith);
            return true;
        }
        this.E("The step \"{0}\" has failed {1} times: the sequence gives up.", curProcName, failures);
        (isRunning, failures) = (false, 0);
        _onGiveUp?.Invoke(this);
        return false;
    }
}

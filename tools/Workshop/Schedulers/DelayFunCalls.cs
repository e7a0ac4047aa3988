namespace LanternMarch.DirizuroCommon;

/// <summary>Counts in real time, whatever the game's pace.</summary>
public sealed class DelayFunCallNoScale() : SlotScheduler<DelayFunCallNoScale>(capacity: 50)
{
    protected override double Clock => Time.RealNow;

    public void CallBack(Action<DelayParam> callbackfun, float dealy, DelayParam param, bool isAllowOverap)
    {
        if (!isAllowOverap) CancelFirst(callbackfun);
        Schedule(callbackfun, dealy, param);
    }

    /// <summary>Calls it now, also if it has run already, with what it was given last.</summary>
    public void Clear(Action<DelayParam> callbackfun)
    {
        if (Array.FindLast(Slots, slot => slot.Callback == callbackfun) is not { } held) return;
        callbackfun(held.Param);
        held.IsPending = false;
    }
}

/// <summary>Counts in game time. A new call of the same method replaces the one that waits.</summary>
public sealed class DelayFunCallScale() : SlotScheduler<DelayFunCallScale>(capacity: 100)
{
    protected override double Clock => Time.Now;

    public void CallBack(Action<DelayParam> callbackfun, float delay, DelayParam param)
    {
        if (!Begin(callbackfun, delay, param)) Dbg.A(false);
    }

    public void CallBack(float delay, DelayParam param, Action<DelayParam> callbackfun) => Begin(callbackfun, delay, param);

    public void Cancel(Action<DelayParam> callbackfun) => CancelFirst(callbackfun);
    public void ClearAll() => CancelAll();

    bool Begin(Action<DelayParam> callback, float delay, DelayParam param)
    {
        DevDebug.Assert(delay >= 0, "delay is invalid");
        CancelFirst(callback);
        return Schedule(callback, delay, param);
    }
}

/// <summary>Counts in game time, and lets calls pile up if it is told to.</summary>
public sealed class DelayFunCallScaleResetable() : SlotScheduler<DelayFunCallScaleResetable>(capacity: 100)
{
    protected override double Clock => Time.Now;
    protected override string FullName => nameof(DelayFunCallScale);

    public void CallBack(Action<DelayParam> callbackfun, float delay, DelayParam param, bool isAllowOverap)
    {
        if (!isAllowOverap) CancelFirst(callbackfun);
        Schedule(callbackfun, delay, param);
    }

    public void Reset() => CancelAll();
}

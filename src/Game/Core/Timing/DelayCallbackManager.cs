namespace LanternMarch;

/// <summary>Calls back once after some seconds of the scaled clock.</summary>
public sealed class DelayCallbackManager : Component
{
    const int LastIndex = int.MaxValue - 1;

    static readonly WorldLocal<DelayCallbackManager?> instance = new();

    readonly Dictionary<int, Routine> _dic_coroutine = [];
    internal int _couroutine_index;

    public static DelayCallbackManager? In => instance.Value.Alive() ? instance.Value : null;

    /// <summary>Gives the id to cancel it by; -1 if no manager is there, and then nothing is called.</summary>
    public static int DelayCallback(float delay_time, Action? onCallback) => In?.delayCallback(delay_time, onCallback) ?? -1;

    /// <summary>Ids that aren't pending, -1 among them, are ignored.</summary>
    public static void CancelDelayCallback(int coroutine_index) => In?.cancelDelayCallback(coroutine_index);

    protected override void Awake() => instance.Value = this;

    int delayCallback(float delay_time, Action? onCallback)
    {
        var index = _couroutine_index = _couroutine_index == LastIndex ? 0 : _couroutine_index + 1;
        _dic_coroutine[index] = StartRoutine(Delay(index, delay_time, onCallback));
        return index;
    }

    void cancelDelayCallback(int index)
    {
        if (_dic_coroutine.Remove(index, out var routine)) routine.Stop();
    }

    IEnumerator<Wait> Delay(int index, float seconds, Action? onCallback)
    {
        yield return Wait.Seconds(seconds);
        try { onCallback?.Invoke(); }
        finally { _dic_coroutine.Remove(index); }
    }
}

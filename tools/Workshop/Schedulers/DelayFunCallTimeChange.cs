namespace LanternMarch.DirizuroCommon;

/// <summary>A delayed call whose time its owner counts: it runs once Process has been given enough seconds.</summary>
public sealed class DelayFunCallTimeChangeNode
{
    Action<DelayParam>? callback;
    DelayParam delay_param;
    float delay_time, time_accum;

    /// <summary>Somebody has taken this call.</summary>
    public bool is_lock { get; private set; }

    /// <summary>The call still waits for its time.</summary>
    public bool is_operation { get; private set; }

    public void Set(float delay_time, DelayParam delay_param, Action<DelayParam> callback)
    {
        (this.delay_time, this.delay_param, this.callback, time_accum) = (delay_time, delay_param, callback, 0);
        is_lock = is_operation = true;
    }

    public void Process(float delta_time_chageable)
    {
        if (!is_operation || (time_accum += delta_time_chageable) < delay_time) return;
        // Off before the call, which may set it anew.
        is_operation = false;
        callback!(delay_param);
    }

    public void Stop() => is_operation = false;
    public void ReleaseLock() => is_lock = false;
}

/// <summary>Hands out such calls. There are a hundred.</summary>
public sealed class DelayFunCallTimeChange : Component
{
    static readonly WorldLocal<DelayFunCallTimeChange?> instance = new();

    readonly DelayFunCallTimeChangeNode[] delayedDelegateList = [.. Enumerable.Range(0, 100).Select(_ => new DelayFunCallTimeChangeNode())];

    public static DelayFunCallTimeChange? Inst => instance.Value;

    protected override void Awake() => instance.Value = this;

    protected override void OnDestroy()
    {
        if (Inst == this) instance.Value = null;
    }

    /// <summary>Null if all are taken.</summary>
    public DelayFunCallTimeChangeNode? CallBack(float delay_time, DelayParam param, Action<DelayParam> callback)
    {
        DevDebug.Assert(delay_time >= 0, "delay is invalid");
        var node = Array.Find(delayedDelegateList, node => !node.is_lock);
        if (node == null) Journal.Error("DelayFunCallScale is Full");
        node?.Set(delay_time, param, callback);
        return node;
    }

    /// <summary>Frees all calls, but stops none of those that wait.</summary>
    public void ReleaseLockAll()
    {
        foreach (var node in delayedDelegateList) node.ReleaseLock();
    }
}

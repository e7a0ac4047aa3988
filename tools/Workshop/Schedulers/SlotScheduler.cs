namespace LanternMarch.DirizuroCommon;

/// <summary>
/// Calls back after a while. It has so many slots, and what finds none free is dropped. Calls that fall due together run from the last
/// slot to the first.
/// </summary>
public abstract class SlotScheduler<T>(int capacity) : Component where T : SlotScheduler<T>
{
    static readonly WorldLocal<T?> instance = new();

    protected sealed class Slot
    {
        public Action<DelayParam>? Callback { get; set; }
        public DelayParam Param { get; set; }
        public double Due { get; set; }
        public bool IsPending { get; set; }
    }

    /// <summary>The scheduler of the running game; null if there is none.</summary>
    public static T? Inst => instance.Value;

    protected Slot[] Slots { get; } = [.. Enumerable.Range(0, capacity).Select(_ => new Slot())];

    /// <summary>The time that delays are counted by, in seconds.</summary>
    protected abstract double Clock { get; }

    protected override void Awake() => instance.Value = (T)this;

    protected override void OnDestroy()
    {
        if (Inst == this) instance.Value = null;
    }

    protected override void Update()
    {
        for (var i = Slots.Length - 1; i >= 0; i--)
        {
            var slot = Slots[i];
            if (!slot.IsPending || Clock < slot.Due) continue;
            // Free before the call, which may take the same slot again.
            slot.IsPending = false;
            slot.Callback!(slot.Param);
        }
    }

    /// <summary>False if no slot was free.</summary>
    protected bool Schedule(Action<DelayParam> callback, float delay, DelayParam param)
    {
        if (Array.Find(Slots, slot => !slot.IsPending) is not { } free)
        {
            Journal.Error($"{FullName} is Full");
            return false;
        }
        (free.Callback, free.Param, free.Due, free.IsPending) = (callback, param, Clock + delay, true);
        return true;
    }

    protected virtual string FullName => typeof(T).Name;

    /// <summary>Only the first of several.</summary>
    protected void CancelFirst(Action<DelayParam> callback)
    {
        if (Array.Find(Slots, slot => slot.IsPending && slot.Callback == callback) is { } pending) pending.IsPending = false;
    }

    protected void CancelAll()
    {
        foreach (var slot in Slots) slot.IsPending = false;
    }
}

namespace LanternMarch.Engine;

/// <summary>
/// What one figure is doing: its animation, the queue behind it, and what its slots hold. This half is enough for a battle
/// without a picture; <see cref="SkeletonPose"/> draws it.
/// </summary>
public sealed partial class SkeletonState
{
    struct Entry
    {
        public int Id;
        public AnimationData? Animation;
        public bool Loops;
        public float Delay;
        public Action<string>? OnEvent;
        public Action? OnComplete;
    }

    readonly List<Entry> queue = new(4);
    Entry current;
    int lastId, nextEvent, run;
    bool completed;

    public SkeletonState(SkeletonData data)
    {
        Data = data;
        held = new Held[data.Slots.Count];
        ResetSlots();
    }

    public SkeletonData Data { get; }
    public float TimeScale { get; set; } = 1;

    public AnimationData? Animation => current.Animation;

    /// <summary>Called when time has gone on, before the events on the way.</summary>
    internal Action? Moved { get; init; }

    /// <summary>Seconds since the animation, or its present loop, began.</summary>
    public float Time { get; private set; }

    /// <summary>Plays the animation at once, in place of what plays and waits.</summary>
    public SkeletonTrack Set(string animation, bool loops = false)
    {
        queue.Clear();
        return new(this, Begin(New(animation, loops, 0), 0));
    }

    /// <summary>Plays the animation when the one before it ends (a loop ends with its present round) and the delay has passed.</summary>
    public SkeletonTrack Add(string animation, bool loops = false, float delay = 0)
    {
        var entry = New(animation, loops, delay);
        if (current.Animation == null) return new(this, Begin(entry, 0));
        queue.Add(entry);
        return new(this, entry.Id);
    }

    /// <summary>Stops everything; the figure stands as drawn.</summary>
    public void Clear()
    {
        queue.Clear();
        current = default;
        Time = 0;
        DropStep();
    }

    /// <summary>Raises nothing more of the step that is under way.</summary>
    internal void DropStep() => run++;

    Entry New(string animation, bool loops, float delay) =>
        new() { Id = ++lastId, Animation = Data.Animation(animation), Loops = loops, Delay = delay };

    int Begin(Entry entry, float time)
    {
        current = entry;
        Rewind(time);
        DropStep();
        return entry.Id;
    }

    void Rewind(float time) => (Time, nextEvent, completed) = (time, 0, false);

    internal bool Holds(int id) => current.Id == id || Waiting(id) >= 0;

    internal void Listen(int id, Action<string>? onEvent, Action? onComplete)
    {
        if (current.Id == id) (current.OnEvent, current.OnComplete) = (onEvent, onComplete);
        else if (Waiting(id) is >= 0 and var i) queue[i] = queue[i] with { OnEvent = onEvent, OnComplete = onComplete };
    }

    int Waiting(int id)
    {
        for (var i = 0; i < queue.Count; i++)
            if (queue[i].Id == id) return i;
        return -1;
    }

    /// <summary>
    /// Moves time on and raises every event on the way, then the end of the round. When a handler sets another animation,
    /// the rest of the step is dropped: the new one begins with the next.
    /// </summary>
    public void Advance(float seconds)
    {
        if (current.Animation == null || seconds * TimeScale <= 0) return;
        Time += seconds * TimeScale;
        Moved?.Invoke();
        while (RaiseEvents() && Time >= current.Animation!.Length && Complete() && GoOn()) { }
    }

    /// <summary>False when a handler has put something else in the animation's place, or the figure out of use.</summary>
    bool RaiseEvents()
    {
        var (started, events) = (run, current.Animation!.Events);
        while (nextEvent < events.Length && events[nextEvent].Time <= Time)
        {
            var passed = events[nextEvent++];
            current.OnEvent?.Invoke(passed.Name);
            if (run != started) return false;
        }
        return true;
    }

    bool Complete()
    {
        if (completed) return true;
        var started = run;
        completed = true;
        current.OnComplete?.Invoke();
        return run == started;
    }

    /// <summary>Begins the next round or the next in the queue; false when the last pose is held.</summary>
    bool GoOn()
    {
        var over = Time - current.Animation!.Length;
        if (queue.Count == 0)
        {
            if (current.Loops) Rewind(over);
            // So that an animation added later begins at its start, and not ahead by the time that the last pose was held.
            else Time = current.Animation.Length;
            return current.Loops;
        }
        var next = queue[0];
        if (over < next.Delay) return false;
        queue.RemoveAt(0);
        Begin(next, over - next.Delay);
        return true;
    }
}

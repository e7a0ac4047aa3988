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

    readonly List<Entry> _queue = new(4);
    Entry _current;
    int _lastId, _nextEvent;
    bool _completed;

    public SkeletonState(SkeletonData data)
    {
        Data = data;
        _held = new Held[data.Slots.Count];
        Undress();
    }

    public SkeletonData Data { get; }
    public float TimeScale { get; set; } = 1;

    public AnimationData? Animation => _current.Animation;

    /// <summary>Time has gone on; the events on the way come next.</summary>
    internal event Action? Moved;

    /// <summary>Seconds since the animation, or its present loop, began.</summary>
    public float Time { get; private set; }

    /// <summary>Plays the animation at once, in place of what plays and waits.</summary>
    public SkeletonTrack Set(string animation, bool loops = false)
    {
        _queue.Clear();
        return new(this, Begin(New(animation, loops, 0), 0));
    }

    /// <summary>Plays the animation when the one before it ends (a loop ends with its present round) and the delay has passed.</summary>
    public SkeletonTrack Add(string animation, bool loops = false, float delay = 0)
    {
        var entry = New(animation, loops, delay);
        if (_current.Animation == null) return new(this, Begin(entry, 0));
        _queue.Add(entry);
        return new(this, entry.Id);
    }

    /// <summary>Stops everything; the figure stands as drawn.</summary>
    public void Clear()
    {
        _queue.Clear();
        _current = default;
        Time = 0;
    }

    Entry New(string animation, bool loops, float delay) =>
        new() { Id = ++_lastId, Animation = Data.Animation(animation), Loops = loops, Delay = delay };

    int Begin(Entry entry, float time)
    {
        _current = entry;
        Rewind(time);
        return entry.Id;
    }

    void Rewind(float time) => (Time, _nextEvent, _completed) = (time, 0, false);

    internal bool Holds(int id) => _current.Id == id || Waiting(id) >= 0;

    internal void Listen(int id, Action<string>? onEvent, Action? onComplete)
    {
        if (_current.Id == id) (_current.OnEvent, _current.OnComplete) = (onEvent, onComplete);
        else if (Waiting(id) is >= 0 and var i) _queue[i] = _queue[i] with { OnEvent = onEvent, OnComplete = onComplete };
    }

    int Waiting(int id)
    {
        for (var i = 0; i < _queue.Count; i++)
            if (_queue[i].Id == id) return i;
        return -1;
    }

    /// <summary>
    /// Moves time on and raises every event on the way, then the end of the round. When a handler sets another animation,
    /// the rest of the step is dropped: the new one begins with the next.
    /// </summary>
    public void Advance(float seconds)
    {
        if (_current.Animation == null || seconds * TimeScale <= 0) return;
        Time += seconds * TimeScale;
        Moved?.Invoke();
        while (RaiseEvents() && Time >= _current.Animation!.Length && Complete() && GoOn()) { }
    }

    /// <summary>False when a handler has put something else in the animation's place.</summary>
    bool RaiseEvents()
    {
        var (id, events) = (_current.Id, _current.Animation!.Events);
        while (_nextEvent < events.Length && events[_nextEvent].Time <= Time)
        {
            var passed = events[_nextEvent++];
            _current.OnEvent?.Invoke(passed.Name);
            if (_current.Id != id) return false;
        }
        return true;
    }

    bool Complete()
    {
        if (_completed) return true;
        var id = _current.Id;
        _completed = true;
        _current.OnComplete?.Invoke();
        return _current.Id == id;
    }

    /// <summary>Begins the next round or the next in the queue; false when the last pose is held.</summary>
    bool GoOn()
    {
        var over = Time - _current.Animation!.Length;
        if (_queue.Count == 0)
        {
            if (_current.Loops) Rewind(over);
            return _current.Loops;
        }
        var next = _queue[0];
        if (over < next.Delay) return false;
        _queue.RemoveAt(0);
        Begin(next, over - next.Delay);
        return true;
    }
}

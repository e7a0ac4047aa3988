namespace LanternMarch.Engine;

/// <summary>
/// Plays a widget's named animations, one at a time. The first one added plays by itself whenever the object appears.
/// Disabled it holds its pose.
/// </summary>
public sealed class Timeline : Component
{
    static readonly WorldLocal<PhaseCalls<Timeline>> inUse = new(() => new(Phase.Timelines, static t => t.Advance()));

    readonly List<TimelineState> states = [];
    int changedIn;
    double changeLeft;

    public float Speed { get; set; } = 1;
    public TimelineState? Current { get; private set; }

    /// <summary>The state that takes over while a change from one to the other is under way.</summary>
    public TimelineState? Next { get; private set; }

    public IReadOnlyList<TimelineState> States => states;

    /// <summary>Counts up with every play and jump.</summary>
    internal int Run { get; private set; }

    /// <summary>Adds an animation: what its widget looks like at each share of its length, from 0 to 1.</summary>
    public TimelineState Add(string name, float seconds, Action<float> pose, bool loops = false)
    {
        var state = new TimelineState(name, seconds, loops, pose);
        states.Add(state);
        if (IsActive && Current == null) Play(name);
        return state;
    }

    /// <summary>Plays a state from a share of its length: 0 is the start, 1 jumps to the end.</summary>
    public void Play(string name, float from = 0)
    {
        if (Find(name) is not { } state) return;
        Begin(state, from);
        (Current, Next) = (state, null);
    }

    /// <summary>Plays a state at a speed; 0 holds the pose.</summary>
    public void Play(string name, float from, float speed)
    {
        Speed = speed;
        Play(name, from);
    }

    /// <summary>Begins a state that takes over after some seconds; until then it shows over the current one, unmixed.</summary>
    public void ChangeTo(string name, float seconds)
    {
        if (Find(name) is not { } state) return;
        Begin(state, 0);
        (Next, changeLeft) = (state, seconds);
    }

    public bool IsIn(string name) => Current?.Name == name;

    /// <summary>Whether the current state played to its end, and no change is under way.</summary>
    public bool HasFinished => Next == null && Current is { Time: >= 1 };

    protected internal override void OnEnable()
    {
        inUse.Value.Add(this);
        if (Current == null && states.Count > 0) Play(states[0].Name);
    }

    protected internal override void OnDisable()
    {
        inUse.Value.Remove(this);
        if (Object.IsActive) return;
        Run++;
        (Current, Next) = (null, null);
    }

    void Advance()
    {
        if (changedIn == Object.World.Clock.Frame || Speed == 0) return;
        var (run, seconds) = (Run, (double)Object.Delta * Speed);
        Advance(Current, seconds);
        if (run != Run || Next == null) return;
        Advance(Next, seconds);
        if (run != Run || (changeLeft -= seconds) > 0) return;
        (Current, Next) = (Next, null);
    }

    void Advance(TimelineState? state, double seconds)
    {
        if (state is { Loops: true } or { Time: < 1 }) state.PlayTo(state.Time + seconds / Math.Max(state.Length, 0.0001), this);
    }

    void Begin(TimelineState state, float from)
    {
        Run++;
        changedIn = Object.World.Clock.Frame;
        state.JumpTo(from);
    }

    TimelineState? Find(string name)
    {
        var found = states.Find(s => s.Name == name);
        if (found == null) Journal.Warn($"'{Object.Name}' has no animation '{name}'.", Object);
        return found;
    }
}

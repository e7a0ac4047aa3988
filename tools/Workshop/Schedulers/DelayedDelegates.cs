using System.Collections.Immutable;
using System.Numerics;

namespace LanternMarch.DirizuroCommon;

public delegate void DelayedDelegate();
public delegate void DelayedDelegateParameters(DelegateParameters param);
public delegate void DelayedDelegateInt(int param);
public delegate void DelayedDelegateFloat(float param);
public delegate void DelayedDelegateString(string param);
public delegate void DelayedDelegateVector3(Vector3 param);
public delegate void DelayedDelegateVector2(Vector3 param);
public delegate void DelayedDelegateGameObject(SceneObject param);
public delegate void DelayedDelegateCollider(ContactShape param);

public sealed record DelegateParameters(object? param);

/// <summary>
/// Calls back after some game time, real time or frames. The component that runs the calls is made with the first one. Calls of one kind
/// that fall due together run from the last to the first.
/// </summary>
public static class DelayedDelegates
{
    enum Until { GameTime, RealTime, Frames }

    sealed class Entry(Delegate method, Action run, Until until, double due)
    {
        public Delegate Method => method;
        public Action Run => run;
        public bool IsDue => isForced || due <= until switch { Until.GameTime => Time.Now, Until.RealTime => Time.RealNow, _ => Time.Frame };
        bool isForced;

        public void Force() => isForced = true;
    }

    sealed class DelayedDelegateRun : Component
    {
        protected override void Update() => RunDelegates();
    }

    /// <summary>The kinds of calls, in the order in which they run.</summary>
    static readonly ImmutableArray<Type> kinds =
    [
        typeof(DelayedDelegate), typeof(DelayedDelegateParameters), typeof(DelayedDelegateInt), typeof(DelayedDelegateFloat),
        typeof(DelayedDelegateString), typeof(DelayedDelegateVector3), typeof(DelayedDelegateVector2), typeof(DelayedDelegateGameObject),
        typeof(DelayedDelegateCollider),
    ];

    static readonly WorldLocal<List<Entry>> waiting = new(() => []);
    static readonly WorldLocal<DelayedDelegateRun?> delegateRunner = new();

    public static int Count => waiting.Value.Count;
    public static bool HasDelegates => waiting.Value.Count > 0;

    public static void Add(DelayedDelegate method, float delay) => Add(method, () => method(), Until.GameTime, Time.Now + delay);

    /// <summary>In real time, whatever the flag says.</summary>
    public static void Add(DelayedDelegate method, float delay, bool realTime) => Add(method, () => method(), Until.RealTime, Time.RealNow + delay);

    public static void Skip(DelayedDelegate method, int skipFrames) => Add(method, () => method(), Until.Frames, Time.Frame + skipFrames);
    public static void Add(DelayedDelegateInt method, int param, float delay) => Add(method, () => method(param), delay);
    public static void Skip(DelayedDelegateInt method, int param, int skipFrames) => Add(method, () => method(param), Until.Frames, Time.Frame + skipFrames);
    public static void Add(DelayedDelegateParameters method, DelegateParameters param, float delay) => Add(method, () => method(param), delay);
    public static void Add(DelayedDelegateString method, string param, float delay) => Add(method, () => method(param), delay);
    public static void Add(DelayedDelegateFloat method, float param, float delay) => Add(method, () => method(param), delay);
    public static void Add(DelayedDelegateVector3 method, Vector3 param, float delay) => Add(method, () => method(param), delay);
    public static void Add(DelayedDelegateVector2 method, Vector2 param, float delay) => Add(method, () => method(new(param, 0)), delay);
    public static void Add(DelayedDelegateGameObject method, SceneObject param, float delay) => Add(method, () => method(param), delay);
    public static void Add(DelayedDelegateCollider method, ContactShape param, float delay) => Add(method, () => method(param), delay);

    public static void RemoveAll() => waiting.Value.Clear();
    public static void RemoveAll(Delegate method) => waiting.Value.RemoveAll(entry => entry.Method.Equals(method));

    /// <summary>Runs all that wait, at once.</summary>
    public static void RunAll()
    {
        foreach (var entry in waiting.Value) entry.Force();
        RunDelegates();
    }

    /// <summary>Runs every call of that method at once, and whatever else is due.</summary>
    public static void RunAll(Delegate method)
    {
        foreach (var entry in waiting.Value)
            if (entry.Method.Equals(method)) entry.Force();
        RunDelegates();
    }

    /// <summary>Called each frame.</summary>
    public static void RunDelegates()
    {
        foreach (var kind in kinds)
            foreach (var entry in waiting.Value.Where(entry => entry.Method.GetType() == kind).Reverse().ToArray())
                // Removed before it runs: a call may run the others, or remove them.
                if (entry.IsDue && waiting.Value.Remove(entry)) entry.Run();
    }

    /// <summary>A scene that ends takes the runner along; the next call brings a new one.</summary>
    public static void PreAdd()
    {
        if (!delegateRunner.Value.Alive()) delegateRunner.Value = new SceneObject(nameof(DelayedDelegates)).Add<DelayedDelegateRun>();
    }

    static void Add(Delegate method, Action run, float delay) => Add(method, run, Until.GameTime, Time.Now + delay);

    static void Add(Delegate method, Action run, Until until, double due)
    {
        PreAdd();
        waiting.Value.Add(new(method, run, until, due));
    }
}

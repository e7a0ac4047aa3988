namespace LanternMarch;

/// <summary>
/// A manager that is a component: the one in the scene, which ends with it, or else one made on first use and kept
/// across scenes. Copies may live.
/// </summary>
public abstract class SingletonMonoN<T> : Component where T : SingletonMonoN<T>, new()
{
    static readonly WorldLocal<(T? Instance, bool IsQuitting)> state = new();

    /// <summary>Null only while the game quits and the manager is gone: what runs that late asks <see cref="HasInstance"/>.</summary>
    public static T In => Instance is { IsDestroyed: false } instance ? instance : FindOrMake()!;

    public static bool HasInstance => Instance.Alive();

    private protected static T? Instance { get => state.Value.Instance; set => state.Value.Instance = value; }

    static T? FindOrMake()
    {
        if (state.Value.IsQuitting) return null;
        return Instance = World.Current.Scenes.Find<T>() ?? ManagerObject.Make<T>(ManagerObject.FullNameOf<T>());
    }

    protected override void Awake() => OnAwake();

    protected virtual void OnAwake() { }

    /// <summary>Overrides call this first.</summary>
    protected override void OnQuit() => state.Value.IsQuitting = true;
}

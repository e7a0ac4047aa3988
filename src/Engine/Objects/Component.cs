using System.Diagnostics.CodeAnalysis;

namespace LanternMarch.Engine;

/// <summary>
/// What an object can do. The world calls: Awake once, when the object is first active; OnEnable and OnDisable whenever
/// the component comes into use or goes out of it; Start before its first frame; OnDestroy at the end of the frame in
/// which it was destroyed; OnBackground when the window is minimised and when it is back; OnQuit before the game ends.
/// </summary>
public abstract class Component
{
    bool enabled = true;
    internal CallState Calls = new();

    /// <summary>The object that carries this component.</summary>
    public SceneObject Object { get; internal set; } = null!;

    /// <summary>Its own switch, apart from the object's.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value) return;
            enabled = value;
            if (Object is { IsActive: true } && Calls.Awoken) Object.World.Callbacks.Refresh(this);
        }
    }

    /// <summary>In use: alive, enabled, and its object is active.</summary>
    public bool IsActive => Calls.Enabled;

    public bool IsDestroyed { get; internal set; }

    /// <summary>Called as it is added, before its set-up: makes what belongs to it below its object, such as a screen's layout.</summary>
    protected internal virtual void Build() { }
    protected internal virtual void Awake() { }
    protected internal virtual void OnEnable() { }
    protected internal virtual void Start() { }
    protected internal virtual void Update() { }
    protected internal virtual void LateUpdate() { }
    protected internal virtual void OnDisable() { }
    protected internal virtual void OnDestroy() { }
    protected internal virtual void OnBackground(bool isHidden) { }
    protected internal virtual void OnQuit() { }

    /// <summary>Runs steps over the coming frames; the first stretch runs inside this call. They end with the object.</summary>
    public Routine StartRoutine(IEnumerator<Wait> steps) => Object.World.Routines.Start(this, steps);

    /// <summary>Takes this component alone off its object.</summary>
    public void Destroy() => Object.Remove(this);
}

public static class Life
{
    /// <summary>There, and not destroyed: the one question to ask of an object that somebody else may have ended.</summary>
    public static bool Alive([NotNullWhen(true)] this SceneObject? thing) => thing is { IsDestroyed: false };

    /// <inheritdoc cref="Alive(SceneObject?)"/>
    public static bool Alive([NotNullWhen(true)] this Component? thing) => thing is { IsDestroyed: false };
}

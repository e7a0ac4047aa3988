namespace LanternMarch.Engine;

/// <summary>
/// One playing or waiting animation of a figure, as the caller keeps hold of it. Once it has made way for another,
/// every call on it does nothing.
/// </summary>
public readonly struct SkeletonTrack
{
    readonly SkeletonState? state;
    readonly int id;

    internal SkeletonTrack(SkeletonState state, int id) => (this.state, this.id) = (state, id);

    /// <summary>Plays, waits in the queue, or holds its last pose.</summary>
    public bool IsAlive => state != null && state.Holds(id);

    /// <summary>Calls back with the name of each event, and at each end of a loop. Replaces the listeners before.</summary>
    public void Listen(Action<string>? onEvent, Action? onComplete = null) => state?.Listen(id, onEvent, onComplete);

    public void Unhook() => Listen(null);
}

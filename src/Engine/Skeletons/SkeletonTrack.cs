namespace LanternMarch.Engine;

/// <summary>
/// One playing or waiting animation of a figure, as the caller keeps hold of it. Once it has made way for another,
/// every call on it does nothing.
/// </summary>
public readonly struct SkeletonTrack
{
    readonly SkeletonState? _state;
    readonly int _id;

    internal SkeletonTrack(SkeletonState state, int id) => (_state, _id) = (state, id);

    /// <summary>Plays, waits in the queue, or holds its last pose.</summary>
    public bool IsAlive => _state != null && _state.Holds(_id);

    /// <summary>Who hears the events' names, and each end of a loop. Replaces whoever listened before.</summary>
    public void Listen(Action<string>? onEvent, Action? onComplete = null) => _state?.Listen(_id, onEvent, onComplete);

    public void Unhook() => Listen(null);
}

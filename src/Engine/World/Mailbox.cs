using System.Collections.Concurrent;

namespace LanternMarch.Engine;

/// <summary>Results from other threads on their way to the world's thread.</summary>
sealed class Mailbox
{
    readonly ConcurrentQueue<Action> actions = new();

    internal void Post(Action action) => actions.Enqueue(action);

    internal void Deliver()
    {
        for (var left = actions.Count; left > 0 && actions.TryDequeue(out var action); left--) Guard.Run(action);
    }
}

/*
 * Hands out buses by the type of their events, making each at its first request and keeping it in
 * one table until it is removed or cleaned up. The cleaner component knows nothing of the table
 * and just runs the action it was given.
 */
namespace LanternMarch;

/// <summary>One shared bus for each enumeration of events.</summary>
public sealed class MessengerRepo
{
    static readonly WorldLocal<MessengerRepo> _instance = new(() => new MessengerRepo());

    readonly Dictionary<Type, Messenger> messengers = [];

    MessengerRepo() { }

    public static MessengerRepo In => _instance.Value;

    public Messenger<TEventType> Get<TEventType>() where TEventType : struct, Enum
    {
        // The cast holds because this method alone fills the table, under the same type that it
        // gives the bus.
        if (messengers.TryGetValue(typeof(TEventType), out var known)) return (Messenger<TEventType>)known;
        var made = new Messenger<TEventType>();
        messengers[typeof(TEventType)] = made;
        return made;
    }

    /// <summary>
    /// Whoever still holds the removed bus can go on using it, but the next Get makes another, and
    /// the two share no listeners.
    /// </summary>
    public bool RemoveMessenger<TEventType>() where TEventType : struct, Enum => messengers.Remove(typeof(TEventType));

    /// <summary>Removes all interim events, and the buses that then have none to keep.</summary>
    public void CleanupRepository()
    {
        foreach (var (type, messenger) in messengers)
        {
            messenger.RemoveInterimEvents();
            // With both conditions met, RemoveInterimEvents has left no handlers, so none are lost
            // with the bus.
            if (!messenger.SaveAllEvents && !messenger.HasPersistentEvents) messengers.Remove(type);
        }
    }
}

/// <summary>Cleans up when its scene ends.</summary>
public sealed class MessengerRepoCleaner : Component
{
    Action? cleanupRepository;

    public static void CreateMessengerRepoCleaner(Action CleanupRepository) =>
        new SceneObject("MessengerRepoCleaner").Add<MessengerRepoCleaner>(c => c.cleanupRepository = CleanupRepository);

    protected override void OnDestroy() => cleanupRepository?.Invoke();
}

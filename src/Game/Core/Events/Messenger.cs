/*
 * Holds the handlers of each event as one combined delegate, and beside them a set of the events
 * that outlive a clean-up. Add, Remove and Find are the untyped core under the public typed
 * methods and keep an event to one delegate type for as long as it has handlers. The abstract base
 * lets MessengerRepo clean up buses of different enumerations without knowing their event types.
 */
namespace LanternMarch;

/// <summary>What buses of different events have in common.</summary>
public abstract class Messenger
{
    /// <summary>Keeps every event when the interim ones are removed.</summary>
    public abstract bool SaveAllEvents { get; set; }
    public abstract bool HasPersistentEvents { get; }
    public abstract void RemoveInterimEvents();
}

/// <summary>
/// A bus of its own for the events of one enumeration. An event's first listener settles which arguments it carries.
/// </summary>
public sealed partial class Messenger<TEventType> : Messenger, ILoggable where TEventType : struct, Enum
{
    // An event without an entry has no listeners.
    readonly Dictionary<TEventType, Delegate> eventHandlers = [];
    /// <summary>
    /// Marks don't depend on handlers: an event can be marked before anyone listens, and stays
    /// marked when its last handler goes. HasPersistentEvents counts these marks, not listeners.
    /// </summary>
    readonly HashSet<TEventType> persistentEvents = [];

    public override bool SaveAllEvents { get; set; }
    public override bool HasPersistentEvents => persistentEvents.Count > 0;

    public void MarkEventAsPersistent(TEventType eventName) => persistentEvents.Add(eventName);
    public void MarkEventAsInterim(TEventType eventName) => persistentEvents.Remove(eventName);

    public override void RemoveInterimEvents()
    {
        if (SaveAllEvents) return;
        // Dictionary allows removal while its keys are enumerated; adding an entry in this loop
        // would make it throw.
        foreach (var eventName in eventHandlers.Keys)
            if (!persistentEvents.Contains(eventName)) eventHandlers.Remove(eventName);
    }

    public string LogPrefix() => Dbg.Prefix("Messenger", typeof(TEventType).FullName!);

    void Add(TEventType eventName, Delegate handler)
    {
        var listeners = eventHandlers.GetValueOrDefault(eventName);
        // The types must match exactly, so a handler of Action<object> is refused where those held
        // are Action<string>.
        if (listeners != null && listeners.GetType() != handler.GetType())
            throw new ListenerException(
                $"Attempting to add listener with inconsistent signature for event type {eventName}. " +
                $"Current listeners have type {listeners.GetType()} and listener being added has type {handler.GetType()}");
        eventHandlers[eventName] = Delegate.Combine(listeners, handler);
    }

    void Remove(TEventType eventName, Delegate handler, bool throwExceptionIfListenerNull)
    {
        if (!eventHandlers.TryGetValue(eventName, out var listeners))
        {
            // The flag matters only for an event without an entry; a handler of the wrong type
            // throws either way.
            if (!throwExceptionIfListenerNull) return;
            throw new ListenerException($"Attempting to remove listener for event type \"{eventName}\" but current listener is null.");
        }
        if (listeners.GetType() != handler.GetType())
            throw new ListenerException(
                $"Attempting to remove listener with inconsistent signature for event type {eventName}. " +
                $"Current listeners have type {listeners.GetType()} and listener being removed has type {handler.GetType()}");
        // A handler that isn't in the list leaves it as it was, without an error. Once the last
        // one goes, so does the entry, and the next Add may settle another type.
        if (Delegate.Remove(listeners, handler) is { } left) eventHandlers[eventName] = left;
        else eventHandlers.Remove(eventName);
    }

    TAction? Find<TAction>(TEventType eventName) where TAction : Delegate
    {
        if (!eventHandlers.TryGetValue(eventName, out var listeners)) return null;
        // Unlike the check in Add, this cast accepts contravariance: a Broadcast of a string
        // reaches handlers of Action<object>. The exception goes to the caller, since the lookup
        // happens before Listeners.Tell begins to catch.
        return listeners as TAction ?? throw new BroadcastException(
            $"Broadcasting message for event \"{eventName}\" but listeners have a different signature than the broadcaster.");
    }
}

public sealed class ListenerException(string message) : Exception(message);

public sealed class BroadcastException(string message) : Exception(message);

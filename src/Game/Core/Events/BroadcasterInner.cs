/*
 * Keeps one combined delegate for each event name, in a table that Broadcaster and its generic
 * twin share. Enabling combines a handler into the entry, and disabling takes it out and drops an
 * entry that has none left. A send gets its delegate from FindListeners and then asks StillHears
 * before each call, since a handler may change the table while the send runs.
 */
namespace LanternMarch.DirizuroCommon;

/// <summary>The listeners of all named events, and the checks that keep a name to one kind of handler.</summary>
public static class BroadcasterInner
{
    public const TypeOfMessage receiverMode = TypeOfMessage.dontRequireReceiver;

    static readonly WorldLocal<Dictionary<string, Delegate>> tableName = new(() => []);

    internal static void OnListenerEnable(string eventName, Delegate listener)
    {
        var table = tableName.Value;
        var listeners = table.GetValueOrDefault(eventName);
        if (listeners != null && listeners.GetType() != listener.GetType())
            throw new EnabledListenerException(
                $"Attempting to enable listener with inconsistent signature for event name {eventName}. " +
                $"Current listeners have type {listeners.GetType().Name} and listener being added has type {listener.GetType().Name}");
        // Combine makes a new delegate, so a send under way keeps its old list and doesn't tell a
        // handler added meanwhile. A handler enabled twice is called twice and has to be disabled
        // twice.
        table[eventName] = Delegate.Combine(listeners, listener);
    }

    internal static void OnListenerDisable(string eventName, Delegate listener)
    {
        var table = tableName.Value;
        if (!table.TryGetValue(eventName, out var listeners))
            throw new EnabledListenerException(
                $"Attempting to disable listener for type {eventName} but Broadcaster doesn't know about this event name.");
        if (listeners.GetType() != listener.GetType())
            throw new EnabledListenerException(
                $"Attempting to disable listener with for event name {eventName} but current listener is null.");
        // Remove gives null once the last handler is gone. The name is then free for handlers of
        // another type.
        if (Delegate.Remove(listeners, listener) is { } left) table[eventName] = left;
        else table.Remove(eventName);
    }

    internal static TCall? FindListeners<TCall>(string eventName, TypeOfMessage type) where TCall : Delegate
    {
        if (tableName.Value.TryGetValue(eventName, out var listeners)) return listeners as TCall ?? throw new MessageException(
            $"Sending message {eventName} but listeners have a different kind of signature than the broadcaster.");
        if (type == TypeOfMessage.requireReceiver) throw new MessageException($"Sending message {eventName} but no listener found.");
        return null;
    }

    /// <summary>Whether a listener is still there, of those who were when the send began.</summary>
    internal static bool StillHears(Delegate listener, string eventName, Delegate? atFirst)
    {
        // Delegates don't change, so the same reference means the same handlers and spares the
        // search. Otherwise the list is searched: if A, B and C listen and A disables B, the table
        // holds A and C, so B is skipped and C still called.
        var now = tableName.Value.GetValueOrDefault(eventName);
        return ReferenceEquals(now, atFirst) || (now != null && now.GetInvocationList().Contains(listener));
    }

    public sealed class EnabledListenerException(string message) : Exception(message);

    public sealed class MessageException(string message) : Exception(message);
}

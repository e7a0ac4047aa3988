using static LanternMarch.DirizuroCommon.BroadcasterInner;

namespace LanternMarch.DirizuroCommon;

/// <summary>
/// Events by name, for those who must not know each other. Handlers run inside the send, in the order in which they came;
/// one that was disabled meanwhile is left out. Components listen with <see cref="Hearing"/>.
/// </summary>
public static class Broadcaster
{
    public static void EnableListener(string eventName, Call handlingMethod) => OnListenerEnable(eventName, handlingMethod);
    public static void DisableListener(string eventName, Call handlingMethod) => OnListenerDisable(eventName, handlingMethod);

    public static void SendEvent(string eventName, TypeOfMessage messageType = receiverMode)
    {
        var listeners = FindListeners<Call>(eventName, messageType);
        Listeners.Tell(listeners, (eventName, listeners), static (listener, sent) =>
        {
            if (StillHears(listener, sent.eventName, sent.listeners)) listener();
        });
    }
}

/// <summary>Events with an argument. They share their names with those without: a name has handlers of one kind.</summary>
public static class Broadcaster<T>
{
    public static void EnableListener(string eventName, Call<T> handlingMethod) => OnListenerEnable(eventName, handlingMethod);
    public static void DisableListener(string eventName, Call<T> handlingMethod) => OnListenerDisable(eventName, handlingMethod);

    public static void SendEvent(string eventName, T va, TypeOfMessage messageType = receiverMode)
    {
        var listeners = FindListeners<Call<T>>(eventName, messageType);
        Listeners.Tell(listeners, (eventName, listeners, va), static (listener, sent) =>
        {
            if (StillHears(listener, sent.eventName, sent.listeners)) listener(sent.va);
        });
    }
}

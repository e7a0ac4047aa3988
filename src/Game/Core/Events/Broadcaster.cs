using static LanternMarch.DirizuroCommon.BroadcasterInner;

namespace LanternMarch.DirizuroCommon;

/// <summary>
/// Events by name, for those who must not know each other. Handlers run inside the send, in the order in which they came.
/// Whoever enables a listener disables it before it goes.
/// </summary>
public static class Broadcaster
{
    public static void EnableListener(string eventName, Call handlingMethod) => Enable(eventName, handlingMethod);
    public static void DisableListener(string eventName, Call handlingMethod) => Disable(eventName, handlingMethod);

    public static void SendEvent(string eventName, TypeOfMessage messageType = receiverMode)
    {
        if (FindListeners<Call>(eventName, messageType) is { } listeners) listeners();
    }
}

/// <summary>Events with an argument. They share their names with those without: a name has handlers of one kind.</summary>
public static class Broadcaster<T>
{
    public static void EnableListener(string eventName, Call<T> handlingMethod) => Enable(eventName, handlingMethod);
    public static void DisableListener(string eventName, Call<T> handlingMethod) => Disable(eventName, handlingMethod);

    public static void SendEvent(string eventName, T va, TypeOfMessage messageType = receiverMode)
    {
        if (FindListeners<Call<T>>(eventName, messageType) is { } listeners) listeners(va);
    }
}

namespace LanternMarch.DirizuroCommon;

/// <summary>The usual way for a component to listen to an event: it is unsubscribed by itself.</summary>
public static class Hearing
{
    /// <summary>Listens until the component is disabled or destroyed: to be called in its OnEnable.</summary>
    public static void Hear(this Component who, string eventName, Call handler) => _ = new Subscription(who, eventName, handler);

    /// <inheritdoc cref="Hear(Component, string, Call)"/>
    public static void Hear<T>(this Component who, string eventName, Call<T> handler) => _ = new Subscription(who, eventName, handler);

    sealed class Subscription : Owned
    {
        readonly string eventName;
        readonly Delegate handler;

        internal Subscription(Component who, string eventName, Delegate handler)
        {
            (this.eventName, this.handler, StartedBy) = (eventName, handler, who);
            BroadcasterInner.OnListenerEnable(eventName, handler);
            BelongTo(who.Object);
        }

        protected override bool EndsOutOfUse => true;

        protected override void End()
        {
            Release();
            BroadcasterInner.OnListenerDisable(eventName, handler);
        }
    }
}

namespace LanternMarch;

static class Listeners
{
    /// <summary>
    /// Tells one after the other. One that fails is logged, and the others and the sender go on; one whose component is
    /// destroyed by then is left out.
    /// </summary>
    internal static void Tell<TCall, TNews>(TCall? listeners, TNews news, Action<TCall, TNews> tell) where TCall : Delegate
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            var component = listener.Target as Component;
            if (component is { IsDestroyed: true }) continue;
            try { tell(listener, news); }
            catch (Exception e) { Journal.Failed(e, component?.Object); }
        }
    }
}

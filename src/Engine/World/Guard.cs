namespace LanternMarch.Engine;

/// <summary>Calls the game's code so that a failure is logged with its culprit and harms nothing else.</summary>
static class Guard
{
    /// <summary>Without a culprit, the one whose method it is.</summary>
    internal static void Run(Action action, SceneObject? culprit = null)
    {
        foreach (var call in Delegate.EnumerateInvocationList(action))
            try { call(); }
            catch (Exception e) { Journal.Failed(e, culprit ?? (call.Target as Component)?.Object); }
    }

    internal static void Call<T>(T component, Action<T> call) where T : Component
    {
        try { call(component); }
        catch (Exception e) { Journal.Failed(e, component.Object); }
    }
}

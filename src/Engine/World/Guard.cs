namespace LanternMarch.Engine;

/// <summary>Runs a callback so that its failure is logged and harms nothing else.</summary>
static class Guard
{
    internal static void Run(Action action)
    {
        try { action(); }
        catch (Exception e) { Journal.Failed(e, action.Target as SceneObject ?? (action.Target as Component)?.Object); }
    }
}

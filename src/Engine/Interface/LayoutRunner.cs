namespace LanternMarch.Engine;

/// <summary>Lays out what changed: once a frame, and whenever somebody asks for a size.</summary>
sealed class LayoutRunner
{
    readonly List<Rect> tops = [];
    bool isRunning;

    internal LayoutRunner(World world) => world.Each(Phase.Layout, Run);

    internal void Add(Rect top) => tops.Add(top);

    internal void Run()
    {
        if (tops.Count == 0 || isRunning) return;
        isRunning = true;
        try
        {
            for (var i = 0; i < tops.Count; i++) tops[i].ArrangeAsTop();
        }
        finally
        {
            tops.Clear();
            isRunning = false;
        }
    }
}

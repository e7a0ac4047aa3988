namespace LanternMarch.Engine;

/// <summary>Moves a world's figures on once a frame.</summary>
sealed class SkeletonRunner
{
    static readonly WorldLocal<SkeletonRunner> current = new(() => new SkeletonRunner(World.Current));

    readonly List<SkeletonAnimation?> figures = [];
    readonly Clock clock;

    SkeletonRunner(World world)
    {
        clock = world.Clock;
        world.Each(Phase.Skeletons, Step);
    }

    internal static SkeletonRunner Current => current.Value;

    internal void Add(SkeletonAnimation figure) => figures.Add(figure);

    internal void Remove(SkeletonAnimation figure) => figures[figures.IndexOf(figure)] = null;

    void Step()
    {
        for (int i = 0, count = figures.Count; i < count; i++)
            try { figures[i]?.State?.Advance(clock.Delta); }
            catch (Exception e) { Journal.Failed(e, figures[i]?.Object); }
        figures.RemoveAll(static f => f == null);
    }
}

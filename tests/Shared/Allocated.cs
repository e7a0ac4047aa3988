namespace LanternMarch.Testing;

static class Allocated
{
    /// <summary>What this leaves to the collector. The runtime counts a little itself when another thread collects: the quietest of some runs holds.</summary>
    public static long By(Action run)
    {
        var least = long.MaxValue;
        for (var i = 0; i < 5 && least > 0; i++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            run();
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        return least;
    }
}

namespace LanternMarch.Testing;

static class Allocated
{
    /// <summary>
    /// The bytes that a call allocates. The runtime counts a few of its own when another thread collects, so the least of some runs holds.
    /// </summary>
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

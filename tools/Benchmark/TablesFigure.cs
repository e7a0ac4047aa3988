using System.Diagnostics;
using LanternMarch.Tables;

namespace LanternMarch.Benchmark;

static class TablesFigure
{
    /// <summary>
    /// Must run before anything else reads tables: the figure includes compiling the code for it, as at the game's start.
    /// </summary>
    internal static double Measure()
    {
        var watch = Stopwatch.StartNew();
        TableMan.Load(RefKind.Client);
        return watch.Elapsed.TotalMilliseconds;
    }
}

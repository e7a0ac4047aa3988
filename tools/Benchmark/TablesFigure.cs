using System.Diagnostics;
using LanternMarch.Tables;

namespace LanternMarch.Benchmark;

static class TablesFigure
{
    /// <summary>Only good before anything else has read tables: the code for it is compiled on the way, as at the game's start.</summary>
    internal static double Measure()
    {
        var watch = Stopwatch.StartNew();
        TableMan.Load(RefKind.Client);
        return watch.Elapsed.TotalMilliseconds;
    }
}

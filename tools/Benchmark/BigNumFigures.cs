using System.Diagnostics;
using System.Numerics;

namespace LanternMarch.Benchmark;

/// <summary>Adds up the same thousand amounts, as large as those late in the game, as big numbers and as whole numbers.</summary>
static class BigNumFigures
{
    const int Amounts = 1000, Rounds = 500;

    internal static (double Nanoseconds, double AgainstBigInteger) Measure()
    {
        var random = new Random(1);
        var big = Enumerable.Range(0, Amounts).Select(_ => new BigNum(random.NextDouble() * 999 + 1, (uint)random.Next(15, 20))).ToArray();
        var whole = big.Select(b => new BigInteger(b.v * 1e6) * BigInteger.Pow(1000, (int)b.u - 2)).ToArray();
        var ours = Best(() => { var sum = BigNum.zero; foreach (var b in big) sum += b; return sum.u; });
        var theirs = Best(() => { var sum = BigInteger.Zero; foreach (var w in whole) sum += w; return (uint)sum.Sign; });
        return (ours, theirs / ours);
    }

    /// <summary>Nanoseconds an addition, in the best of several tries: the others were disturbed.</summary>
    static double Best(Func<uint> addAll)
    {
        var (best, used) = (double.MaxValue, 0u);
        for (var i = 0; i < 20; i++)
        {
            var watch = Stopwatch.StartNew();
            for (var round = 0; round < Rounds; round++) used += addAll();
            best = Math.Min(best, watch.Elapsed.TotalNanoseconds / Rounds / Amounts);
        }
        GC.KeepAlive(used);
        return best;
    }
}

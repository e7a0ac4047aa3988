namespace LanternMarch.Content;

/// <summary>
/// A value that grows by a part of itself with every level. How much changes at some levels: (1, 0.08), (200, 0.06) is
/// eight percent a level at first and six from level 200 on.
/// </summary>
sealed class Curve(double start, params (int Level, double Growth)[] growth)
{
    /// <summary>The values of the levels from 1 on.</summary>
    public IEnumerable<BigNum> Take(int levels)
    {
        var value = start;
        for (var level = 1; level <= levels; level++)
        {
            yield return Neat(value);
            value *= 1 + growth.Last(step => step.Level <= level).Growth;
        }
    }

    /// <summary>What a player reads: whole numbers below a thousand, three places of the unit above.</summary>
    static BigNum Neat(double value)
    {
        var exact = new BigNum(value);
        return exact.u == 0 ? Math.Round(exact.v) : new BigNum(Math.Round(exact.v, 3), exact.u);
    }
}

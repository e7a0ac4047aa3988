namespace LanternMarch;

public static class BigNumEx
{
    public static bool Approximately(this BigNum m1, BigNum m2) => m1.Equals(m2);

    /// <summary>"7,200": without a unit, for amounts that stay small.</summary>
    public static string InFull(this BigNum amount) =>
        amount < int.MaxValue ? StringTools.ToStringComma((int)(double)amount) : amount.ToString("0.0");

    /// <summary>(1 + incRatio) to the power of lv, in steps of fewer than divideTerm levels, as the whole would overflow a double.</summary>
    public static BigNum GetNumWithDivide(int lv, float incRatio, int divideTerm)
    {
        var chunks = lv / divideTerm + 1;
        var levels = lv / chunks;
        var rest = lv - chunks * levels;
        double growth = incRatio + 1;

        BigNum result = 1;
        BigNum chunk = Math.Pow(growth, levels);
        for (var i = 0; i < chunks; i++)
            result *= chunk;
        return rest == 0 ? result : result * Math.Pow(growth, rest);
    }
}

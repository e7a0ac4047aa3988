namespace LanternMarch;

/// <summary>What the big numbers share: a unit is a factor of 1000, written in letters (a, b … z, aa, ab …).</summary>
internal static class BigUnit
{
    internal const char CHAR_START = 'a', CHAR_END = 'z';
    internal const int CHAR_COUNT = CHAR_END - CHAR_START + 1, UNIT_SCALE = 1000;
    internal const int MaxLetters = 7;

    /// <summary>How numbers without a unit show. The last part keeps -0.004 from showing as -0.</summary>
    internal const string PlainFormat = "0.##;-0.##;0";

    /// <summary>Brings the mantissa to 1 … 999.9 as far as the unit allows. What is no number becomes zero and is reported.</summary>
    internal static void Normalise(ref double mantissa, ref uint unit)
    {
        if (!double.IsFinite(mantissa))
        {
            ReportBadNumber();
            mantissa = 0;
        }

        if (mantissa == 0)
            (mantissa, unit) = (0, 0); // the mantissa too: it may be the negative zero

        for (; Math.Abs(mantissa) < 1 && unit > 0; unit--)
            mantissa *= UNIT_SCALE;
        for (; Math.Abs(mantissa) >= UNIT_SCALE; unit++)
            mantissa /= UNIT_SCALE;
    }

    /// <summary>The factor that so many units stand for.</summary>
    internal static double Scale(uint units)
    {
        ReadOnlySpan<double> first = [1, 1e3, 1e6, 1e9, 1e12, 1e15];
        return units < first.Length ? first[(int)units] : Math.Pow(UNIT_SCALE, units);
    }

    internal static ReadOnlySpan<char> Letters(uint unit, Span<char> room)
    {
        var start = room.Length;
        for (; unit > 0; unit = (unit - 1) / CHAR_COUNT)
            room[--start] = (char)(CHAR_START + (unit - 1) % CHAR_COUNT);
        return room[start..];
    }

    internal static uint Parse(ReadOnlySpan<char> letters)
    {
        uint unit = 0;
        foreach (var letter in letters)
        {
            if (letter is < CHAR_START or > CHAR_END)
                return 0;
            unit = unit * CHAR_COUNT + (uint)(letter - CHAR_START + 1);
        }
        return unit;
    }

    private static void ReportBadNumber() => Journal.Error("A big number was infinite or no number at all; it counts as zero.");
}

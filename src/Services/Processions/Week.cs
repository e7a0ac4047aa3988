namespace LanternMarch.Services;

/// <summary>A season of the rankings. Weeks turn on Sunday at midnight in Korea, as the market's do; times are in milliseconds since 1970.</summary>
readonly record struct Week(int Number)
{
    internal const long Length = 7 * TimeTools.ONE_DAY_MIL;

    /// <summary>The first such Sunday, 4 January 1970.</summary>
    const long Epoch = 3 * TimeTools.ONE_DAY_MIL + TimeTools.UTC_MIDNIGHT_KR * TimeTools.ONE_HOUR_MIL;

    internal long Start => Epoch + Number * Length;
    internal long End => Start + Length;

    internal static Week At(long now) => new((int)((now - Epoch) / Length));
}

/*
 * Converts between seconds and milliseconds and measures spans between moments that the caller
 * supplies; no clock is read here.
 */
namespace LanternMarch;

public static partial class TimeTools
{
    public const long ONE_SEC_MIL = 1000;
    public const long ONE_MIN_MIL = 60 * ONE_SEC_MIL;
    public const long ONE_HOUR_MIL = 60 * ONE_MIN_MIL;
    public const long ONE_DAY_MIL = 24 * ONE_HOUR_MIL;

    /// <summary>
    /// The cast cuts toward zero: 1.9996 gives 1999.
    /// </summary>
    public static long SecToMillis(double sec) => (long)(sec * ONE_SEC_MIL);
    public static double MillisToSec(long milisec) => milisec / (double)ONE_SEC_MIL;

    /// <summary>Whole seconds, held within what an int can show.</summary>
    public static int ToSec(long milliseconds) => (int)Math.Clamp(milliseconds / ONE_SEC_MIL, int.MinValue, int.MaxValue);

    /// <summary>
    /// Negative once the target has passed. Subtraction ignores Kind, so both must share one.
    /// </summary>
    public static TimeSpan GetRemained(DateTime target, DateTime now) => target - now;
    public static long GetRemained(long target, long now) => target - now;
    public static TimeSpan GetElapsed(DateTime start, DateTime now) => now - start;
    public static double GetElapsed(long start, long now) => now - start;

    /// <summary>
    /// Both ends count: with start 1000 and period 500, 1500 is in and 1501 out.
    /// </summary>
    public static bool IsInTime(long now, long start, long period) => start <= now && now <= start + period;
}

namespace LanternMarch;

/// <summary>Date-times to and from "Js" times: milliseconds since 1970 in UTC, as records and messages hold them.</summary>
public static class ConvertJsTime
{
    public static readonly DateTime unixEpoch = DateTime.UnixEpoch;

    /// <summary>1,900 years. A <see cref="DateTime"/> can't go much further back, and would throw for a damaged date.</summary>
    const long Furthest = 1900 * 365 * TimeTools.ONE_DAY_MIL;

    public static DateTime MakeEpoch(DateTimeKind kind) => Convert(0, kind);

    /// <summary>A date-time of no kind counts as UTC.</summary>
    public static long Convert(DateTime from) =>
        Convert((from.Kind == DateTimeKind.Local ? World.Current.Clock.ToUtc(from) : from) - unixEpoch);

    public static long Convert(TimeSpan tspan) => (long)Math.Round(tspan.TotalMilliseconds);

    public static DateTime Convert(long from, DateTimeKind kind)
    {
        var utc = unixEpoch.AddMilliseconds(Math.Clamp(from, -Furthest, Furthest));
        return kind == DateTimeKind.Local ? World.Current.Clock.ToLocal(utc) : utc;
    }

    public static long ToJsTime(DateTime dt) => Convert(dt);
    public static long ToJsTime(TimeSpan timeSpan) => Convert(timeSpan);
    public static DateTime ToDateTime(long jsTime, DateTimeKind kind = DateTimeKind.Utc) => Convert(jsTime, kind);
    public static DateTime ToLocalTime(long jsTime) => Convert(jsTime, DateTimeKind.Local);
    public static TimeSpan ToTimeSpan(long jsTimeSpan) => TimeSpan.FromMilliseconds(jsTimeSpan);
}

namespace LanternMarch;

/// <summary>Days, weeks and the resets that come with them. Results keep the kind, local or UTC, of the date-time given.</summary>
public static partial class TimeTools
{
    /// <summary>The UTC hour at which a day begins in Korea: the shop's, the tickets' and the arena's resets.</summary>
    public const int UTC_MIDNIGHT_KR = 24 - Constant.RULES.KOREA_MIDNIGHT_HOUR;

    public static DateTime GetLastMidnight(DateTime bt) => bt.Date;
    public static DateTime GetNextMidnight(DateTime bt) => bt.Date.AddDays(1);

    /// <summary>The same time of day on another day of that week, which begins on Sunday.</summary>
    public static DateTime GetDayOfWeek(DateTime dt, DayOfWeek dayOfWeek) => dt.AddDays(dayOfWeek - dt.DayOfWeek);

    /// <summary>Always after now: at the very hour, it is tomorrow's.</summary>
    public static DateTime GetNextTime(DateTime now, int hour, int min, int sec)
    {
        var today = now.Date + new TimeSpan(hour, min, sec);
        return today > now ? today : today.AddDays(1);
    }

    public static DateTime GetLastTime(DateTime now, int hour, int min, int sec) => GetNextTime(now, hour, min, sec).AddDays(-1);

    /// <summary>Always after now: at the very hour, it is next week's.</summary>
    public static DateTime GetNextWeek(DateTime now, DayOfWeek dayOfWeek, int hour, int min, int sec)
    {
        var thisWeek = GetDayOfWeek(now.Date, dayOfWeek) + new TimeSpan(hour, min, sec);
        return thisWeek > now ? thisWeek : thisWeek.AddDays(7);
    }

    /// <summary>Whether a daily reset has passed since beforeTs. One that falls on nowTs itself has not.</summary>
    public static bool IsNextUTCTime(long beforeTs, long nowTs, int utcHour) =>
        IsPast(GetNextTime(ConvertJsTime.ToDateTime(beforeTs), utcHour, 0, 0), nowTs);

    public static bool IsNextLocalTime(long beforeTs, long nowTs, int hour) =>
        IsPast(GetNextTime(ConvertJsTime.ToLocalTime(beforeTs), hour, 0, 0), nowTs);

    public static bool IsNextWeekUTC(long beforeTs, long nowTs, DayOfWeek day, int utcHour) =>
        IsPast(GetNextWeek(ConvertJsTime.ToDateTime(beforeTs), day, utcHour, 0, 0), nowTs);

    public static bool IsNextWeekLocal(long beforeTs, long nowTs, DayOfWeek day, int hour) =>
        IsPast(GetNextWeek(ConvertJsTime.ToLocalTime(beforeTs), day, hour, 0, 0), nowTs);

    private static bool IsPast(DateTime reset, long nowTs) => ConvertJsTime.ToJsTime(reset) < nowTs;

    public static int[] ToArray(DateTime dt) => [dt.Year, dt.Month, dt.Day, dt.Hour, dt.Minute, dt.Second];

    public static DateTime CreateDateTime(int[] dtArr, DateTimeKind kind) =>
        new(dtArr[0], dtArr[1], dtArr[2], dtArr[3], dtArr[4], dtArr[5], kind);
}

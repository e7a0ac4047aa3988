namespace LanternMarch;

public static partial class TimeTools
{
    const int Days = 21190, Seconds = 21120;

    /// <summary>
    /// 2d 03:04:05, 03:04:05, 04:05 or 5s: the largest unit that is not zero decides.
    /// A minimumUnit of 4 always shows days, 3 hours, 2 minutes.
    /// </summary>
    public static string MakeTimeText(int day, int hour, int min, int sec, int minimumUnit)
    {
        if (day > 0 || minimumUnit >= 4)
            return $"{day}{StringTools.ToLang(Days)} {hour:D2}:{min:D2}:{sec:D2}";
        if (hour > 0 || minimumUnit >= 3)
            return $"{hour:D2}:{min:D2}:{sec:D2}";
        if (min > 0 || minimumUnit >= 2)
            return $"{min:D2}:{sec:D2}";
        return $"{sec}{StringTools.ToLang(Seconds)}";
    }

    /// <summary>Carries what is too much for a unit: 90 seconds show as 01:30.</summary>
    public static string MakeTimeText(int hour, int min, int sec, int minimumUnit) => ToText(new TimeSpan(hour, min, sec), minimumUnit);

    /// <summary>Hours, minutes and seconds; a day and more stay hours.</summary>
    public static string MakeTimeTextAll(int hour, int min, int sec)
    {
        var time = new TimeSpan(hour, min, sec);
        return $"{(int)time.TotalHours:D2}:{time.Minutes:D2}:{time.Seconds:D2}";
    }

    /// <summary>Seconds and hundredths, both cut. A countdown that ran past its end shows 0.00.</summary>
    public static string MakeTimeText(float sec)
    {
        var left = Math.Max(sec, 0);
        var whole = (int)left;
        return $"{whole}.{(int)((left - whole) * 100):D2}";
    }

    public static string ToText(TimeSpan ts, int minimumUnit) => MakeTimeText(ts.Days, ts.Hours, ts.Minutes, ts.Seconds, minimumUnit);
    public static string ToText(DateTime dt, int minimumUnit) => MakeTimeText(dt.Day, dt.Hour, dt.Minute, dt.Second, minimumUnit);
}

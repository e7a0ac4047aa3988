namespace LanternMarch.Services;

/// <summary>
/// When somebody plays: from his first hour on twice a day at his own times, with days off, until he has had enough. All times are in
/// milliseconds.
/// </summary>
sealed class Habits
{
    const double Hour = TimeTools.ONE_HOUR_MIL;
    const int Week = 7;

    readonly long first, last;
    readonly double evening, length;

    /// <summary>For each day of his week, how many days before it he played.</summary>
    readonly int[] playedBefore = new int[Week + 1];

    internal Habits(SeededChance chance, long first)
    {
        this.first = first;
        // Most come for an hour or two, a few leave the window open all day.
        HoursPerDay = 0.4 + 1.1 * -Math.Log(1 - chance.For(1).Share * 0.998);
        length = HoursPerDay * Hour / 2;
        evening = Math.Max(length, chance.For(2).Between(5, 9) * Hour);
        var free = chance.For(3).Below(4);
        for (var day = 0; day < Week; day++)
            playedBefore[day + 1] = playedBefore[day] + (day > 0 && chance.For(10 + day).Below(Week) < free ? 0 : 1);
        last = chance.For(4).Share switch
        {
            < 0.25 => first + chance.For(5).Below(14) * TimeTools.ONE_DAY_MIL + (long)(evening + length),
            < 0.6 => first + chance.For(5).Below(500) * TimeTools.ONE_DAY_MIL + (long)(evening + length),
            _ => long.MaxValue,
        };
    }

    internal double HoursPerDay { get; }

    /// <summary>How many hours he has played by then.</summary>
    internal double HoursAt(long now) => DaysAt(now) * HoursPerDay;

    /// <summary>How many days on which he played, with a part of today.</summary>
    internal double DaysAt(long now)
    {
        var (day, time) = Split(now);
        var today = PlaysOn(day) ? Math.Clamp(time, 0, length) + Math.Clamp(time - evening, 0, length) : 0;
        return day / Week * playedBefore[Week] + playedBefore[day % Week] + today / (length * 2);
    }

    internal bool IsPlayingAt(long now)
    {
        var (day, time) = Split(now);
        return now <= last && PlaysOn(day) && (time <= length || (time >= evening && time <= evening + length));
    }

    /// <summary>The last moment at which he played.</summary>
    internal long LastSeenAt(long now)
    {
        var (day, time) = Split(now);
        if (!PlaysOn(day))
        {
            while (!PlaysOn(day)) day--;
            time = double.MaxValue;
        }
        return first + day * TimeTools.ONE_DAY_MIL + (long)(time < evening ? Math.Min(time, length) : Math.Min(time, evening + length));
    }

    bool PlaysOn(int day) => playedBefore[day % Week + 1] > playedBefore[day % Week];

    (int Day, double Time) Split(long now)
    {
        var since = Math.Max(0, Math.Min(now, last) - first);
        return ((int)(since / TimeTools.ONE_DAY_MIL), since % TimeTools.ONE_DAY_MIL);
    }
}

/*
 * Tests the calendar arithmetic around daily and weekly resets, all in UTC. Cases are given as
 * days and hours from one fixed Sunday, which keeps the expected dates readable. The rule they
 * share is that a moment exactly on a reset belongs to the period it opens for finding times,
 * while the checks for a passed reset want at least a millisecond more.
 */
namespace LanternMarch.Game.Tests.Core;

public class TimeToolsTests
{
    private static readonly DateTime sunday = new(2026, 3, 1, 0, 0, 0, DateTimeKind.Utc);

    [Theory]
    [InlineData(14, 59, 59, 0, 15, -1, 15)]
    [InlineData(15, 0, 0, 1, 15, 0, 15)]
    [InlineData(16, 0, 0, 1, 15, 0, 15)]
    [InlineData(0, 0, 0, 1, 0, 0, 0)]
    public void Finds_the_daily_time_around_now(int hour, int min, int sec, int nextDay, int nextHour, int lastDay, int lastHour)
    {
        var now = sunday.Add(new(hour, min, sec));
        Assert.Equal(sunday.AddDays(nextDay).AddHours(nextHour), TimeTools.GetNextTime(now, nextHour, 0, 0));
        Assert.Equal(sunday.AddDays(lastDay).AddHours(lastHour), TimeTools.GetLastTime(now, lastHour, 0, 0));
    }

    [Theory]
    [InlineData(0, 10, DayOfWeek.Sunday, 0)]
    [InlineData(0, 15, DayOfWeek.Sunday, 7)]
    [InlineData(0, 16, DayOfWeek.Sunday, 7)]
    [InlineData(3, 16, DayOfWeek.Saturday, 6)]
    [InlineData(6, 16, DayOfWeek.Wednesday, 10)]
    public void Finds_the_next_weekly_time(int day, int hour, DayOfWeek wanted, int nextDay)
    {
        var now = sunday.AddDays(day).AddHours(hour);
        var next = TimeTools.GetNextWeek(now, wanted, 15, 0, 0);
        // DateTime equality ignores the kind, so it is compared on its own.
        Assert.Equal((sunday.AddDays(nextDay).AddHours(15), DateTimeKind.Utc), (next, next.Kind));

        var (before, reset) = (ConvertJsTime.ToJsTime(now), ConvertJsTime.ToJsTime(next));
        Assert.False(TimeTools.IsNextWeekUTC(before, reset, wanted, 15));
        Assert.True(TimeTools.IsNextWeekUTC(before, reset + 1, wanted, 15));
    }

    [Fact]
    public void A_daily_reset_has_passed_a_millisecond_after_it()
    {
        var reset = ConvertJsTime.ToJsTime(sunday.AddHours(TimeTools.UTC_MIDNIGHT_KR));
        Assert.False(TimeTools.IsNextUTCTime(reset - 1000, reset, TimeTools.UTC_MIDNIGHT_KR));
        Assert.True(TimeTools.IsNextUTCTime(reset - 1000, reset + 1, TimeTools.UTC_MIDNIGHT_KR));
        // Counted from the reset itself, the next one is a full day later, and being right on it
        // is not yet past it.
        Assert.False(TimeTools.IsNextUTCTime(reset, reset + TimeTools.ONE_DAY_MIL, TimeTools.UTC_MIDNIGHT_KR));
    }

    [Theory]
    [InlineData(-1500, -1)]
    [InlineData(1999, 1)]
    [InlineData(int.MaxValue * 1000L, int.MaxValue)]
    [InlineData(long.MaxValue, int.MaxValue)]
    public void Whole_seconds_stay_within_an_int(long ms, int sec) => Assert.Equal(sec, TimeTools.ToSec(ms));
}

/*
 * Checks the conversion between milliseconds since 1970 and date-times, and the rule for when a
 * new local day begins. A made-up zone set on the world's clock supplies the awkward cases: a day
 * without midnight and an hour that comes twice.
 */
namespace LanternMarch.Game.Tests.Core;

public class ConvertJsTimeTests : TestWorld
{
    private const long Hour = TimeTools.ONE_HOUR_MIL;

    /// <summary>Three hours behind UTC. Summer begins on 10 March by skipping midnight and ends on 3 November, when 01:00 comes twice.</summary>
    private static readonly TimeZoneInfo south = TimeZoneInfo.CreateCustomTimeZone("South", TimeSpan.FromHours(-3), "", "", "",
    [
        TimeZoneInfo.AdjustmentRule.CreateAdjustmentRule(DateTime.MinValue.Date, DateTime.MaxValue.Date, TimeSpan.FromHours(1),
            TimeZoneInfo.TransitionTime.CreateFixedDateRule(new DateTime(1, 1, 1, 0, 0, 0), 3, 10),
            TimeZoneInfo.TransitionTime.CreateFixedDateRule(new DateTime(1, 1, 1, 2, 0, 0), 11, 3)),
    ]);

    [Theory]
    [InlineData(0, "1970-01-01T00:00:00.000")]
    [InlineData(-1, "1969-12-31T23:59:59.999")]
    [InlineData(1_772_625_600_123, "2026-03-04T12:00:00.123")]
    public void Milliseconds_and_utc_date_times_are_inverse(long ms, string text)
    {
        var time = ConvertJsTime.ToDateTime(ms);
        Assert.Equal((text, DateTimeKind.Utc), (time.ToString("yyyy-MM-ddTHH:mm:ss.fff"), time.Kind));
        Assert.Equal(ms, ConvertJsTime.ToJsTime(time));
        // A date-time of unspecified kind is read as UTC.
        Assert.Equal(ms, ConvertJsTime.ToJsTime(DateTime.SpecifyKind(time, DateTimeKind.Unspecified)));
        Assert.Equal(ms, ConvertJsTime.ToJsTime(ConvertJsTime.ToTimeSpan(ms)));
    }

    [Fact]
    public void Local_date_times_convert_back_all_year()
    {
        Assert.Empty(HoursThatChange(TimeZoneInfo.Local));
        // 01:00 stands for two moments on that day, and the way back can only give one of them, so
        // exactly one hour is lost.
        Assert.Equal([new DateTime(2026, 11, 3, 1, 0, 0)], HoursThatChange(south));
    }

    /// <summary>
    /// Takes each of the 8760 hours of 2026 to local time and back, and returns the local times
    /// that don't come back to the same moment.
    /// </summary>
    private List<DateTime> HoursThatChange(TimeZoneInfo zone)
    {
        World.Clock.Zone = zone;
        var newYear = ConvertJsTime.ToJsTime(new DateTime(2026, 1, 1));
        return [.. from hour in Enumerable.Range(0, 365 * 24)
                   let ms = newYear + hour * Hour
                   let local = ConvertJsTime.ToLocalTime(ms)
                   where ConvertJsTime.ToJsTime(local) != ms
                   select local];
    }

    [Theory]
    [InlineData("2026-01-15", 3)]
    [InlineData("2026-03-10", 3)] // has no midnight: it begins at 01:00
    [InlineData("2026-07-15", 2)]
    [InlineData("2026-11-04", 3)]
    public void A_local_day_begins_by_the_zones_rules(string day, int utcHour)
    {
        World.Clock.Zone = south;
        // The hour in UTC at which the local day starts: 3 in winter, 2 in summer. On 10 March the
        // clock jumps at 03:00 UTC from 00:00 to 01:00.
        var begins = ConvertJsTime.ToJsTime(DateTime.Parse(day)) + utcHour * Hour;
        var dayBefore = begins - 12 * Hour;
        Assert.False(TimeTools.IsNextLocalTime(dayBefore, begins, 0));
        // The boundary itself still belongs to the old day; one millisecond later the new one has
        // begun.
        Assert.True(TimeTools.IsNextLocalTime(dayBefore, begins + 1, 0));
        // 22 hours stay within the same day even on 10 March, which has only 23.
        Assert.False(TimeTools.IsNextLocalTime(begins, begins + 22 * Hour, 0));
    }

    [Fact]
    public void The_worlds_own_local_time_converts_too()
    {
        World.Clock.Zone = south;
        Assert.Equal(9, Time.LocalNow.Hour);
        // Both readings name the same moment, so the kind of the date-time must decide how it is
        // converted.
        Assert.Equal(ConvertJsTime.ToJsTime(Time.UtcNow), ConvertJsTime.ToJsTime(Time.LocalNow));
    }
}

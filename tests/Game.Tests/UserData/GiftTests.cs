/*
 * Checks from which moment each kind of gift can be claimed, and that a second claim at the same
 * time brings nothing. A claim returns the gift's name, or an empty string if there is none to
 * take. Times are milliseconds that are handed to the claim, mostly made from the world's clock by
 * At.
 */
using LanternMarch.Gift;

namespace LanternMarch.Tests;

/// <summary>The player lives nine hours east of UTC.</summary>
public class GiftTests : RecordTest
{
    public GiftTests() => World.Clock.Zone = TimeZoneInfo.CreateCustomTimeZone("East", TimeSpan.FromHours(9), "East", "East");

    [Fact]
    public void The_attendance_gift_comes_back_at_local_midnight_and_begins_anew_after_a_week()
    {
        // Eight days, so that the last one wraps around: 7 % 7 is 0, and dailyLogin00 comes again.
        for (var day = 0; day < 8; day++)
        {
            At($"2026-03-{4 + day} 14:59"); // a minute to midnight
            Assert.Equal($"dailyLogin{day % 7:D2}", ClaimNow());
            Assert.Equal("", ClaimNow());
            // This reaches midnight exactly, which still belongs to the old day; the gift is free
            // one millisecond later.
            World.Step(60);
            Assert.Equal("", ClaimNow());
            World.Step(0.001f);
            Assert.True(DailyLogin.IsClaimable(Record.gifts, TimeSvr.NowJs));
        }

        string ClaimNow() => DailyLogin.Claim(Record.gifts, TimeSvr.NowJs);
    }

    /// <summary>
    /// Each row has a local time, the window it falls in and the next start. The starts are 12 and
    /// 18 o'clock: 18:00 sharp is still in window 0, and 18:01 is in window 1, whose next start is
    /// 36:00, noon of the following day.
    /// </summary>
    [Theory]
    [InlineData("00:00", -1, "12:00")]
    [InlineData("11:59", -1, "12:00")]
    [InlineData("12:00", 0, "18:00")]
    [InlineData("18:00", 0, "18:00")]
    [InlineData("18:01", 1, "36:00")]
    [InlineData("23:59", 1, "36:00")]
    public void The_hourly_gift_has_its_windows(string local, int window, string next)
    {
        var now = Local(local);
        Assert.Equal(window, HourlyLogin.CalcHourlyIdx(now));
        Assert.Equal(Local(next), HourlyLogin.GetNextStartHour(now));
        Assert.Equal(window < 0 ? "" : $"hourlyLogin0{window}", HourlyLogin.Claim(Record.gifts, now));
        Assert.Equal("", HourlyLogin.Claim(Record.gifts, now));
        // 42:01 is 18:01 on the next day.
        Assert.Equal("hourlyLogin01", HourlyLogin.Claim(Record.gifts, Local("42:01")));

        var held = HourlyLogin.GetCurrent(Record.gifts);
        Assert.Equal(("hourlyLogin00", ""), (held.Claim(Local("61:00")), held.Claim(Local("61:00"))));

        long Local(string time)
        {
            var parts = time.Split(':').Select(int.Parse).ToArray();
            // 15:00 UTC is local midnight, and hours are simply added to it, so 24 and more reach
            // into later days.
            return At("2026-03-03 15:00") + parts[0] * TimeTools.ONE_HOUR_MIL + parts[1] * TimeTools.ONE_MIN_MIL;
        }
    }

    [Fact]
    public void A_present_waits_longer_at_each_step()
    {
        var start = At("2026-03-04 12:00");
        Assert.Equal("present00", Present.Claim(Record.gifts, start));
        var present = Present.GetCurrent(Record.gifts);
        Assert.Equal((1, 3, 3600), (present.step, present.GetMulVal(), present.CalcWaitSec(start)));

        // Seconds are cut towards zero and go no lower than -1, so a wait of 0 covers both sides
        // of the end. The claim itself goes by milliseconds: refused at the end, granted one
        // later.
        var end = start + 3_600_000;
        Assert.Equal([0, 0, -1, -1], new[] { end - 500, end + 500, end + 1500, end + 9999 }.Select(present.CalcWaitSec));
        Assert.Equal("", Present.Claim(Record.gifts, end));
        Assert.Equal("present01", Present.Claim(Record.gifts, end + 1));
    }

    [Fact]
    public void An_event_brings_its_gift_once()
    {
        Assert.Equal("firstSam", FirstEvent.Claim(Record.gifts, 7, "firstSam"));
        Assert.Equal("", FirstEvent.Claim(Record.gifts, 8, "firstSam"));
        // The time of the claim has to survive JSON; the refused claim at 8 must not have replaced
        // the 7.
        var gifts = Send(Record).gifts;
        Assert.Equal(7, FirstEvent.GetCurrent(gifts, "firstSam")!.created);
        Assert.Same(FirstEvent.GetCurrent(gifts, "firstSam"), FirstEvent.GetCurrent(gifts, "firstSam"));
        Assert.Null(FirstEvent.GetCurrent(gifts, "firstLogin"));
    }
}

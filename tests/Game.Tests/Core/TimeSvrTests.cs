namespace LanternMarch.Game.Tests.Core;

public class TimeSvrTests : TestWorld
{
    readonly List<string> asked = [];
    /// <summary>
    /// The callbacks of the latest request only: a new request replaces them.
    /// </summary>
    Action<string> answer = _ => { };
    Action<string?> fail = _ => { };

    long DeviceJs => ConvertJsTime.ToJsTime(World.Clock.UtcNow);

    void ConnectWeb() => TimeQuery.Services = new TimeServices
    {
        Zones = "zones", Key = "KEY", Echo = "echo",
        Get = (url, onResult, onError) =>
        {
            asked.Add(url);
            (answer, fail) = (onResult, onError);
        },
    };

    /// <summary>
    /// The web tells whole seconds, so up to 999 ms are lost here.
    /// </summary>
    void AnswerTime(long ms) => answer($$"""{"status":"OK","timestamp":{{ms / 1000}}}""");

    [Fact]
    public void The_worlds_clock_counts_until_the_web_answers()
    {
        Assert.Equal((DeviceJs, false), (TimeSvr.NowJs, TimeSvr.initialized));
        // With false a sync without the web fails and tells 0. With true it falls back on the
        // world's clock and counts as initialized.
        TimeSvr.In.SyncTime(false, t => Assert.Equal(0, t));
        Assert.False(TimeSvr.initialized);
        TimeSvr.In.SyncTime(true, t => Assert.Equal(DeviceJs, t));
        Assert.Equal((DeviceJs, true), (TimeSvr.NowJs, TimeSvr.initialized));
    }

    [Fact]
    public void The_webs_time_goes_on_while_no_frames_are_played_and_is_asked_for_anew()
    {
        ConnectWeb();
        var refreshed = 0;
        TimeSvr.In.onTimeRefreshed += () => refreshed++;
        TimeSvr.In.SyncTime(true);
        TimeSvr.In.RequestTimeRefresh();
        // The refresh asked for during the open query sends no second request.
        Assert.Equal(["zones?key=KEY&format=json&fields=timestamp&by=zone&zone=UTC"], asked);
        Play(2.4);
        // The answer took more than two seconds. Half of that, one second, counts as its way back.
        AnswerTime(DeviceJs + TimeTools.ONE_HOUR_MIL - 1000);
        // The hour less one second, plus one second for the way back, makes an hour. The lost
        // fraction may take up to a second off, hence the range.
        Assert.InRange(TimeSvr.NowJs - DeviceJs, TimeTools.ONE_HOUR_MIL - 1000, TimeTools.ONE_HOUR_MIL);
        Assert.Equal(TimeSpan.Zero, new UserData.PlayInfo { samTime = TimeSvr.NowJs }.GetTimeSinceLastSamsara());

        World.Clock.UtcNow = World.Clock.UtcNow.AddDays(1);
        Assert.InRange(TimeSvr.NowJs - DeviceJs, TimeTools.ONE_HOUR_MIL - 1000, TimeTools.ONE_HOUR_MIL);
        Assert.Single(asked);

        World.Step(301);
        // The first read finds the time too old and asks again. The second must not ask while that
        // query is open.
        _ = (TimeSvr.NowJs, TimeSvr.NowJs);
        Assert.Equal(2, asked.Count);
        fail("no way");
        // A failed query drops the hour's lead and returns to the world's clock, and still counts
        // as a refresh.
        Assert.Equal((DeviceJs, 2), (TimeSvr.NowJs, refreshed));
        Assert.Contains("Warning: [Time] QueryUTCTime: failed! - no way", Log);
    }

    [Fact]
    public void An_answer_that_came_while_the_game_was_away_is_dropped()
    {
        ConnectWeb();
        long? told = null;
        TimeSvr.In.SyncTime(true, t => told = t);
        var then = DeviceJs;
        World.Clock.UtcNow = World.Clock.UtcNow.AddHours(8);
        AnswerTime(then);
        // The answer is eight hours old, so the fallback allowed by true is told instead of it.
        Assert.Equal((DeviceJs, DeviceJs), (told, TimeSvr.NowJs));
    }

    [Theory]
    [InlineData("""{"status":"FAILED"}""")]
    [InlineData("""{"timestamp":"soon"}""")]
    [InlineData("""{"timestamp":0}""")]
    [InlineData("null")]
    [InlineData("<html>")]
    public void An_answer_without_a_time_counts_as_none(string text)
    {
        ConnectWeb();
        long? told = null;
        TimeSvr.In.SyncTime(false, t => told = t);
        answer(text);
        // The query must also be closed, or no later one could be sent.
        Assert.Equal((0, false, false), (told, TimeSvr.initialized, TimeSvr.In.isTimeQuerying));
    }

    [Fact]
    public void A_device_may_be_a_day_off()
    {
        // A day ahead is still accepted, a day and a minute behind is not.
        Assert.True(TimeSvr.CheckDiffTime(DeviceJs + TimeTools.ONE_DAY_MIL));
        Assert.False(TimeSvr.CheckDiffTime(DeviceJs - TimeTools.ONE_DAY_MIL - TimeTools.ONE_MIN_MIL));
    }

    [Fact]
    public void The_players_country_is_found_by_his_address()
    {
        ConnectWeb();
        TimeQuery.Country? country = null;
        TimeQuery.QueryIpAddr(ip => TimeQuery.QueryCountry(ip, found => country = found));
        answer("1.2.3.4&key=");
        // The address is escaped, so its & and = cannot add fields to the query.
        Assert.EndsWith("&by=ip&ip=1.2.3.4%26key%3D", asked[1]);
        answer("""{"countryCode":"KR","zoneName":"Asia/Seoul","gmtOffset":32400}""");
        Assert.Equal(new TimeQuery.Country { countryCode = "KR", zoneName = "Asia/Seoul", gmtOffset = 32400 }, country);

        TimeQuery.QueryCountry("", found => country = found);
        fail(null);
        // country still held the earlier find, so null shows that the callback was called.
        Assert.Null(country);
        Assert.Equal(["[Time] QueryCountry: failed! - Result is empty!"], TakeErrors());
    }
}

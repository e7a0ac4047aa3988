namespace LanternMarch.Workshop;

/// <summary>Asks for the next moment of each hour, all around the clock.</summary>
sealed class TimeTest : Component
{
    protected override void Start() => StartRoutine(TestResetTime());

    static IEnumerator<Wait> TestResetTime()
    {
        yield return Wait.NextFrame;
        TimeSvr.In.RequestTimeRefresh();
        yield return Wait.For(static () => TimeSvr.initialized);
        for (var hour = -24; hour <= 24; hour++) TimeTools.GetNextTime(TimeSvr.LocalNow, hour, 0, 0);
    }

    /// <summary>The next 15:00 after each hour of two days.</summary>
    public void TestResetTime2()
    {
        var start = TimeSvr.LocalNow.Date.AddHours(-24);
        for (var hour = 0; hour < 49; hour++) TimeTools.GetNextTime(start.AddHours(hour), 15, 0, 0);
    }

    public void TestWeek() { }
}

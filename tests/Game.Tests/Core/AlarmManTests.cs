/*
 * Sets alarms with AlarmMan, lets time pass with Play and compares the words that the callbacks
 * left in a shared list. Playing 1.1 seconds is enough for a due alarm to ring.
 */
namespace LanternMarch.Game.Tests.Core;

public class AlarmManTests : TestWorld
{
    readonly List<string> heard = [];

    Action Say(string word) => () => heard.Add(word);

    [Fact]
    public void Alarms_ring_once_within_a_second_whatever_the_others_do()
    {
        var (man, now) = (AlarmMan.In, TimeSvr.NowJs);
        // Captured by the first callback and filled in below, before anything rings, so the
        // callback can remove an alarm that is already due.
        var removed = "";
        man.AddAlarm(now, () =>
        {
            heard.Add("first");
            man.RemoveAlarm(removed);
            man.AddAlarm(now, Say("added"));
            // Must not keep "second" from ringing; the error is reported instead.
            throw new InvalidOperationException("oops");
        });
        removed = man.AddAlarm(now, Say("removed"));
        man.AddAlarm(now, Say("second"));
        man.AddAlarm(now + 5000, Say("later"));
        Play(1.1);
        Assert.Equal(["first", "second"], heard);
        Assert.StartsWith("InvalidOperationException: oops", Assert.Single(TakeErrors()));
        Play(5);
        // "added" was due at once but set during ringing, so it waits for a later round.
        Assert.Equal(["first", "second", "added", "later"], heard);
    }

    [Fact]
    public void An_id_from_before_a_new_scene_removes_nobody_elses_alarm()
    {
        var old = AlarmMan.In.AddAlarm(0, Say("forgotten"));
        AlarmMan.In.Init();
        AlarmMan.In.AddAlarm(0, Say("new"));
        AlarmMan.In.RemoveAlarm(old);
        Play(1.1);
        Assert.Equal(["new"], heard);
    }

    [Fact]
    public void Midnight_is_the_players_own()
    {
        World.Clock.Zone = TimeZoneInfo.CreateCustomTimeZone("East", TimeSpan.FromHours(9), "", "");
        // In the zone nine hours ahead this is 23:59:30, half a minute before midnight.
        World.Clock.UtcNow = new DateTime(2026, 3, 4, 14, 59, 30, DateTimeKind.Utc);
        AlarmMan.In.AddAlarmMidnight(Say("midnight"));
        Play(29);
        Assert.Empty(heard);
        Play(3);
        Assert.Equal(["midnight"], heard);
    }
}

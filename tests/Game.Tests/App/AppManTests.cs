/*
 * Checks how AppMan reacts to a stay in the background, to overlapping pause requests and to a
 * lack of input. The constructor runs GameStart before each case. The tests then drive the world's
 * clock, background signal and touches by hand, and read back what AppMan reports.
 */
using System.Numerics;
using LanternMarch.DirizuroCommon;

namespace LanternMarch.Game.Tests.App;

public sealed class AppManTests : TestWorld
{
    public AppManTests() => GameStart.Run();

    [Theory]
    [InlineData(10, false, true)]
    [InlineData(10.9, false, true)]
    [InlineData(11, false, false)]
    [InlineData(3600, true, true)]
    public void A_stay_in_the_background_counts_unless_it_was_short_or_ours(double seconds, bool isOurs, bool isIgnorable)
    {
        AppMan.SleepRec? slept = null;
        AppMan.AddSleepOutHandler(rec => slept = rec);
        // The request covers the next stay only, which is why 3600 seconds are ignorable in the
        // last case.
        if (isOurs) AppMan.SetIgnoreSleep();
        World.TellBackground(true);
        Assert.Equal((0, true), (Time.Scale, AppMan.isAppSleepingOut));
        World.Clock.UtcNow = World.Clock.UtcNow.AddSeconds(seconds);
        World.TellBackground(false);
        Assert.Equal((1, false, isIgnorable), (Time.Scale, AppMan.isAppSleepingOut, slept!.Ignorable(AppMan.SleepRec.IGNORABLE_DURATION_SEC)));

        // Only one stay was to be ignored: the next one counts.
        World.TellBackground(true);
        World.Clock.UtcNow = World.Clock.UtcNow.AddHours(1);
        World.TellBackground(false);
        Assert.False(slept.Ignorable(AppMan.SleepRec.IGNORABLE_DURATION_SEC));
    }

    [Fact]
    public void Play_pauses_as_long_as_anybody_wants_it()
    {
        var told = new List<bool>();
        Broadcaster<bool>.EnableListener(Constant.EVENT.PAUSE_GAME, told.Add);
        // Requests are counted: two of true need two of false before the end is told. The third
        // false finds nothing held and must not count below zero, or the last true would not be
        // told.
        foreach (var isOn in (bool[])[true, true, false, false, false, true]) AppMan.In.PauseGamePlay(isOn);
        Assert.Equal([true, false, true], told);
    }

    [Theory]
    [InlineData(179, AppMan.AggresiveLevel.Normal)]
    [InlineData(181, AppMan.AggresiveLevel.Discrete)]
    [InlineData(601, AppMan.AggresiveLevel.Idle)]
    public void Who_touches_nothing_is_idle_after_a_while(float seconds, AppMan.AggresiveLevel level)
    {
        // Idleness runs from the last touch. Counted from the start, the 179 case would already be
        // at 280 and no longer Normal.
        World.Step(100);
        World.Input.Press(Vector2.Zero);
        World.Step(1);
        World.Input.Release(Vector2.Zero);
        World.Step(seconds);
        Assert.Equal(level, AppMan.In.CalcAggresiveLevel());
    }
}

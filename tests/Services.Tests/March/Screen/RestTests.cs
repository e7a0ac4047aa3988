/*
 * Checks the pages that belong to a player who is resting or was away: the power-saving page, the
 * reward for an absence, and the story. Most tests begin a march, open a page by its UIID, and
 * then change the world by events, stage moves, touches or the clock. The result is read from the
 * page's data, from the visible texts or from which popups are open.
 */
using LanternMarch.DirizuroCommon;
using LanternMarch.UIData;
using static LanternMarch.Constant;
using static LanternMarch.UIData.PowerSaving.Data;

namespace LanternMarch.Services.Tests;

public class RestTests : StageScreenTest
{
    [Fact]
    public void While_the_player_rests_he_sees_how_the_march_goes()
    {
        // The best stage so far is the border between the states: with 60, stage 51 is a plain run
        // and stage 61 a record, shown as 61(+1). A defeat keeps the two apart, as losingRun and
        // losingRec.
        Run.UpdateMaxStage("dosan", 60);
        Begin(stage: 50);
        UIID.Pop_PowerSaving.Open();
        Assert.Equal(RunType.running, State());
        Broadcaster.SendEvent(EVENT.STAGE_LOSE);
        Assert.Equal(RunType.losingRun, State());
        Run.MoveStage(51);
        Assert.Equal(RunType.running, State());
        Run.MoveStage(61);
        Assert.Equal(RunType.recording, State());
        Broadcaster.SendEvent(EVENT.STAGE_LOSE);
        Assert.Equal(RunType.losingRec, State());
        Assert.Contains("61(+1)", Read());
        // The cleared stage alone must end the losing state, without a move to another stage.
        Broadcaster.SendEvent(EVENT.STAGE_MODE_CLEAR);
        Assert.Equal(RunType.recording, State());

        static RunType State() => ((PowerSaving.Data)PowerSaving.In.GetData(null)!).state;
    }

    [Fact]
    public void It_grows_dim_until_a_touch_and_ends_with_the_slide()
    {
        Begin();
        var page = UIID.Pop_PowerSaving.Open()!;
        var (light, slider) = (page.Object.FindDown<Opacity>()!, page.Object.FindDown<Slider>()!);
        // Just over ten seconds without a touch dim the page to half its light.
        Play(10.1);
        Assert.Equal(0.5f, light.Value);
        World.Input.Click(new System.Numerics.Vector2(640, 500));
        Assert.Equal(1, light.Value);
        // A drag of 150 falls short, so the slider must spring back to 0 and the page stay. The
        // drag of 205 goes far enough to close it.
        World.Input.Drag(slider, new(150, 0));
        Assert.Equal((0, true), (slider.Value, page.IsOpened()));
        World.Input.Drag(slider, new(205, 0));
        Assert.False(page.IsOpened());
    }

    [Fact]
    public void Only_a_machine_with_a_battery_shows_one()
    {
        Begin();
        UIID.Pop_PowerSaving.Open();
        Assert.DoesNotContain(Read(), text => text.EndsWith('%'));
        // The machine is exchanged while the page is open, so the page has to ask for the battery
        // again within the 60 seconds played.
        Device.Current = new Portable();
        Play(60);
        Assert.Contains("60%", Read());
    }

    [Fact]
    public void The_clock_is_right_again_soon_after_the_machine_has_slept()
    {
        Begin();
        UIID.Pop_PowerSaving.Open();
        Assert.Contains("12:00", Read());
        // Moves the clock without playing a frame, as when a machine sleeps. One second of play
        // must be enough for the page to catch up.
        World.Clock.UtcNow += TimeSpan.FromHours(3);
        Play(1);
        Assert.Contains("15:00", Read());
    }

    sealed class Portable : Device
    {
        public override float? BatteryLevel => 0.6f;
    }

    /// <summary>Stage 180 is as far as they march alone.</summary>
    [Theory]
    [InlineData(130, 30, 160)]
    [InlineData(150, 50, 180)]
    [InlineData(190, 90, 190)]
    public void The_double_of_an_absence_ends_where_they_would_not_march_alone(int reached, int gained, int doubled)
    {
        Run.UpdateMaxStage("dosan", 200);
        Begin(stage: 100);
        UIID.Pop_OfflineModeReward.Open(new OfflineReward(7200, 60, 100, reached, gained, 1234.5, new() { ["000103"] = 7 }));
        // The double adds the gained stages once more, stops at 180, and never falls below the
        // stage reached: 130 + 30 gives 160, 150 + 50 is cut to 180, and 190 stays 190.
        Assert.Equal((180, doubled), (OfflineMode.Db.offlineLimitStage, OfflineMode.Db.afterStage2X));
        // The reward of 1234.5 reads as 1.2a, and its double, 2469, as 2.5a.
        string[] told = [$"They walked on, from stage 100 to {reached}.", "+ 1.2a", "+ 2.5a"];
        // The first argument is the subset: the page may show more texts than these three.
        Assert.Superset(told.ToHashSet(), new HashSet<string>(Read()));
        World.Input.Click("Take it");
        Assert.False(UIID.Pop_OfflineModeReward.IsOpened());
    }

    [Fact]
    public void However_an_absence_is_closed_the_gift_of_the_day_follows()
    {
        Begin();
        UIID.Pop_OfflineModeReward.Open(new OfflineReward(7200, 60, 1, 1, 0, 1234.5, new()));
        // The notice is opened after the reward, yet a single press on back must leave the reward
        // closed and the gift open.
        UIID.Pop_NoticeAlert.Open("Something that passes by.");
        World.Input.PressBack();
        Assert.Equal((false, true), (UIID.Pop_OfflineModeReward.IsOpened(), UIID.Pop_Event.IsOpened()));
    }

    [Fact]
    public void An_absence_behind_the_options_is_paid_with_the_next_stage()
    {
        Run.UpdateMaxStage("dosan", 50);
        Begin(stage: 20);
        // Nothing is due before the absence, so the reward at the end can only come from the three
        // hours.
        Assert.False(Logic_OfflineMode.In.CheckAndTakeOfflineReward());
        UIID.Pop_Option.Open();
        LookAway(TimeSpan.FromHours(3));
        Assert.True(UIID.Pop_Option.IsOpened());
        // The options stay open over the absence. Only the fall of the enemy lets the march go on
        // to where the reward is paid.
        Fell(ACTOR_TAG.ENEMY);
        PlayUntil(() => UIID.Pop_OfflineModeReward.IsOpened());
    }

    [Fact]
    public void The_story_ends_by_itself_or_when_the_player_has_seen_enough()
    {
        var ends = 0;
        // The cast matters: ends++ has a value, so as a plain object the lambda would become a
        // Func<int> and not an Action.
        UIID.Pop_Intro.Open((Action)(() => ends++));
        // Long enough for the whole story. The callback must run once for this ending and once for
        // the skipped one, hence 1 and then 2.
        Play(23);
        Assert.Equal((1, false), (ends, UIID.Pop_Intro.IsOpened()));
        UIID.Pop_Intro.Open((Action)(() => ends++));
        Play();
        World.Input.Click("Skip");
        Assert.Equal(2, ends);
    }
}

/*
 * Tests the march: which stage follows a won, lost or skipped fight, what kills bring in, and how
 * camera, reward box and field behave around a change of stage. A typical test calls Begin, ends
 * the fight by felling one side, and lets NextStage play the clock until another stage has begun,
 * so the number it returns is the game's own choice. Run, Field and Record reach shared game
 * state, so whatever should influence a stage has to be set before the clock plays on.
 */
using System.Numerics;
using LanternMarch.Battle;
using LanternMarch.DirizuroCommon;
using static LanternMarch.ACTOR_TAG;

namespace LanternMarch.Services.Tests;

public class MarchingTests : MarchTest
{
    [Fact]
    public void The_march_goes_on_after_a_win_and_back_after_a_loss()
    {
        Begin(stage: 2);
        Fell(ENEMY);
        Assert.Equal(3, NextStage());
        Fell(ALLY);
        Assert.Equal(2, NextStage());
    }

    [Fact]
    public void The_first_stage_takes_a_new_player_a_third_of_a_minute()
    {
        Begin();
        var start = Time.Now;
        while (Run.stage == 1) Play(1);
        // Time advances one second per step, so the result is exact to about a second; the range
        // brackets the promised twenty.
        Assert.InRange(Time.Now - start, 15, 25);
    }

    /// <summary>Otherwise it would lose the same fight all night.</summary>
    [Fact]
    public void A_march_that_nobody_watches_falls_back_too()
    {
        Begin();
        // A little over a minute without input makes the march unwatched; the defeat at 9 must
        // still lead to 8.
        Play(61);
        Begin(stage: 9);
        Fell(ALLY);
        Assert.Equal(8, NextStage());
    }

    /// <summary>The assassin's leap to the rearmost foe and back would tear it to and fro.</summary>
    [Fact]
    public void The_picture_stays_while_the_foremost_has_vanished()
    {
        var camera = new SceneObject("Camera").Add<CameraController>();
        Begin();
        Play(3);
        var (seen, first) = (camera.Object.Position.X, Field.finder.FindActorForCamTracking(ALLY, Finder.Dir.Right, 0)!);
        first.battle.status.isDisappear = true;
        // The vanished leader leaps six units ahead, far beyond the half unit by which the camera
        // may have moved at the end.
        first.Object.Position += Vector3.UnitX * 6;
        Play(0.9);
        Assert.Equal(seen, camera.Object.Position.X, 0.5);
    }

    [Fact]
    public void Nobody_falls_back_behind_the_first_stage()
    {
        Begin();
        Fell(ALLY);
        Assert.Equal(1, NextStage());
    }

    [Fact]
    public void Skips_lead_over_known_stages_only()
    {
        Run.UpdateMaxStage("dosan", 4);
        Begin();
        // From 1 the skip reaches 4, the highest known stage; from there nothing further is known,
        // so the same chance yields only 5.
        Assert.Equal(4, SkipOn());
        Assert.Equal(5, SkipOn());

        int SkipOn()
        {
            Fell(ENEMY);
            // Written anew on each call, before the clock plays on to the next stage, so the
            // second call need not rely on the value outliving a change of stage.
            Logic_UserTeam.In.userTeam.teamStat[STAT.STAGE_SKIP_DOUBLE] = 100;
            return NextStage();
        }
    }

    [Fact]
    public void A_kill_brings_whole_souls_and_coins_to_look_at()
    {
        Begin();
        Fell(ENEMY);
        // No time has passed since the blow, so the felled are still listed and counting them
        // gives the kills.
        var kills = Field.actors.Count(actor => actor.battle.actorTag == ENEMY);
        Assert.Equal(30 * kills, Run.soul); // 30 percent of 100
        Assert.InRange(Field.etcHolder.Children.Count, kills, 5 * kills);
        Assert.Equal(kills, Record.quests.GetProgress("daily_kill"));
    }

    [Fact]
    public void Souls_buy_as_many_levels_as_they_pay_for()
    {
        Begin();
        var price = Logic_UserTeam.In.GetHunterSoulLvUpCost("darkKnight", 1);
        Run.SetSoul(price * 2.5);
        Assert.Equal(2, Logic_GameNormalPlay.In.HunterSoulLvUp("darkKnight", 10));
        // The tuple is evaluated from left to right: level 3 (1 + 2 bought) is read first, then
        // another purchase is tried and must yield 0.
        Assert.Equal((3, 0), (Record.hunters.GetSoulLv("darkKnight"), Logic_GameNormalPlay.In.HunterSoulLvUp("darkKnight", 10)));
        Assert.True(Run.soul < price);
    }

    [Fact]
    public void No_stage_begins_once_the_field_is_left()
    {
        Begin(stage: 9);
        Logic_GameNormalPlay.In.onStageClearReq += static () => Field.Object.Destroy();
        Fell(ENEMY);
        PlayUntil(static () => IField.In == null);
        // Half a second more gives a next stage that was already under way the time to show
        // itself.
        Play(0.5);
        Assert.Null(IField.In);
    }

    [Fact]
    public void The_box_of_a_new_stage_stands_in_it_and_is_fetched()
    {
        Begin(stage: 9);
        Fell(ENEMY);
        Assert.Equal(10, NextStage());
        Assert.Equal(1, Record.boxes.Values.Sum());
        var box = Logic_GameNormalPlay.In.itemBox!;
        PlayUntil(() => box.IsOpened);
        // As after a duel.
        Begin(stage: 10);
        Assert.Null(Logic_GameNormalPlay.In.itemBox);
    }

    /// <summary>The mask shaman raises skeletons where he begins, while the others run on; the lantern bearer fetches the box before them.</summary>
    [Fact]
    public void All_stay_in_the_picture_however_far_apart()
    {
        var camera = new SceneObject("Camera").Add<CameraController>()._Cam;
        string[] team = ["darkKnight", "assassin", "rakshasa", "exorcist", "voodooDoctor"];
        foreach (var hunter in team) Record.hunters.AddHunterProcess(hunter, Record.skills, Record.weapons);
        Record.hPresets.SetPreset("dosan", [.. team, "bringer"]);
        Begin(stage: 9);
        Fell(ENEMY);
        NextStage();
        // While the last picture of the stage before is wiped away.
        Play(1);
        // Eight seconds in steps of a tenth; the view is read afresh at each check because the
        // camera may move meanwhile.
        for (var tenths = 0; tenths < 80; tenths++, Play(0.1))
            foreach (var actor in Field.actors.Where(actor => actor.battle is { actorTag: ALLY, status.isLive: true }))
                Assert.InRange(actor.Object.Position.X, camera.View.Min.X, camera.View.Max.X);
    }

    [Fact]
    public void Nobody_fights_for_ever_against_those_he_can_not_reach()
    {
        // Otherwise hunters who shoot would join now, and reach the foes in the sky.
        Run.UpdateMaxStage("dosan", 100);
        Begin(stage: 35);
        var losses = 0;
        Broadcaster.EnableListener(Constant.EVENT.STAGE_LOSE, () => losses++);
        Fell(ENEMY, but: LOCATION.SKY);
        Assert.Equal((34, 0), (NextStage(), losses));
        Record.hPresets.SetPreset("dosan", ["bringer"]);
        Fell(ALLY);
        // Felling the team takes 34 to 33. Nobody is felled after that, so the step to 32 shows
        // the lone bringer's fight ending by itself.
        Assert.Equal([33, 32], new[] { NextStage(), NextStage() });
    }

    [Fact]
    public void Another_fight_ends_the_march_until_it_is_begun_anew()
    {
        Begin();
        Fell(ENEMY);
        PlayUntil(() => Field.GetCurState() == STAGE_STATE.END);
        // The fight is over but the next stage has not begun, so clearing here must also stop the
        // step that was due.
        Field.ClearMode();
        Play(5);
        Assert.Equal((STAGE_STATE.NONE, 0), (Field.GetCurState(), Field.actors.Count));
        Begin();
        Assert.NotEmpty(Field.actors);
    }
}

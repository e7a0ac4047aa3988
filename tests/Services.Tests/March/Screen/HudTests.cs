/*
 * Tests what lies over the fight on the stage screen: caption, lantern, speed button, boss gauge
 * and name, announcements, speech bubbles, the picture that wipes a stage away, and flying gifts.
 * Events are often sent by hand through Broadcaster instead of being fought for, and Play then
 * gives the screen the time to follow. Most checks read the visible texts or compare places with
 * the camera's view, so the seconds played between steps are part of what is tested.
 */
using System.Numerics;
using LanternMarch.Battle;
using LanternMarch.DirizuroCommon;
using LanternMarch.UI;
using LanternMarch.UIStage;
using LanternMarch.UserData;
using static LanternMarch.Constant;

namespace LanternMarch.Services.Tests;

public class HudTests : StageScreenTest
{
    /// <summary>
    /// The gain is the stage less the best so far: 12 - 0 = 12 and 12 - 11 = 1. Where nothing is
    /// gained, the best itself is shown.
    /// </summary>
    [Theory]
    [InlineData(0, "New ground: +12")]
    [InlineData(11, "New ground: +1")]
    [InlineData(12, "Best: 12")]
    public void The_caption_tells_how_far_the_march_ever_came(int best, string shown)
    {
        Run.UpdateMaxStage("dosan", best);
        Begin(stage: 12);
        Play(1);
        Assert.Contains(shown, Read());
        Fell(ACTOR_TAG.ALLY);
        NextStage();
        Play(1);
        Assert.Contains("Mountain of Blades: 11", Read());
    }

    [Fact]
    public void The_lantern_lights_the_Blaze_once_it_is_full()
    {
        Run.UpdateMaxStage("dosan", 10);
        UnlockMan.In.Init();
        Begin();
        var lantern = Part<UIFever>().Object.FindDown<Button>()!;
        Assert.False(lantern.CanUse);
        // The condition itself adds a charge whenever it is asked, so the test need not know how
        // many fill the lantern.
        PlayUntil(() =>
        {
            Logic_Fever.In.AddFever();
            return Logic_Fever.In.state == Logic_Fever.FeverState.Full;
        });
        World.Input.Click(lantern);
        Assert.Equal(Logic_Fever.FeverState.Using, Logic_Fever.In.state);
        new SceneObject("Number", Field.uiBattleFxHolder).Add<Label>(l => l.Text = "a blow's number");
        Play(0.5);
        // The order counts too: the blow's number has to come before the shout.
        Assert.Equal(["a blow's number", "For the king. Whoever he was."], Read().Where(text => text.StartsWith("a blow") || text.StartsWith("For the")));
        Play(1.2);
        Assert.False(UIID.Pop_FeverFx.IsOpened());
    }

    [Fact]
    public void Touched_after_a_fight_the_lantern_lights_the_Blaze_with_the_next()
    {
        Run.UpdateMaxStage("dosan", 10);
        UnlockMan.In.Init();
        Begin();
        for (var hits = 0; hits < 100; hits++) Logic_Fever.In.AddFever();
        Fell(ACTOR_TAG.ENEMY);
        PlayUntil(() => Field.GetCurState() == STAGE_STATE.END);
        World.Input.Click(Part<UIFever>().Object.FindDown<Button>()!);
        // Between two fights the touch is only remembered: the lantern stays full, and the Blaze
        // starts once the next stage has begun.
        Assert.Equal(Logic_Fever.FeverState.Full, Logic_Fever.In.state);
        NextStage();
        Play(0.5);
        Assert.Contains("For the king. Whoever he was.", Read());
    }

    /// <summary>It lies in the last picture of that stage, and would be there twice.</summary>
    [Fact]
    public void The_shout_of_the_Blaze_goes_with_the_stage_that_ends()
    {
        Begin();
        Fell(ACTOR_TAG.ENEMY);
        PlayUntil(() => Field.GetCurState() == STAGE_STATE.END);
        // Opened after the fight but before the next stage, so it is the change of stage that has
        // to close it.
        UIID.Pop_FeverFx.Open(new UIData.FeverFx.OpenData("darkKnight"));
        NextStage();
        Assert.False(UIID.Pop_FeverFx.IsOpened());
    }

    [Fact]
    public void Speed_is_offered_to_who_has_none_and_left_by_who_wants_to_walk()
    {
        Run.UpdateMaxStage("dosan", 10);
        UnlockMan.In.Init();
        Begin();
        var speed = Part<UIGameSpeed>().Object.FindDown<Button>()!;
        World.Input.Click(speed);
        Assert.True(UIID.Pop_BattleSpeed.IsOpened());
        Record.tasset.spd3x = 100;
        // The field was set directly, so the event is sent by hand to tell the screen of it. 100
        // seconds then read 00:01:40 in the window and 01:40 on the stage screen.
        Broadcaster<TAssetKind>.SendEvent(EVENT.CHANGED_TASSET, TAssetKind.spd3x);
        Play(0.6);
        Assert.Contains("00:01:40", Read());
        World.Input.PressBack();
        Play(0.6);
        Assert.Contains("01:40", Read());
        World.Input.Click(speed);
        // With time in stock the button no longer opens the window but switches between walking
        // pace and threefold speed.
        Assert.Equal(1, GTimer.speed);
        World.Input.Click(speed);
        Assert.Equal(3, GTimer.speed);
    }

    [Fact]
    public void The_boss_gauge_follows_him_from_his_coming_to_the_end()
    {
        Begin();
        Assert.DoesNotContain("100%", Read());
        Broadcaster.SendEvent(EVENT.BOSS_APPEARED);
        Play();
        Assert.Contains("100%", Read());
        // Halves go to the even number, 37.5 to 38 and 12.5 to 12, and health below zero is shown
        // as 0%.
        foreach (var (health, shown) in (ReadOnlySpan<(float, string)>)[(0.375f, "38%"), (0.125f, "12%"), (-0.2f, "0%")])
        {
            Broadcaster<float>.SendEvent(EVENT.BOSS_DAMAGED, health);
            Play(0.3);
            Assert.Contains(shown, Read());
        }
        Broadcaster.SendEvent(EVENT.STAGE_END);
        // No time is played after the event, so the gauge has to vanish at once.
        Assert.DoesNotContain("0%", Read());
    }

    [Fact]
    public void A_boss_keeps_his_name_when_the_picture_turns_back_to_the_fight()
    {
        new SceneObject("Eye").Add<CameraController>();
        Begin(stage: 100);
        var boss = Field.actors.Find(actor => actor.isBoss)!;
        boss.Object.Position = new(4, -2, 0);
        Broadcaster.SendEvent(EVENT.BOSS_APPEARED);
        Play(1.6);
        var name = StringTools.ToLang(Tables.Actor.Get(boss.actorID)!.nameLangID);
        Assert.Equal(boss.view.Position.X, Find(name).Centre.X, 0.2);
        // So far to the side the boss is out of the picture, and his name must go with him instead
        // of sticking to the edge.
        boss.Object.Position = new(30, -2, 0);
        Play();
        Assert.DoesNotContain(name, Read());
    }

    [Fact]
    public void Nothing_is_announced_across_a_boss_and_what_waits_too_long_is_left_out()
    {
        new SceneObject("Eye").Add<CameraController>();
        Begin(stage: 100);
        Announce("before");
        Play(1.2);
        Assert.Contains("before", Read());
        Broadcaster.SendEvent(EVENT.BOSS_APPEARED);
        Announce("meanwhile");
        Play(0.5);
        // The first announcement has to give way to the boss, and the second has to wait until he
        // is done.
        Assert.DoesNotContain(Read(), text => text is "before" or "meanwhile");
        Play(1.8);
        Assert.Contains("meanwhile", Read());

        for (var i = 0; i < 3; i++) Announce($"too many {i}");
        // Shown one after another the three would take longer than this; those that waited too
        // long are dropped, so nothing is open any more.
        Play(8);
        Assert.False(UIID.Pop_NoticeSlideBar.IsOpened());

        static void Announce(string news) => UIID.Pop_NoticeSlideBar.Open(news);
    }

    [Theory]
    [InlineData(7.5f, 0)]
    [InlineData(-7.5f, 4)]
    [InlineData(0, -4)]
    public void What_is_said_stays_whole_and_clear_of_the_buttons(float x, float y)
    {
        Begin();
        var mouth = new SceneObject("Mouth") { Position = new(x, y, 0) };
        mouth.Add<HUD_TalkBox>().CreateTalkBox("bringer", "I can smell the gate of rebirth. It smells of soap, and of somebody's feet.", 3, 0);
        Play(0.5);
        var bubble = Field.uiDialogHolder.FindDown<UI_TalkBox>()!.Object.FindDown<Row>()!.Object;
        // The bubble's corners are turned into world coordinates, in which the camera's view is
        // measured too.
        var (min, max) = (Vector2.Transform(bubble.Rect.Area.Min, bubble.WorldMatrix), Vector2.Transform(bubble.Rect.Area.Max, bubble.WorldMatrix));
        var view = Camera.Main!.View;
        // The margins differ by side, the widest being the 2 units at the bottom and 1.4 on the
        // right.
        Assert.True(min.X > view.Min.X + 1 && max.X < view.Max.X - 1.4f && min.Y > view.Min.Y + 2 && max.Y < view.Max.Y - 1, $"{min} {max}");
    }

    [Fact]
    public void The_last_stage_is_wiped_away_only_if_it_was_seen()
    {
        new SceneObject("Eye").Add<CameraController>();
        Begin(stage: 5);
        Fell(ACTOR_TAG.ENEMY);
        NextStage();
        Assert.Equal(1, Part<StageFader>().image.Colour.A);
        // The first picture must have faded fully, or the check at the end could see what is left
        // of it.
        PlayUntil(() => Part<StageFader>().image.Colour.A == 0);
        var page = UIID.Pan_Hunters.Open()!;
        Play();
        // In the very frame in which the stage ends.
        page.Close();
        // The page covered the stage until this frame, so there is no picture of the fight worth
        // wiping away.
        Broadcaster.SendEvent(Constant.EVENT.STAGE_END);
        Assert.Equal(0, Part<StageFader>().image.Colour.A);
    }

    [Fact]
    public void A_gift_flies_to_its_counter_however_far_the_march_goes_meanwhile()
    {
        Run.UpdateMaxStage("dosan", 10);
        UnlockMan.In.Init();
        Begin();
        UIItemInfo.OpenRewardPopup([new(RewardBox.Kind.asset, "jewel", 20)]);
        Play(0.5);
        // The camera jumps five units while the gift is on its way; heading for the counter's old
        // place would miss by far more than the one unit allowed.
        Camera.Main!.Object.Position += new Vector3(5, 0, 0);
        Play(0.88);
        var gift = UIID.Pop_RewardSingle.GetLastOpened()!.Object.FindDown<PopRewardElement>()!.Object.Rect.Centre;
        var counter = Screen.Object.FindAllDown<CurrencyPill>()[0].Icon.Rect.Centre;
        Assert.InRange(Vector2.Distance(gift, counter), 0, 1);
    }

    [Fact]
    public void A_gift_is_never_cut_off_as_it_appears()
    {
        Begin();
        UIItemInfo.OpenRewardPopup([new(RewardBox.Kind.asset, "jewel", 20)]);
        // Looks at each of the first twenty frames, since a cut at the edge may last for just one.
        for (var frame = 0; frame < 20; frame++)
        {
            Play();
            Assert.All(FindAll(Kit.Sprite("inner_panel")!), plate => Assert.True(plate.Min.X > Camera.Main!.View.Min.X));
        }
    }
}

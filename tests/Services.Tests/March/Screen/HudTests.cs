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
    [Fact]
    public void The_guide_explains_what_is_open_and_pays_for_what_is_done()
    {
        Begin();
        World.Input.Click("Raise <color=yellow>Dark Knight");
        Assert.True(UIID.Pop_GuideQuest.IsOpened());
        World.Input.PressBack();
        Assert.False(UIID.Pop_GuideQuest.IsOpened());

        Run.SetSoul(new(1, "zz"));
        Logic_GameNormalPlay.In.HunterSoulLvUp("darkKnight", 2);
        Play();
        World.Input.Click("(3/3)");
        Assert.Equal(2, Record.quests.GetCurGuideQuest());
        Assert.Equal(10, Record.asset.jewel);
    }

    [Theory]
    [InlineData("chest", "Open a chest", UIID.Pop_Inventory)]
    [InlineData("skill", "Teach a skill", UIID.Pan_Hunters)]
    public void The_guide_takes_the_player_where_it_sends_him(string step, string banner, UIID there)
    {
        while (Record.quests.GetCurGuideQuestData()!.templateId != step) Record.quests.SetNextStep(Record.quests.GetCurGuideQuestData()!.id);
        Begin();
        World.Input.Click(banner);
        Play(0.5);
        World.Input.Click("Take me there");
        Assert.Equal((false, true), (UIID.Pop_GuideQuest.IsOpened(), there.IsOpened()));
    }

    [Fact]
    public void A_guide_that_has_nothing_left_to_ask_is_out_of_sight_at_once()
    {
        while (Record.quests.GetCurGuideQuestData() is { } quest) Record.quests.SetNextStep(quest.id);
        Begin();
        Assert.Equal(400, UIID.Pan_Stage.GetLastOpened()!.Object.FindDown<GuideQuestBanner>()!.Object.Rect.Shift.X);
    }

    [Fact]
    public void The_field_points_out_who_was_left_at_level_one()
    {
        const string raise = "Somebody is still at level 1: press that portrait and hold.";
        Record.hunters.AddHunter("assassin");
        Record.hPresets.GetPreset("dosan")!.Add("assassin");
        Begin(stage: 12);
        Play(1);
        Assert.DoesNotContain(raise, Read());
        Record.hunters.AddSoulLv("darkKnight", 20);
        Begin(stage: 12);
        Play(1);
        Assert.Contains(raise, Read());
    }

    [Fact]
    public void Who_falls_back_reads_what_helps_until_he_gets_on()
    {
        const string beReborn = "Too hard here? Be reborn: every stage counts.";
        Run.UpdateMaxStage("dosan", 20);
        Begin(stage: 20);
        Run.AddSoul(1000);
        Assert.Contains("Driven back. Raise them: press a portrait and hold.", After(ACTOR_TAG.ALLY));
        Assert.Contains("Best: 20", After(ACTOR_TAG.ENEMY));

        Record.playInfo.totalSamCount = 1;
        Run.MoveStage(120);
        Assert.DoesNotContain(beReborn, After(ACTOR_TAG.ALLY));
        After(ACTOR_TAG.ENEMY);
        Assert.Contains(beReborn, After(ACTOR_TAG.ALLY));
    }

    [Fact]
    public void Nobody_is_told_to_raise_them_who_cannot()
    {
        Begin(stage: 20);
        Assert.Contains("Driven back. Each try brings souls, and souls make them stronger.", After(ACTOR_TAG.ALLY));
    }

    [Fact]
    public void Who_was_driven_back_behind_a_window_hears_of_it_when_he_returns()
    {
        const string news = "Driven back to stage 7";
        Begin(stage: 8);
        Play(0.1);
        UIID.Pop_Inventory.Open();
        Assert.DoesNotContain(news, After(ACTOR_TAG.ALLY));
        UIID.Pop_Inventory.CloseAll();
        Play(0.5);
        Assert.Contains(news, Read());
    }

    string[] After(ACTOR_TAG fallen)
    {
        Fell(fallen);
        NextStage();
        Play(1);
        return Read();
    }

    [Theory]
    [InlineData(ACTOR_TAG.ENEMY, 1)]
    [InlineData(ACTOR_TAG.ALLY, 0)]
    public void The_line_below_the_stage_leans_to_who_is_winning(ACTOR_TAG fallen, float end)
    {
        Begin();
        Assert.Equal(0.5f, Part<Balance>().Share);
        Fell(fallen);
        Play(0.9);
        Assert.Equal(end, Part<Balance>().Share, 0.05f);
        NextStage();
        Assert.Equal(0.5f, Part<Balance>().Share, 0.05f);
    }

    [Fact]
    public void The_lantern_lights_the_Blaze_once_it_is_full()
    {
        Run.UpdateMaxStage("dosan", 10);
        UnlockMan.In.Init();
        Begin();
        var lantern = Part<UIFever>().Object.FindDown<Button>()!;
        World.Input.Click(lantern);
        Assert.Contains("It fills while they fight", ShortMsg.In.Object.FindDown<Label>()!.Text);
        PlayUntil(() =>
        {
            Logic_Fever.In.AddFever();
            return Logic_Fever.In.state == Logic_Fever.FeverState.Full;
        });
        World.Input.Click(lantern);
        Assert.Equal(Logic_Fever.FeverState.Using, Logic_Fever.In.state);
        Play(0.5);
        Assert.Contains("For the king. Whoever he was.", Read());
        Play(1.2);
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
        Broadcaster<TAssetKind>.SendEvent(EVENT.CHANGED_TASSET, TAssetKind.spd3x);
        Play(0.6);
        Assert.False(UIID.Pop_BattleSpeed.IsOpened());
        Assert.Contains("01:40", Read());
        World.Input.Click(speed);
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
        foreach (var (health, shown) in (ReadOnlySpan<(float, string)>)[(0.375f, "38%"), (0.125f, "12%"), (-0.2f, "0%")])
        {
            Broadcaster<float>.SendEvent(EVENT.BOSS_DAMAGED, health);
            Play(0.3);
            Assert.Contains(shown, Read());
        }
        Broadcaster.SendEvent(EVENT.STAGE_END);
        Assert.DoesNotContain("0%", Read());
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
        Assert.DoesNotContain(Read(), text => text is "before" or "meanwhile");
        Play(1.8);
        Assert.Contains("meanwhile", Read());

        for (var i = 0; i < 3; i++) Announce($"too many {i}");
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
        var (min, max) = (Vector2.Transform(bubble.Rect.Area.Min, bubble.WorldMatrix), Vector2.Transform(bubble.Rect.Area.Max, bubble.WorldMatrix));
        var view = Camera.Main!.View;
        Assert.True(min.X > view.Min.X + 1 && max.X < view.Max.X - 1.4f && min.Y > view.Min.Y + 2 && max.Y < view.Max.Y - 1, $"{min} {max}");
    }

    [Fact]
    public void A_hunter_who_joins_introduces_himself_and_goes_again()
    {
        Begin();
        UIID.Pop_HunterAppear.Open(new UIData.HunterAppear.GetDataSet("exorcist"));
        Play(1);
        Assert.Contains("Exorcist", Read());
        var close = UIID.Pop_HunterAppear.GetLastOpened()!.Object.FindDown<AndroidBackReceiver>()!.Object.Find<Button>()!;
        Assert.False(close.CanUse);
        Play(1.1);
        Assert.True(close.CanUse);
        Play(4);
        Assert.False(UIID.Pop_HunterAppear.IsOpened());
        UIID.Pop_HunterAppear.Open(new UIData.HunterAppear.GetDataSet("exorcist"));
        Broadcaster.SendEvent(EVENT.STAGE_END);
        Assert.False(UIID.Pop_HunterAppear.IsOpened());
    }

    [Fact]
    public void Whoever_is_hired_is_introduced_too_and_leads_to_the_line_up_where_he_waits()
    {
        Begin(stage: 70);
        CondiMan.Init();
        CondiMan.BroadCast(ConditionKind.hunter, 0, "rakshasa", CondiInfo.ValueType.add, 1);
        Play(1);
        World.Input.Click("Add to the line-up");
        Assert.Equal((false, true), (UIID.Pop_HunterAppear.IsOpened(), UIID.Pop_TeamSetting.IsOpened()));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Nobody_introduces_himself_across_an_open_page(bool goesToDuel)
    {
        Begin();
        UIID.Pop_Quest.Open();
        Record.stageInfo.MoveStage(12);
        CondiMan.BroadCast(ConditionKind.stage, 1, "dosan", CondiInfo.ValueType.cur, 12);
        UIID.Pan_Stage.GetLastOpened()!.Object.FindDown<StageUnlockController>()!.UpdateStackedUnlocks();
        Play(1);
        Assert.False(UIID.Pop_HunterAppear.IsOpened());
        World.Input.PressBack();
        if (goesToDuel)
        {
            // It has a screen of its own.
            UIID.Pan_Stage.CloseAll();
            Play(1);
            Begin();
        }
        Play(1);
        Assert.True(UIID.Pop_HunterAppear.IsOpened());
    }
}

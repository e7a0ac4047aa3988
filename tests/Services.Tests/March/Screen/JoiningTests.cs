using LanternMarch.DirizuroCommon;
using LanternMarch.UIStage;
using static LanternMarch.Constant;

namespace LanternMarch.Services.Tests;

public class JoiningTests : StageScreenTest
{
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
        // An ad comes and goes meanwhile.
        AppMan.In.PauseGamePlay(true);
        AppMan.In.PauseGamePlay(false);
        Assert.Equal(GAME_SPEED.x0, Logic_BattleSpeed.In.curMode);
        Play(6);
        Assert.False(UIID.Pop_HunterAppear.IsOpened());
        Assert.Equal(GAME_SPEED.x1, Logic_BattleSpeed.In.curMode);
        UIID.Pop_HunterAppear.Open(new UIData.HunterAppear.GetDataSet("exorcist"));
        Broadcaster.SendEvent(EVENT.STAGE_END);
        Assert.False(UIID.Pop_HunterAppear.IsOpened());
    }

    [Fact]
    public void The_fight_also_waits_for_whoever_stopped_it_before_he_was_gone()
    {
        Begin();
        UIID.Pop_HunterAppear.Open(new UIData.HunterAppear.GetDataSet("exorcist"));
        AppMan.In.PauseGamePlay(true);
        Play(9);
        Assert.False(UIID.Pop_HunterAppear.IsOpened());
        Assert.Equal(GAME_SPEED.x0, Logic_BattleSpeed.In.curMode);
        AppMan.In.PauseGamePlay(false);
        Assert.Equal(GAME_SPEED.x1, Logic_BattleSpeed.In.curMode);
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

    [Fact]
    public void Whoever_had_no_time_to_introduce_himself_comes_again()
    {
        Begin(stage: 70);
        CondiMan.Init();
        UnlockMan.In.Newcomers.Enqueue("exorcist");
        Assert.Equal([true, false], [ComesAgainAfter(1), ComesAgainAfter(3)]);

        // Who waits to be called comes until he is answered.
        CondiMan.BroadCast(ConditionKind.hunter, 0, "rakshasa", CondiInfo.ValueType.add, 1);
        Assert.True(ComesAgainAfter(4));
        Play(0.5);
        World.Input.Click("Add to the line-up");
        Assert.Empty(UnlockMan.In.Newcomers);

        bool ComesAgainAfter(double seconds)
        {
            Play(seconds);
            Broadcaster.SendEvent(EVENT.STAGE_END);
            Play(0.1);
            return UIID.Pop_HunterAppear.IsOpened();
        }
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

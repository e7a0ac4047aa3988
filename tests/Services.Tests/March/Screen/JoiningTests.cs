/*
 * Tests when a new hunter's introduction may appear and when it has to go. It must not share the
 * screen with a dialogue or an open page, and one that is held back must still come later, even if
 * the stage screen was closed and opened in between.
 */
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
        // Locked after one second, the button is free after 2.1; untouched, the window is gone by
        // 8.1.
        Play(1.1);
        Assert.True(close.CanUse);
        Play(6);
        Assert.False(UIID.Pop_HunterAppear.IsOpened());
        UIID.Pop_HunterAppear.Open(new UIData.HunterAppear.GetDataSet("exorcist"));
        // The end of a stage closes the window at once, without waiting for its time to run out.
        Broadcaster.SendEvent(EVENT.STAGE_END);
        Assert.False(UIID.Pop_HunterAppear.IsOpened());
    }

    [Fact]
    public void Nobody_talks_behind_an_introduction()
    {
        Begin(stage: 11);
        Fell(ACTOR_TAG.ENEMY);
        NextStage();
        // Stage 12 brings the introduction and keeps the dialogue silent; with stage 13 the window
        // is gone and the talk begins.
        Play(0.1);
        Assert.Equal((true, false), (UIID.Pop_HunterAppear.IsOpened(), Logic_Dialog.In.IsTalking));
        Fell(ACTOR_TAG.ENEMY);
        NextStage();
        Play(0.1);
        Assert.Equal((false, true), (UIID.Pop_HunterAppear.IsOpened(), Logic_Dialog.In.IsTalking));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Nobody_introduces_himself_across_an_open_page(bool goesToDuel)
    {
        Begin();
        UIID.Pop_Quest.Open();
        Record.stageInfo.MoveStage(12);
        // Stage and condition are set by hand, so the unlock is stacked without a fight while the
        // quest page is open.
        CondiMan.BroadCast(ConditionKind.stage, 1, "dosan", CondiInfo.ValueType.cur, 12);
        UIID.Pan_Stage.GetLastOpened()!.Object.FindDown<StageUnlockController>()!.UpdateStackedUnlocks();
        Play(1);
        Assert.False(UIID.Pop_HunterAppear.IsOpened());
        World.Input.PressBack();
        if (goesToDuel)
        {
            // A duel has a screen of its own.
            UIID.Pan_Stage.CloseAll();
            Play(1);
            Begin();
        }
        Play(1);
        Assert.True(UIID.Pop_HunterAppear.IsOpened());
    }
}

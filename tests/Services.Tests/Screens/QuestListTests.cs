/*
 * Reads the quest popup as a new player finds it, by pressing its tabs and counting the elements
 * shown. Progress is made by broadcasting a condition before the popup opens, so no fight has to
 * be played.
 */
using LanternMarch.UI;
using LanternMarch.UIQuest;

namespace LanternMarch.Services.Tests;

/// <summary>What there is to do, read by somebody who has just set out.</summary>
public sealed class QuestListTests : PressTest
{
    [Fact]
    public void Only_achievements_have_steps()
    {
        UIID.Pop_Quest.Open();
        Press("Achievements");
        Assert.NotEmpty(Seen<AchivementElement>());
        Press("Today");
        Assert.Empty(Seen<AchivementElement>());
        Assert.NotEmpty(Seen<DailyElement>());
    }

    [Fact]
    public void Claiming_all_shows_what_each_step_paid()
    {
        // 1500 kills at once complete three steps. Claiming them together must list 10, 12 and 14
        // one by one, not their sum of 36.
        CondiMan.BroadCast(ConditionKind.kill, 0, null, CondiInfo.ValueType.add, 1500);
        UIID.Pop_Quest.Open();
        Press("Achievements");
        Press("Claim all");
        Assert.True(UIID.Pop_Rewards.IsOpened());
        Assert.Equal(["x 10", "x 12", "x 14"], Read().Split('\n').Where(static text => text.StartsWith("x ")));
    }
}

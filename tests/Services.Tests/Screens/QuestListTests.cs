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
}

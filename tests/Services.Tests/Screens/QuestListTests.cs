using LanternMarch.UI;
using LanternMarch.UIData;
using LanternMarch.UIQuest;

namespace LanternMarch.Services.Tests;

/// <summary>What there is to do, read by somebody who has just set out.</summary>
public sealed class QuestListTests : PressTest
{
    [Fact]
    public void What_cant_be_done_yet_says_from_when_behind_all_that_can()
    {
        UIID.Pop_Quest.Open();
        Play(0.3);
        var opens = DailyQuest.Db.slots.ConvertAll(slot => slot.opens);
        Assert.Equal(("", "Rank 2"), (opens[0], opens[^1]));
        Assert.Equal(opens.OrderBy(when => when != ""), opens);
    }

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

/*
 * Tests the guide's banner on the stage screen, from explaining an open task through paying for a
 * finished one to staying hidden when no task is left.
 */
using LanternMarch.UI;

namespace LanternMarch.Services.Tests;

public class GuideTests : StageScreenTest
{
    [Fact]
    public void The_guide_explains_what_is_open_and_pays_for_what_is_done()
    {
        Begin();
        World.Input.Click("Raise <color=yellow>Dark Knight");
        Assert.True(UIID.Pop_GuideQuest.IsOpened());
        World.Input.PressBack();
        Assert.False(UIID.Pop_GuideQuest.IsOpened());

        // With souls in plenty, two levels on top of the first give the three that the banner
        // counts as (3/3).
        Run.SetSoul(new(1, "zz"));
        Logic_GameNormalPlay.In.HunterSoulLvUp("darkKnight", 2);
        Play();
        World.Input.Click("(3/3)");
        Assert.Equal(2, Record.quests.GetCurGuideQuest());
        Assert.Equal(10, Record.asset.jewel);
    }

    [Fact]
    public void A_guide_that_has_nothing_left_to_ask_is_out_of_sight_at_once_and_stays_there()
    {
        while (Record.quests.GetCurGuideQuestData() is { } quest) Record.quests.SetNextStep(quest.id);
        Begin();
        Assert.Equal(400, Part<GuideQuestBanner>().Object.Rect.Shift.X);
        // As on the way back from a duel.
        UICanvas.SetInteractable(false);
        // Switching input off and on must not slide the banner back in.
        UICanvas.SetInteractable(true);
        Assert.Equal(400, Part<GuideQuestBanner>().Object.Rect.Shift.X);
    }
}

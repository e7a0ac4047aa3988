/*
 * Checks how teams are put together, for the march and for fights. Hunters are toggled by pressing
 * their faces, and the choice lives in the popup until it is confirmed, when it goes into the
 * presets of the record. The constructor adds all fighting hunters first, so that any of them can
 * be chosen.
 */
using LanternMarch.UI;
using LanternMarch.UITeam;
using LanternMarch.UserData;

namespace LanternMarch.Services.Tests;

public sealed class TeamSettingTests : PressTest
{
    static List<string>? Team(string set) => Record.hPresets.GetPreset(set);

    public TeamSettingTests()
    {
        foreach (var hunter in Hunters.CollectAllHunters(combatOnly: true)) Record.hunters.AddHunter(hunter);
    }

    [Fact]
    public void The_bearer_and_one_hunter_stay_and_six_are_enough()
    {
        UIID.Pop_TeamSetting.Open();
        // Neither of the two may leave: the bearer has to stay, and the Knight is the one hunter
        // left. Both presses change nothing.
        Toggle("bringer");
        Toggle("darkKnight");
        Assert.Equal(["darkKnight", "bringer"], Going());
        Assert.False(UIID.Pop_NoticeAlert.IsOpened());
        // Four more fill the six places, so the gumiho is refused both times. Once the Knight has
        // gone there is room for her.
        foreach (var hunter in (string[])["exorcist", "assassin", "witch", "ronin", "gumiho", "gumiho"]) Toggle(hunter);
        Assert.Contains("The procession is full", Read());
        Toggle("darkKnight");
        Toggle("gumiho");
        Assert.Equal(6, Going().Length);
        // The record still holds the two from the start, since nothing has been confirmed.
        Assert.Equal(2, Team("dosan")!.Count);

        var going = Going();
        Press("March with these");
        Assert.Equal(going, Team("dosan"));
        Assert.DoesNotContain("darkKnight", Team("dosan")!);
        Assert.Contains("The procession has changed.", Read());

        UIID.Pop_NoticeAlert.CloseAll();
        // Confirming the same team again must not announce a change.
        UIID.Pop_TeamSetting.Open();
        Press("March with these");
        Assert.DoesNotContain("The procession has changed.", Read());
    }

    [Fact]
    public void Teams_for_fights_are_their_own_and_one_hunter_is_enough()
    {
        UIID.Pop_TeamSettingDun.Open(HPresets.Kind.dun);
        Assert.Contains("4 of 6 places taken", Read());
        // Walks over a copy, so the loop does not depend on the list staying as it is. All four
        // are toggled off, but the last one has to stay.
        foreach (var hunter in Team("dun")!.ToArray()) Toggle(hunter);
        Press("Fight with these");
        Assert.Single(Team("dun")!);
        Assert.Equal(4, Team("pvp")!.Count);
        Assert.False(UIID.Pop_TeamSettingDun.IsOpened());
    }

    static string[] Going() => [.. UICanvas.main!.Object.FindDown<TeamSetting>()!.Going];

    void Toggle(string hunter)
    {
        // The popup for fights lists no bearer, so the index must be looked up in the list that
        // matches the popup now open.
        var isOfFight = UIID.Pop_TeamSettingDun.IsOpened();
        Press(Seen<HunterFace>()[Hunters.CollectAllHunters(isOfFight).IndexOf(hunter)]);
    }
}

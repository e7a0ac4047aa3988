/*
 * Checks what the hunters' page offers for a chosen hunter: raising him and taking it back, which
 * tab and popup are shown, and who can join next. Each test starts with the Knight chosen, as the
 * base constructor leaves it, and drives the page by pressing faces and captions. Results are read
 * partly from the record and partly from the labels and components below the canvas.
 */
using LanternMarch.UI;
using LanternMarch.UIHunters;
using LanternMarch.UserData;

namespace LanternMarch.Services.Tests;

public sealed class HuntersPageTests : HuntersPageTest
{
    [Fact]
    public void Essence_raises_a_hunter_and_his_skills_and_comes_back_for_jewels()
    {
        // One rebirth and one learned skill move the pair from (0, 1) to (1, 2). The refund has to
        // undo both, and essence must be back at the 9000 the base class gave, so neither cost may
        // be lost.
        Press("Rebirth level 1");
        Press("Skills");
        Press("Learn");
        Assert.Equal((1, 2), (Record.hunters.GetSamsaraLv(Knight), Record.skills.GetSkillsOf(Knight).Count));
        Press("Refund");
        Press("Take it back");
        Press("OK");
        Assert.Contains(UICanvas.main!.Object.FindAllDown<Label>(), label => label.Text == "Rebirth level 1");
        Assert.Equal((0, 1), (Record.hunters.GetSamsaraLv(Knight), Record.skills.GetSkillsOf(Knight).Count));
        Assert.Equal(9000, Record.bigset.essence);
        RestartAndCompare();
    }

    [Fact]
    public void Nobody_sells_rebirth_levels_to_the_lantern_bearer_who_never_fights()
    {
        Press(Face(Hunters.bringer));
        Assert.DoesNotContain(UICanvas.main!.Object.FindAllDown<Label>(), label => label.Text.StartsWith("Rebirth level"));
    }

    [Fact]
    public void The_page_opens_where_the_player_left_it_and_shows_of_each_hunter_what_he_has()
    {
        Press("Weapons");
        Assert.Equal((true, true), (Shows<Tab_Weapon_Info>(), Shows<Pop_Weapon_Info>()));
        Press(Face("assassin"));
        // The weapons tab stays chosen when the hunter changes, while the popup for a single
        // weapon is gone. The same three values are expected after the page is closed and opened
        // again, so hunter and tab are both remembered.
        Assert.Equal(("Assassin", true, false), (Name(), Shows<Tab_Weapon_Info>(), Shows<Pop_Weapon_Info>()));
        game.World.Input.PressBack();
        Assert.False(UIID.Pan_Hunters.IsOpened());
        UIID.Pan_Hunters.Open();
        game.Play();
        Assert.Equal(("Assassin", true, false), (Name(), Shows<Tab_Weapon_Info>(), Shows<Pop_Weapon_Info>()));
        Press(Face(Hunters.bringer));
        Assert.Equal(("Lantern Bearer", true, false), (Name(), Shows<Tab_Bringer_Info>(), Shows<Pop_HunterIntro>()));
        Press(Face("ronin"));
        // For the ronin, who has not been added to the record here, the introduction takes the
        // place of the info tab. The Knight afterwards shows the opposite pair.
        Assert.Equal(("Ronin", false, true), (Name(), Shows<Tab_Hunter_Info>(), Shows<Pop_HunterIntro>()));
        Press(Face(Knight));
        Assert.Equal(("Dark Knight", true, false), (Name(), Shows<Tab_Hunter_Info>(), Shows<Pop_HunterIntro>()));

        // The hunter's name is the last label below the portrait, so a label added after it would
        // break these checks.
        static string Name() => UICanvas.main!.Object.FindDown<PortraitController>()!.Object.FindAllDown<Label>()[^1].Text;
        static bool Shows<T>() where T : Component => UICanvas.main!.Object.FindAllDown<T>().Count > 0;
    }

    [Fact]
    public void The_page_tells_who_joins_next_until_all_are_there()
    {
        Assert.Equal("Next to join: <color=yellow>Rakshasa</color>, for 1,000 jewels", Next());
        // The hunters are added straight to the record, behind the page's back. Pressing a tab
        // makes the page show its content afresh before the line is looked for.
        foreach (var hunter in Hunters.CollectHunters(Hunters.Attr.buyable)) Record.hunters.AddHunter(hunter);
        Press("Skills");
        Assert.Null(Next());

        static string? Next() => UICanvas.main!.Object.FindAllDown<Label>().Find(label => label.Text.StartsWith("Next to join"))?.Text;
    }
}

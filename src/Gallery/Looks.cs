using LanternMarch.UIHunters;
using LanternMarch.UserData;

namespace LanternMarch.Gallery;

/// <summary>What else a screen shows, once the player presses something there: each look is a page of its own.</summary>
static class Looks
{
    internal static (string Name, Action Press)[] Of(UIID id) => id switch
    {
        UIID.Pan_Hunters =>
        [
            AsItOpens,
            ("_about", () => Turn("darkKnight", TAB_KIND.HUNTER)),
            ("_skills", () => Turn("darkKnight", TAB_KIND.SKILL)),
            ("_skills_long", () => Turn("demonHunter", TAB_KIND.SKILL)),
            ("_weapons", () => Turn("darkKnight", TAB_KIND.ITEM)),
            ("_weapons_long", () => Turn("exorcist", TAB_KIND.ITEM, "EX0503")),
            ("_story", () =>
            {
                Turn("darkKnight", TAB_KIND.HUNTER);
                UI.Models.Hunters.In.ToggleStory(true);
            }),
        ],
        _ => [AsItOpens],
    };

    static (string, Action) AsItOpens => ("", () => { });

    static void Turn(string hunter, TAB_KIND tab, string? weapon = null)
    {
        var page = UI.Models.Hunters.In;
        page.SelectHunter(hunter);
        page.SelectTab(tab);
        if (weapon != null && UserDataMan.data.weapons.HasWeapon(weapon)) page.SelectWeapon(weapon);
    }
}

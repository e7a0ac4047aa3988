/*
 * Maps a screen to its looks, each a name suffix and an action that brings the look about on the
 * open screen. Most actions click a tab, a slot or a button with a given text, and others change
 * the player's data or the page's model first. The helpers return actions and look up the main
 * canvas only when these run, so the list can be made before the screen is open.
 */
using LanternMarch.UI;
using LanternMarch.UIBoxes;
using LanternMarch.UIHunters;
using LanternMarch.UserData;

namespace LanternMarch.Gallery;

/// <summary>What else a screen shows, once the player presses something there: each look is a page of its own.</summary>
static class Looks
{
    /// <summary>
    /// An id without a case of its own gets just the look as it opens, whose suffix is empty.
    /// Tabs(3) gives that look, then _2 and _3, which click the tabs at index 1 and 2.
    /// </summary>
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
                // The hunter and the tab are chosen first, for the story is toggled on that same
                // page model.
                Turn("darkKnight", TAB_KIND.HUNTER);
                UI.Models.Hunters.In.ToggleStory(true);
            }),
        ],
        UIID.Pop_Inventory => [AsItOpens, ("_menu", () => UICanvas.main!.Object.FindAllDown<Item_Slot>()[3].Click())],
        UIID.Pop_Event => [
            AsItOpens, ("_book", Open(0)), ("_thanks", Open(1)), ("_bundle", Open(2)), ("_bought", () => { SellOut(); Open(2)(); }),
        ],
        UIID.Pop_MailBox => Tabs(2),
        UIID.Pop_Ranking => [AsItOpens, ("_full", Rankings.Write), ("_left_out", Rankings.LeaveOut)],
        UIID.Pop_ChatUserInformation => [AsItOpens, ("_told", Rankings.Tell)],
        UIID.Pop_Chatting => [AsItOpens, ("_full", Talk.Fill), ("_speaker", Talk.Touch), ("_blocked", Talk.Block)],
        UIID.Pop_Quest => Tabs(3),
        UIID.Pop_Shop => [.. Tabs(6), ("_sold_out", SellOut)],
        UIID.Pan_DungeonExploration => [AsItOpens, ("_rules", Press("Rules", "규칙")), ("_drawing", Press("Draw anew", "다시 뽑기"))],
        UIID.Pan_Pvp => [
            AsItOpens, ("_ranking", Press("Today's list", "오늘의 순위")), ("_rewards", Press("Rewards", "보상")), ("_rules", Press("Rules", "규칙")),
        ],
        _ => [AsItOpens],
    };

    /// <summary>The market after a player who bought all that he could.</summary>
    static void SellOut()
    {
        // A product with a limit of 3 is recorded three times; one with a limit of zero is passed
        // over.
        foreach (var product in Tables.Shop.Db.data.Values.Where(product => product.buyLimit > 0))
            for (var i = 0; i < product.buyLimit; i++) UserDataMan.data.shopInfo.RecordBought(product.id, TimeSvr.NowJs);
        // Ends on the second tab, so the screen needs at least two. The event's _bought look goes
        // on to the third.
        Open(1)();
    }

    /// <summary>The button with that writing, if it is there.</summary>
    static Action Press(string english, string korean) => () => UICanvas.main!.Object.FindAllDown<Label>()
        .Find(label => label.Text == Kit.Say(english, korean))?.Object.FindUp<Button>()!.Click();

    static (string, Action) AsItOpens => ("", () => { });

    static void Turn(string hunter, TAB_KIND tab, string? weapon = null)
    {
        var page = UI.Models.Hunters.In;
        page.SelectHunter(hunter);
        page.SelectTab(tab);
        // A weapon that the player lacks is skipped, and the page keeps the choice it had after
        // the tab was selected.
        if (weapon != null && UserDataMan.data.weapons.HasWeapon(weapon)) page.SelectWeapon(weapon);
    }

    /// <summary>A look for each tab.</summary>
    static (string, Action)[] Tabs(int count) => [AsItOpens, .. Enumerable.Range(1, count - 1).Select(tab => ($"_{tab + 1}", Open(tab)))];

    /// <summary>
    /// Counts tabs from zero. The screen must hold a TabRow with more than that many tabs when the
    /// action runs.
    /// </summary>
    static Action Open(int tab) => () => UICanvas.main!.Object.FindDown<TabRow>()!.Tabs[tab].Click();
}

/*
 * Shows the widgets that draw on a player's possessions. It makes a new player, gives him weapons
 * in different states, and only then builds the sheet, since the widgets are asked for by id and
 * not handed the data. Cost and Off prepare two widgets that need a step after they are made.
 */
using LanternMarch.UI;
using LanternMarch.UserData;
using static LanternMarch.Gallery.Sheet;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.Gallery;

/// <summary>Widgets that show what a player has, in the middle of his way.</summary>
static class PossessionsPage
{
    [Page("widgets_possessions")]
    internal static void Build()
    {
        // Must come before the weapons are fetched, so that they belong to the new player.
        Players.New();
        var weapons = UserDataMan.data.weapons;
        weapons.AddWeapon("DK0101", 1);
        weapons.AddWeapon("DK0200", 9);
        // Added with a count of zero and then transcended, for a slot unlike those of the two
        // weapons above. DK0600 in the sheet below isn't added here at all.
        weapons.AddWeapon("DK0500", 0);
        weapons.WeaponTranscend("DK0500");
        Show("가진 것 Possessions",
            Section("What something costs or brings; off, and off with an answer",
                DealButton(ButtonKind.Primary, Say("Sharpen", "벼리기"), "stone", "72"),
                DealButton(ButtonKind.Secondary, Say("Add a star", "초월"), "stoneCw", "20"),
                DealButton(ButtonKind.Price, Say("All levels", "모든 단계"), "jewel", "1,200"),
                Off(DealButton(ButtonKind.Primary, Say("Sharpen", "벼리기"), "stone", "72", () => ShortMsg.Show("Not enough whetstones")))),
            Section("Hunters",
                HunterFace("darkKnight"), HunterFace("witch"), HunterFace("rakshasa"), StepButton(isBack: true), StepButton(isBack: false),
                NamedButton("quest", Say("Story", "사연")), TicketCounter(TicketKind.pvp, Theme.Name), Cost()),
            Section("Weapons", Weapon_Slot("DK0100"), Weapon_Slot("DK0101"), Weapon_Slot("DK0200"), Weapon_Slot("DK0500"), Weapon_Slot("DK0600")),
            Section("A table", Table(360).With(
                Heading(Say("Alone", "혼자일 때"), Say("By nature", "타고난 힘")), Fact("Attack", "40"), Fact("Defence", "10"), Fact("Health", "420"))));
    }

    /// <summary>
    /// The widget gets its numbers through Refresh, once the part exists.
    /// </summary>
    static UICost Cost()
    {
        var cost = Part<UICost>();
        cost.Refresh(false, 30, 72, "");
        return cost;
    }

    /// <summary>
    /// Changes only LooksOff and leaves the button's action in place, so the one with a handler can
    /// still answer a press with its message.
    /// </summary>
    static DealButton Off(DealButton button)
    {
        button.LooksOff = true;
        return button;
    }
}

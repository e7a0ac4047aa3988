/*
 * Draws the field's interface over a scenery, with fixed texts and numbers instead of a running
 * fight. The page itself calls the overload with the moon variant; other callers can choose a
 * variant and a height. That overload makes the scenery, then one canvas with all the widgets, for
 * which Entry, Card and LockedCard build the repeated pieces.
 */
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.Gallery;

/// <summary>What lies over a fight: dark and quiet, for the field is the picture.</summary>
static class FieldPage
{
    /// <summary>
    /// The attribute stands on the overload without parameters, since a page is turned into a plain
    /// Action.
    /// </summary>
    [Page("field")]
    internal static void Build() => Build("moon");

    /// <summary>
    /// The variant is looked up by name among those of dosan, and height goes to the scenery
    /// unchanged.
    /// </summary>
    internal static void Build(string variant, float height = 0)
    {
        Scenery.Make(Place.Get("dosan"), Place.Get("dosan").Variant(variant), height);
        // Bars and labels are set apart from each other, so their numbers must be kept in step by
        // hand: 18/30 goes with 0.6, and 62% with 0.62. The card with level 9999 and cost 123.4K
        // tries the longest texts, and the soul shares run from 0 to 1.
        new SceneObject("Field").Add<Canvas>(c => c.Layer = "UI_0").With(
            Ornament("edge_shade").Dock(Align.Bottom, 200),
            Ornament("toast_bar").Width(352).At(Align.Top, 0, 12).With(Label("도산 Dosan 1-24", Theme.Name).At(Align.Top, 0, 8)),
            Bar("progress", 0.7f, 176).At(Align.Top, -8, 64),
            Row(gap: 28).At(Align.TopRight, 16, 20).With(
                CurrencyPill("jewel", "2,480", more: () => { }), CurrencyPill("soul", "36.2K"), CurrencyPill("essence", "815").Width(100)),
            Column(gap: 12).At(Align.TopLeft, 16, 100).With(
                RoundButton("gift", size: 48).With(Badge()),
                RoundButton("mail", size: 48).With(Badge()),
                RoundButton("ranking", size: 48),
                RoundButton("sleep", size: 48)),
            Piece("hud_panel").Size(72, 392).At(Align.TopRight, 16, 80).With(
                Column(gap: 8, Align.Top).Fill(0, 8, 0, 0).With(
                    Entry("hunters", "헌터"), Entry("inventory", "가방"), Entry("shop", "상점"),
                    Entry("dungeon", "던전"), Entry("duel", "결투"), Entry("rebirth", "환생"))),
            Piece("hud_panel").Size(256, 56).At(Align.BottomRight, 16, 100).With(
                Icon("quest", 40).At(Align.Left, 10),
                Label("해골 30마리 처치", Theme.Text).At(Align.TopLeft, 60, 7),
                Bar("progress", 0.6f, 128).At(Align.TopLeft, 60, 33),
                Label("18/30", Theme.Small).At(Align.BottomRight, 12, 7)),
            Column(gap: 4).At(Align.BottomLeft, 132, 68).With(
                Row().Width(130).With(Label("FEVER", Theme.Text.In(Theme.Lantern)).Grow(), Label("62%", Theme.Text)),
                Bar("fever", 0.62f, 132, thin: false)),
            Row(gap: 16).At(Align.BottomLeft, 288, 36).With(
                Card("darkKnight", 42, "120", 1), Card("ronin", 39, "90", 0.72f), Card("gumiho", 41, "150", 0.45f),
                Card("witch", 36, "110", 0.88f), Card("exorcist", 9999, "123.4K", 0), LockedCard("Lv 60")));
    }

    /// <summary>
    /// Icon above name, for the menu at the right edge. The panel has a fixed height, so a further
    /// entry needs room there.
    /// </summary>
    static Column Entry(string icon, string name) =>
        Column(gap: 2, Align.Top).With(Icon(icon, 36), Label(name, Theme.Small.In(Theme.Paper)));

    static HunterCard Card(string hunter, int level, string cost, float souls)
    {
        var card = HunterCard();
        // The portrait is found as the hunter's name with _bust, such as ronin_bust. Without the
        // atlas, null is passed on as the sprite.
        card.Show(World.Current.Content.Sprites.Atlas("hunterFace")?.Find(hunter + "_bust"), level, cost);
        card.ShowSouls(souls);
        return card;
    }

    /// <summary>
    /// Calls ShowLocked in place of Show, so the card is given no portrait, level or cost, only the
    /// text that says when it opens.
    /// </summary>
    static HunterCard LockedCard(string unlocks)
    {
        var card = HunterCard();
        card.ShowLocked(unlocks);
        return card;
    }
}

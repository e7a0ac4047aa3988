using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.Desktop.Showcase;

/// <summary>What lies over a fight: dark and quiet, for the field is the picture.</summary>
static class FieldPage
{
    static readonly (string Id, int Level, string Cost, float Souls)[] hunters =
        [("darkKnight", 42, "120", 1), ("ronin", 39, "90", 0.72f), ("gumiho", 41, "150", 0.45f), ("witch", 36, "110", 0.88f), ("exorcist", 9999, "123.4K", 0)];

    internal static void Build()
    {
        Scenery.Build("dosan", "moon");
        Row team;
        new SceneObject("Field").Add<Canvas>(c => c.Layer = "UI_0").With(
            Ornament("edge_shade").Dock(Align.Bottom, 200),
            Ornament("toast_bar").Width(352).At(Align.Top, 0, 12).With(Label("도산 Dosan 1-24", Theme.Name).At(Align.Top, 0, 8)),
            Bar("progress", 0.7f, 176).At(Align.Top, -8, 64),
            Row(gap: 28).At(Align.TopRight, 16, 20).With(
                CurrencyPill("jewel", "2,480", more: () => { }), CurrencyPill("soul", "36.2K"), CurrencyPill("essence", "815").Width(100)),
            Column(gap: 12).At(Align.TopLeft, 16, 100).With(
                RoundButton("gift", size: 48).With(Badge()), RoundButton("mail", size: 48).With(Badge()), RoundButton("ranking", size: 48), RoundButton("sleep", size: 48)),
            Menu("hunters 헌터", "inventory 가방", "shop 상점", "dungeon 던전", "duel 결투", "rebirth 환생").At(Align.TopRight, 16, 80),
            Piece("hud_panel").Size(256, 56).At(Align.BottomRight, 16, 100).With(
                Icon("quest", 40).At(Align.Left, 10),
                Label("해골 30마리 처치", Theme.Text).At(Align.TopLeft, 60, 7),
                Bar("progress", 0.6f, 128).At(Align.TopLeft, 60, 33),
                Label("18/30", Theme.Small).At(Align.BottomRight, 12, 7)),
            Column(gap: 4).At(Align.BottomLeft, 132, 68).With(
                Row().Width(130).With(Label("FEVER", Theme.Text.In(Theme.Lantern)).Grow(), Label("62%", Theme.Text)), Bar("fever", 0.62f, 132, thin: false)),
            team = Row(gap: 16).At(Align.BottomLeft, 288, 36));
        foreach (var hunter in hunters) team.With(Card(hunter.Id, hunter.Level, hunter.Cost, hunter.Souls));
        var locked = HunterCard();
        locked.ShowLocked("Lv 60");
        team.With(locked);
    }

    static HunterCard Card(string id, int level, string cost, float souls)
    {
        var card = HunterCard();
        card.Show(World.Current.Content.Sprites.Atlas("hunterFace")?.Find(id + "_bust"), level, cost);
        card.ShowSouls(souls);
        return card;
    }

    static Column Menu(params ReadOnlySpan<string> entries)
    {
        var menu = Column(gap: 8, Align.Top).Padding(8, 8, 8, 8).Width(72).Also<Column, Image>(i => i.Sprite = World.Current.Content.Sprites.Find("ui/hud_panel"));
        foreach (var entry in entries)
            menu.With(Column(gap: 2, Align.Top).With(Icon(entry.Split(' ')[0], 36), Label(entry.Split(' ')[1], Theme.Small.In(Theme.Paper))));
        return menu;
    }
}

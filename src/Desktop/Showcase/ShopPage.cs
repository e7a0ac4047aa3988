using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.Desktop.Showcase;

/// <summary>A screen that fills the window: the night market.</summary>
static class ShopPage
{
    internal static void Build() => new SceneObject("Shop").Add<Canvas>(c => c.Layer = "UI_0").With(
        Picture(World.Current.Content.Sprites.Find("backdrop/gumsu")).Fill(),
        Header("shop", "야시장", "Night Market", () => { },
            CurrencyPill("jewel", "2,480", more: () => { }), CurrencyPill("soul", "36.2K"), CurrencyPill("essence", "815")),
        SpeechBubble("어서 와. 영혼도 받아.").At(Align.TopLeft, 100, 96),
        Piece("hud_panel").Size(304, 56).At(Align.BottomLeft, 24, 32).With(Row().Fill(20, 0, 20, 0).With(
            Label("새 물건 New stock", Theme.Text.In(Theme.Bone)).Grow(), Countdown(Time.UtcNow.AddHours(11.4), Theme.Button.In(Theme.Lantern)))),
        Shelves().At(Align.TopLeft, 368, 92),
        Piece("window_panel").Size(912, 564).At(Align.TopLeft, 352, 140).With(Goods()));

    static TabRow Shelves()
    {
        var tabs = Tabs(140, 52, gap: 8, "추천", "보석", "영혼", "소환", "재료", "상자");
        string[] icons = ["gift", "jewel", "soul", "ticket", "stone", "chest_closed"];
        for (var i = 0; i < icons.Length; i++) tabs.Tabs[i].Icon = World.Current.Content.Sprites.Find($"ui/icon_{icons[i]}");
        return tabs;
    }

    static ScrollView Goods() => Scroll(Column(gap: 8).Padding(14, 14, 14, 14).With(
        Package("chest_open", 6, "새벽 출정 꾸러미", "Dawn March Bundle", PriceButton("₩ 33,000"), "한정 1/1", "-60%", ("jewel", "3,000"), ("ticket", "30"), ("transcend_stone", "5")),
        Package("jewel", 5, "보석 한 자루", "Sack of Jewels", PriceButton("₩ 12,000"), "", "", ("jewel", "1,200"), ("soul", "50K")),
        Package("essence", 4, "환생의 꽃", "Rebirth Bloom", PriceButton("900", "jewel"), "한정 2/3", "", ("essence", "400"), ("stone", "250")),
        Package("ticket", 3, "소환부 열 장", "Ten Summon Slips", PriceButton("480", "jewel"), "한정 5/5", "", ("ticket", "10"), ("skull_coin", "100")),
        Package("soul", 2, "아주 길고 끝이 보이지 않는 이름을 가진 꾸러미", "A Package Whose Name Is Longer Than Its Row", PriceButton("123,456,789", "jewel"), "한정 100/100", ""))).Fill(6);

    static Image Package(string icon, int grade, string name, string secondName, TextButton price, string left, string sale, params ReadOnlySpan<(string Icon, string Amount)> holds)
    {
        var isLit = sale != "";
        if (isLit) price.Kind = ButtonKind.Primary;
        var slot = ItemSlot(96);
        slot.Show(World.Current.Content.Sprites.Find($"ui/icon_{icon}"), grade);
        Row things;
        var row = RowFrame(isLit).Height(124).With(
            slot.At(Align.TopLeft, 16, 14),
            Row(gap: 12).Dock(Align.Top, 30, left: 132, top: 20, right: 300).With(
                Label(name, Theme.Heading).OneLine(smallest: 14), Label(secondName, Theme.Text.In(Theme.Mist)).OneLine(smallest: 12)),
            things = Row(gap: 8).At(Align.TopLeft, 132, 60),
            Label(left, Theme.Text.In(Theme.Bone)).At(Align.TopRight, 212, 56),
            price.Size(176, 56).At(Align.TopRight, 16, 38),
            isLit ? Tag(sale).At(Align.TopRight, 16, 8) : null);
        foreach (var (thing, amount) in holds) things.With(AmountChip(thing, amount));
        return row;
    }
}

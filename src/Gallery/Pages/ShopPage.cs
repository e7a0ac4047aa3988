/*
 * Builds the night market from literal prices, names and counts, without connecting a player.
 * Build stacks the backdrop, header, speech bubble, stock panel, tabs and a scrolling window of
 * packages. Each package starts as the Rect that Bundle makes, and Package lays contents, price
 * and sale tag over it. The two methods place their parts in the same row, so their offsets depend
 * on each other.
 */
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.Gallery;

/// <summary>A screen that fills the window: the night market.</summary>
static class ShopPage
{
    /// <summary>
    /// Five rows of 124, four gaps of 8 and the padding at both ends make 668, more than the 540
    /// left inside the window, so the list has something to scroll. The last row joins an overlong
    /// name with an empty list of contents.
    /// </summary>
    [Page("shop")]
    internal static void Build() => new SceneObject("Shop").Add<Canvas>(c => c.Layer = "UI_0").With(
        Picture(World.Current.Content.Sprites.Find("backdrop/gumsu")).Fill(),
        Header("shop", "야시장 Night Market", () => { },
            CurrencyPill("jewel", "2,480", more: () => { }), CurrencyPill("soul", "36.2K"), CurrencyPill("essence", "815")),
        SpeechBubble("어서 와. 영혼도 받아.").At(Align.TopLeft, 100, 96),
        Piece("hud_panel").Size(304, 56).At(Align.BottomLeft, 24, 32).With(
            Row().Fill(20, 0, 20, 0).With(
                Label("새 물건 New stock", Theme.Text.In(Theme.Bone)).Grow(),
                Countdown(Time.UtcNow.AddHours(11.4), Theme.Button.In(Theme.Lantern)))),
        Shelves().At(Align.TopLeft, 368, 92),
        Piece("window_panel").Size(912, 564).At(Align.TopLeft, 352, 140).With(
            Scroll(Column(gap: 8).Padding(8).With(
                Package(Bundle("chest_open", 6, "새벽 출정 꾸러미", "Dawn March Bundle", "한정 1/1"), PriceButton("₩ 33,000"), sale: "-60%",
                    AmountChip("jewel", "3,000"), AmountChip("ticket", "30"), AmountChip("transcend_stone", "5")),
                Package(Bundle("jewel", 5, "보석 한 자루", "Sack of Jewels", ""), PriceButton("₩ 12,000"), sale: null,
                    AmountChip("jewel", "1,200"), AmountChip("soul", "50K")),
                Package(Bundle("essence", 4, "환생의 꽃", "Rebirth Bloom", "한정 2/3"), PriceButton("900", "jewel"), sale: null,
                    AmountChip("essence", "400"), AmountChip("stone", "250")),
                Package(Bundle("ticket", 3, "소환부 열 장", "Ten Summon Slips", "한정 5/5"), PriceButton("480", "jewel"), sale: null,
                    AmountChip("ticket", "10"), AmountChip("skull_coin", "100")),
                Package(Bundle("soul", 2, "아주 길고 끝이 보이지 않는 이름을 가진 꾸러미", "A Package Whose Name Is Longer Than Its Row", "한정 100/100"),
                    PriceButton("123,456,789", "jewel"), sale: null))).Fill(12)));

    /// <summary>
    /// Six tabs of 140 and five gaps of 8 make 880. Starting at 368, they leave 16 on either side
    /// of the window, which runs from 352 to 1264.
    /// </summary>
    static TabRow Shelves()
    {
        var shelves = Tabs(140, 52, gap: 8, "추천", "보석", "영혼", "소환", "재료", "상자");
        string[] icons = ["gift", "jewel", "soul", "ticket", "stone", "chest_closed"];
        // Icons meet tabs by position, so titles and icons must keep the same order and number.
        for (var i = 0; i < icons.Length; i++) shelves.Tabs[i].Icon = Sprite($"icon_{icons[i]}");
        return shelves;
    }

    /// <summary>What a package is, without its price.</summary>
    static Rect Bundle(string icon, int grade, string name, string secondName, string left)
    {
        // The slot ends at 16 + 96 = 112. The names start at 132, in line with the contents that
        // Package adds below them.
        var slot = ItemSlot(96);
        slot.Show(Sprite($"icon_{icon}"), grade);
        return Area().Fill().With(
            slot.At(Align.TopLeft, 16, 14),
            Row(gap: 12).Dock(Align.Top, 30, left: 132, top: 20, right: 300).With(
                Label(name, Theme.Heading).OneLine(smallest: 14), Label(secondName, Theme.Text.In(Theme.Mist)).OneLine(smallest: 14)),
            Label(left, Theme.Text.In(Theme.Bone)).At(Align.TopRight, 212, 56));
    }

    static Image Package(Rect bundle, TextButton price, string? sale, params ReadOnlySpan<Component?> things)
    {
        // A sale shows in three places: the button's kind, the lit frame and the tag. Without one
        // the button keeps the kind it came with and null stands in for the tag.
        if (sale != null) price.Kind = ButtonKind.Primary;
        return RowFrame(isLit: sale != null).Height(124).With(
            bundle,
            Row(gap: 8).At(Align.TopLeft, 132, 60).With(things),
            price.Size(176, 56).At(Align.TopRight, 16, 38),
            sale == null ? null : Tag(sale).At(Align.TopRight, 16, 8));
    }
}

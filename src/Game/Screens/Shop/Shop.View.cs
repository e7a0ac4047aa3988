/*
 * Builds the market: a header with balances, the merchant, a row of tab buttons and a panel with
 * one component for each tab. The shelves array ties these together, as a button and its shelf
 * share an index. Pressing a button makes the merchant comment, while the Opened event leads to
 * OpenTab, which shows one shelf and hides the rest.
 */
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;
using TabKind = LanternMarch.UIData.Shop.ShopKind;

namespace LanternMarch.UIShop;

partial class Shop
{
    /// <param name="Line">What the merchant says about it.</param>
    /// <param name="Coins">What it takes besides jewels and money.</param>
    sealed record Shelf(TabKind Kind, string Name, string Icon, Component Tab, int Line, bool TakesMoney, params CurrencyPill[] Coins);

    Shelf[] shelves;
    /// <summary>
    /// The same object as the Tab of the hunters' shelf. OpenTab and Comment compare with it to
    /// treat that shelf differently.
    /// </summary>
    HunterPackage hunterPack;
    TabRow tabs;
    /// <summary>
    /// The jewel pill is in no shelf's Coins, so OpenTab leaves it alone. The other three show only
    /// with a shelf that lists them.
    /// </summary>
    CurrencyPill txtJewel, txtSkullCoin, txtHellCoin, txtTeamCoin;
    Talker npc;
    Image objNotice;

    protected override void Build()
    {
        (txtSkullCoin, txtHellCoin, txtTeamCoin) = (CurrencyPill("skullCoin"), CurrencyPill("hellCoin"), CurrencyPill("teamCoin"));
        // The order here is the order of the buttons. It needn't follow the enum's numbers, since
        // Open searches by Kind.
        shelves =
        [
            new(TabKind.helldom, Say("Boxes", "뽑기"), "chest_closed", Part<HellDomPackage>(), 1011229, false, txtSkullCoin),
            new(TabKind.special, Say("Bundles", "꾸러미"), "gift", Part<SpecialPackage>(), 1011230, true),
            new(TabKind.hunter, Say("Hunters", "사냥꾼"), "hunters", hunterPack = Part<HunterPackage>(), 1011240, true),
            new(TabKind.passive, Say("Boons", "축복"), "power", Part<PassivePackage>(), 1011260, false),
            new(TabKind.jewel, Say("Jewels", "보석"), "jewel", Part<JewelPackage>(), 1011270, true),
            new(TabKind.coin, Say("Coins", "주화"), "teamCoin", Part<CoinPackage>(), 1011280, false, txtHellCoin, txtTeamCoin),
        ];
        // The tabs' fill of -10 undoes the mask's inset of 10, so they still span the whole panel.
        this.With(Page(NightMarket,
            Header("shop", Say("Night market", "야시장"), Close, txtSkullCoin, txtHellCoin, txtTeamCoin,
                txtJewel = CurrencyPill("jewel", more: () => Open(TabKind.jewel))).With(
                objNotice = Shelves.TestPurchases().At(Align.Centre)),
            npc = Talker("merchant", NPCKind.shop, 0.86f).Dock(Align.Left, 352, top: 72),
            tabs = Tabs(140, 52, gap: 8, [.. shelves.Select(shelf => shelf.Name)]).At(Align.TopLeft, 370, 92),
            Piece("window_panel").Size(912, 564).At(Align.TopLeft, 352, 140).With(
                // Cuts off the tabs where they slide in from the side.
                Area().Fill(10).Also<Rect, Mask>().With([.. shelves.Select(shelf => shelf.Tab.Fill(-10).Hidden())]))));
        foreach (var (i, shelf) in shelves.Index())
        {
            tabs.Tabs[i].Icon = Sprite($"icon_{shelf.Icon}");
            // Each pass has its own shelf variable, so each button keeps its own shelf.
            tabs.Tabs[i].Clicked += () => Comment(shelf);
        }
        // No tab is open yet: OnOpen chooses one.
        tabs.Open = -1;
        // Subscribed only after Open is set to -1, so that this can't reach OpenTab with an index
        // outside the array.
        tabs.Opened += tab => OpenTab(shelves[tab]);
        hunterPack.Chosen += ChooseHunter;
        npc.TouchLines =
        [
            Say("Hands off, that is a sample.", "손대지 마세요. 견본이에요."),
            Say("Looking is free. For now.", "구경은 공짜예요. 아직은요."),
            Say("The hat is not for sale. Unless you insist.", "모자는 안 팔아요. 정 그러시면 모르지만."),
            Say("Fair prices. Ask anybody who works here.", "정직한 가격이에요. 여기 일하는 사람한테 물어보세요."),
        ];
        npc.AnnoyedLine = Say(1011290);
    }
}

/*
 * Checks how shop rows are read: what a category string says, what a product costs and how often
 * it sells, and which unlock rank its contents call for. The first and last tests swap made-up
 * rows in through Fill, as the lookups of Shop are static and search the whole table. The price
 * test needs no table, since those methods work on the product alone.
 */
using LanternMarch.Tables;

namespace LanternMarch.Tests;

public class ShopTests : TableTest
{
    /// <summary>
    /// The category serves as key and id too, so a lookup's result can be told by its id.
    /// Categories must differ, as ToDictionary throws on a repeated key.
    /// </summary>
    static Shop.DataSet Products(params string[] categories) =>
        new() { data = categories.ToDictionary(category => category, category => new Shop.Data { id = category, category = category }) };

    [Fact]
    public void A_category_says_section_hunter_slot_and_count()
    {
        // The hunter's letters come in both cases, and both rows must be found for the witch. The
        // last row has a count that is no number.
        Fill<Shop>(Products("hunter.wc.own", "hunter.WC.single", "hunter.RN", "alive.03", "helldom.0210", "helldom.02x"));

        Assert.Equal(ShopKind.helldom, Shop.GetKind("helldom.0210"));
        Assert.Equal(["hunter.wc.own"], Shop.GetHunters("witch", isOwn: true).Select(pack => pack.id));
        Assert.Equal(["hunter.WC.single"], Shop.GetHunters("witch", isOwn: false).Select(pack => pack.id));
        Assert.Equal("alive.03", Shop.GetDataAlivePack(3)!.id);
        // The four digits split in two: 0210 is slot 02 and count 10.
        Assert.Equal((2, 10), (Shop.GetHellDomSlotType(Shop.Get("helldom.0210")!), Shop.GetHellDomCountType(Shop.Get("helldom.0210")!)));
        Assert.Empty(TakeLog());

        // A count that can't be parsed becomes 0 and is logged; it doesn't throw.
        Assert.Equal(0, Shop.GetHellDomCountType(Shop.Get("helldom.02x")!));
        Assert.Null(Shop.GetDataAlivePack(4));
        Assert.Equal(["Error: GetHellDomSlotIdx ParseError ", "Error: NoMatching AlivePack 4"], TakeLog());
    }

    [Fact]
    public void Prices_climb_to_their_limit_and_limits_end_the_sale()
    {
        var product = new Shop.Data { price = 100, priceAdd = 50, priceMax = 300, buyLimit = 3 };
        // 100 + 2 * 50 = 200, while 100 + 5 * 50 = 350 is cut to priceMax, 300.
        Assert.Equal((200, 300), (product.GetPassivePrice(2), product.GetPassivePrice(5)));
        // A priceMax left at 0 means no ceiling.
        Assert.Equal(350, new Shop.Data { price = 100, priceAdd = 50 }.GetPassivePrice(5));
        Assert.Equal((true, false), (product.CheckBuyLimit(2), product.CheckBuyLimit(3)));
        // A buyLimit left at 0 means no limit, while a limit of 3 ends the sale at 3 bought.
        Assert.True(new Shop.Data().CheckBuyLimit(999));
        Assert.Equal("100", product.GetPriceString("4.99 €"));
        product.payKind = PayKind.cash;
        // Cash products show the store's own price text, and fall back on the number when that
        // text is empty.
        Assert.Equal(("4.99 €", "100"), (product.GetPriceString("4.99 €"), product.GetPriceString("")));
    }

    [Fact]
    public void A_box_opens_with_what_lies_in_it()
    {
        Fill<ItemBox>(new ItemBox.DataSet
        {
            data =
            {
                ["outer"] = new() { new ItemBox.Box { id = "inner", count = 1 }, new ItemBox.Bigset { id = "hellCoin", range = [1] } },
                ["inner"] = new() { new ItemBox.Sacrifice { range = [1] } },
            },
        });
        Fill<Unlock>(new Unlock.DataSet { data = { ["altar"] = new() { require = 30 }, ["expedit"] = new() { require = 20 } } });
        Fill<Shop>(new Shop.DataSet
        {
            data =
            {
                ["box"] = new() { buyTargetID = "outer" },
                ["coins"] = new() { buyKind = BuyKind.bigset, buyTargetID = "outer" },
            },
        });

        // For "box" the rank is the altar's 30, so the target is opened as a box. "coins" names
        // the same target but as a bigset, so nothing is opened and the rank stays 0.
        Assert.Equal((30, 0), (Shop.GetUnlockRank("box"), Shop.GetUnlockRank("coins")));
    }
}

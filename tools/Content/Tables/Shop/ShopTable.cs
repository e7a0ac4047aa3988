using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.Content;

/// <summary>The shop's products, except hunters' packages and boons.</summary>
static class ShopTable
{
    static readonly Dictionary<string, Words> bundles = new()
    {
        ["start"] = ("First steps", "첫걸음 꾸러미"), ["daily"] = ("Today's basket", "오늘의 바구니"),
        ["temple"] = ("Tea with the monk", "스님과 차 한잔"), ["smith"] = ("Blacksmith's day off", "대장장이 쉬는 날"),
        ["rebirth"] = ("Reserved seats", "예약석"), ["city"] = ("Night in the city", "풍도의 밤"),
    };

    static readonly Words[] jewels =
    [
        ("A pinch of jewels", "보석 한 줌"), ("A handful of jewels", "보석 두 줌"), ("A heap of jewels", "보석 무더기"),
        ("A pouch of jewels", "보석 주머니"), ("A chest of jewels", "보석함"), ("A treasure", "보석 산더미"),
    ];

    public static void Fill(TableBook book)
    {
        AddLottery(book, "bone", "helldom.01", ("Box of bones", "뼈다귀 상자"), PayKind.skullCoin, Balance.BoneLottery);
        AddLottery(book, "jewel", "helldom.02", ("Box of stars", "별 상자"), PayKind.jewel, Balance.JewelLottery);

        foreach (var (id, money, contents, count, period) in Balance.SpecialBundles)
            book.Sell($"special_{id}", $"special.{id}", bundles[id], Contents.Read(contents)).For(PayKind.cash, money).Limit(count, period);

        foreach (var (i, (money, contents)) in Balance.AliveBundles.Index())
            book.Sell($"alive{i + 1:00}", $"alive.{i + 1:00}", new Words("Road bundle {0}", "행군 꾸러미 {0}").With(i + 1),
                    Contents.Read(contents))
                .For(PayKind.cash, money).Limit(1, ShopRecType.count);

        // The category is also the picture's name.
        foreach (var (i, (count, money)) in Balance.JewelPacks.Index())
            book.Sell($"jewels{i + 1}", $"jewel.{i + 1}", jewels[i], BuyKind.asset, nameof(AssetKind.jewel), count).For(PayKind.cash,
                money);

        AddUrn(book);
    }

    /// <summary>The product with ten boxes must follow directly on the one with a single box.</summary>
    static void AddLottery(TableBook book, string id, string slot, Words name, PayKind pay, Balance.Lottery lottery)
    {
        book.Sell($"lottery_{id}", $"{slot}01", name, Draw(lottery, 1)).For(pay, lottery.Price);
        book.Sell($"lottery_{id}10", $"{slot}10", name, Draw(lottery, 10)).For(pay, lottery.PriceOfTen);
    }

    static ItemBox.RandPick Draw(Balance.Lottery lottery, int times) => new()
    {
        rates = [.. lottery.Prizes.Select(prize => prize.Weight)], ids = [.. lottery.Prizes.Select(prize => prize.What)],
        counts = [.. lottery.Prizes.Select(prize => prize.Count)], pickCount = times,
    };

    static void AddUrn(TableBook book)
    {
        Words urn = ("Urn of offerings", "제물 항아리");
        BoxLook.Offerings(urn, ("Offerings", "제물"), Balance.OfferingsPerUrn)
            .Add(book, BoxIds.Offerings, Contents.Read($"offering {Balance.OfferingsPerUrn}"));
        book.Sell("urn", "coin.urn", urn, BuyKind.itemBox, BoxIds.Offerings).For(PayKind.hellCoin, Balance.UrnHellCoins);
    }
}

using LanternMarch.Network;
using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.UserData;

namespace LanternMarch.UIData;

/// <summary>A product as every shelf shows it, and what the player can do with it now.</summary>
public sealed class Product
{
    const int SoldOut = 1011650, FromRank = 1011660, MustJoin = 1011460;

    readonly Tables.Shop.Data row;

    /// <param name="between">What stands between a hunter's name and the rest: a line break where there is room for two lines.</param>
    public Product(Tables.Shop.Data row, string between = " ")
    {
        this.row = row;
        name = Tables.Shop.GetName(row, between);
        var (limit, bought) = (Tables.Shop.GenUILimitInfo(packID), Record.shopInfo.GetBoughtCount(packID, TimeSvr.NowJs));
        limitText = limit.hasLimit ? SayLeft(Math.Max(0, limit.maxBuyCount - bought)) : "";
        offer = MakeOffer();
        if (FindLock() is { } locked) offer = offer with { obstacle = locked };
        else if (limit.hasLimit && bought >= limit.maxBuyCount)
            offer = offer with { obstacle = StringTools.ToLang(SoldOut), returns = limit.isTimer ? GetReturn() : null };
    }

    public string packID => row.id;
    public string name { get; }
    public Offer offer { get; }

    /// <summary>How often it can still be bought; empty if there is no limit.</summary>
    public string limitText { get; }

    /// <summary>What it gives, line by line.</summary>
    public List<PreviewBox.Data> elems => new PreviewBox().CollectContentInfos(row.buyTargetID, 1).infos;

    static UserDataCore Record => UserDataMan.data;

    /// <summary>Requests the purchase. If it costs money, the store takes that first.</summary>
    public void Buy()
    {
        if (row.buyKind == BuyKind.itemBox) Logic_Network.In.RequestBuyBox(packID);
        else Logic_Network.In.RequestBuyStuff(packID);
    }

    string SayLeft(int count) => row.resetType switch
    {
        ShopRecType.day => Kit.Say($"{count} left today", $"오늘 {count}번 남음"),
        ShopRecType.week => Kit.Say($"{count} left this week", $"이번 주 {count}번 남음"),
        _ => Kit.Say($"{count} left", $"{count}번 남음"),
    };

    Offer MakeOffer() => row.payKind switch
    {
        PayKind.cash => new(GetStorePrice()),
        PayKind.jewel or PayKind.skullCoin => Offer.In($"{row.payKind}", row.price, Record.asset.Get($"{row.payKind}")),
        _ => Offer.In($"{row.payKind}", row.price, Record.bigset.Get($"{row.payKind}")),
    };

    /// <summary>The store's price or, until the store has told it, the one in the table, in won.</summary>
    string GetStorePrice() => QuonIAP.HasInstance && QuonIAP.In.HasProduct(packID) ? QuonIAP.In.GetPriceStr(packID) : $"₩ {row.price:N0}";

    string? FindLock()
    {
        var rank = ShopLocks.GetOpenRank(row);
        if (Record.stageInfo.GetTeamRank() < rank) return StringTools.ToLangForm(FromRank, rank);
        return ShopLocks.GetMissingHunter(Record, row) is { } hunter
            ? $"{StringTools.ToLang(Actor.Get(hunter)!.nameLangID)}\n{StringTools.ToLang(MustJoin)}"
            : null;
    }

    /// <summary>
    /// When the product can be bought again. The record counts whole seconds, so one is added: any earlier, the limit isn't reset yet.
    /// </summary>
    DateTime GetReturn() => Time.UtcNow.AddSeconds(Record.shopInfo.GetRemainedTime(packID, TimeSvr.NowJs) + 1);
}

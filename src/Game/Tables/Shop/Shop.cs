namespace LanternMarch.Tables;

/// <summary>Everything there is to buy, and at what price.</summary>
public sealed partial class Shop : TableBase<Shop, Shop.DataSet>
{
    public const string TASSET_SPEED2X = "etc_spd2x", TASSET_SPEED3X = "etc_spd3x", BUY_SOUL_AD = "etc_soulAd";
    public const string USERBUFF_AUTOLV = "etc_autoLv", USERBUFF_SPD3X = "spd3x";

    const int WaitFor = 1007660;

    public sealed class DataSet : DataBase
    {
        public Dictionary<string, Data> data = [];
        internal Dictionary<ShopKind, Data[]> byKind = [];

        internal override void MakeIndex() => byKind = Enum.GetValues<ShopKind>()
            .ToDictionary(kind => kind, kind => data.Values.Where(row => row.category.Contains(kind.ToString())).ToArray());
    }

    public static Data? Get(string id) => Find(Db.data, id);

    /// <summary>The products whose category names the section anywhere.</summary>
    public static IReadOnlyList<Data> GetDatas(ShopKind kind) => Db.byKind[kind];

    /// <summary>Fails for a category that begins with no section's name.</summary>
    public static ShopKind GetKind(string productId) =>
        PrimTools.ToEnum<ShopKind>(Db.data[productId].category.Split('.')[0], ignoreCase: true);

    public static bool NeedIAP(string product) => Get(product)?.NeedIAP() ?? false;
    public static int GetPassivePrice(string id, int lv) => Get(id)?.GetPassivePrice(lv) ?? 0;
    public static int Get3XSpeedPrice() => Get(TASSET_SPEED3X)?.price ?? 0;

    /// <summary>The team rank that opens a box for sale, because what lies in it is of no use before; 0 for none.</summary>
    public static int GetUnlockRank(string id)
    {
        if (Get(id) is not { buyKind: BuyKind.itemBox } row) return 0;
        var box = ItemBox.Get(row.buyTargetID);
        var rank = 0;
        if (box.HasKeyWord(ItemBox.Keyword.sacrifice)) rank = Math.Max(rank, Unlock.GetRequire(nameof(Unlock.UnlockID.altar)));
        if (box.HasTicket(TicketKind.elite)) rank = Math.Max(rank, Unlock.GetRequire(nameof(Unlock.UnlockID.pungdo)));
        if (box.HasBigset(BigsetKind.hellCoin)) rank = Math.Max(rank, Unlock.GetRequire(nameof(Unlock.UnlockID.expedit)));
        return rank;
    }

    public static string MakeWaitTimeText(int hour, int min, int sec) => MakeWaitTimeText(new TimeSpan(hour, min, sec));
    public static string MakeWaitTimeText(TimeSpan ts) => StringTools.ToLangForm(WaitFor, TimeTools.ToText(ts, 0));
}

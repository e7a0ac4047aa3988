namespace LanternMarch.Network.Packet;

/// <summary>The store's ids of a purchase in cash. The same payment sent again changes nothing.</summary>
public sealed class Payment
{
    public string transaction = "", payId = "";
}

public sealed class BuyBoxReq : ReqData
{
    public string product = "";
    public HashSet<string> hints = [];
    public ShopRecType rtype;
    public BuyParam? param;
    public Payment? pay;
}

public sealed class BuyBoxRes : ResData
{
    public string product = "";

    /// <summary>What was in the box.</summary>
    public RewardBox? unpacked;

    /// <summary>The same payment came before: there is nothing to add.</summary>
    public bool? again;
}

/// <summary>Buys a product that is no box.</summary>
public sealed class BuyStuffReq : ReqData
{
    public string product = "";
    public BuyKind buy;
    public ShopRecType rtype;
    public BuyParam? param;
    public Payment? pay;
}

public sealed class BuyStuffRes : ResData
{
    public string product = "";

    /// <inheritdoc cref="BuyBoxRes.again"/>
    public bool? again;
}

public sealed class BuyParam
{
    /// <summary>When the ad that paid for it was shown.</summary>
    public long? s;

    /// <summary>The souls of one delivery of the bringer, for products that give souls.</summary>
    public BigNum? bn;
}

public sealed class OpenItemReq : ReqData
{
    /// <summary>Null opens every box that is held.</summary>
    public string? box;

    /// <summary>Null opens all of that kind.</summary>
    public int? count;
    public HashSet<string> hints = [];
}

public sealed class OpenItemRes : ResData
{
    public RewardBox unpacked = new();

    // What was opened; both null if it was everything.
    public string? box;
    public int? count;
}

/// <summary>Reports how much time of the speed boosts was used.</summary>
public sealed class ConsumeTAssetReq : ReqData
{
    /// <summary>Seconds.</summary>
    public DicLong tasset = [];

    public Dictionary<string, object?> MakeDic() =>
        tasset.Where(used => used.Value > 0).ToDictionary(used => used.Key, object? (used) => new Plus(-used.Value));
}

public sealed class ConsumeTAssetRes : ResData;

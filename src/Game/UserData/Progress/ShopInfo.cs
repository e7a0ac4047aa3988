using LanternMarch.Tables;

namespace LanternMarch.UserData;

/// <summary>What was bought and when, for limits and waiting times. A period that has ended is cleared when someone asks.</summary>
public partial class ShopInfo : IUserData
{
    // When the days' and the weeks' records begin, in milliseconds since 1970; 0 until someone asks.
    public long tsDay, tsWeek;

    /// <summary>By the names of <see cref="ShopRecType"/>, then by product: how many, or when it was last bought.</summary>
    public readonly DicT<DicLong> rec = [];

    /// <summary>Null if nothing of that kind was recorded, unless an empty one may be added.</summary>
    public DicLong? GetDic(ShopRecType recType, bool allowAdd = false) => allowAdd ? GetAddDic(recType) : rec.Get(recType.ToString());

    /// <summary>The same for a product's kind of record.</summary>
    public DicLong? GetBuyDic(string id, bool allowAdd = false) => GetDic(GetRecType(id), allowAdd);

    public void RecordBought(string id, long now)
    {
        var recType = GetRecType(id);
        // Without this, the next reading would clear this purchase together with those of the last period.
        ClearPastPeriod(recType, now);
        switch (recType)
        {
            // The reply to a purchase may come after the period of the purchase was cleared.
            case ShopRecType.day when now < tsDay:
            case ShopRecType.week when now < tsWeek: break;
            case ShopRecType.ts: GetAddDic(recType)[id] = now; break;
            case ShopRecType.day or ShopRecType.week or ShopRecType.count: GetAddDic(recType).AddVal(id, 1); break;
        }
    }

    /// <summary>Only what was paid in cash is summed.</summary>
    public void RecordTotalPay(PayKind payKind, int price)
    {
        if (price > 0 && payKind == PayKind.cash)
            GetAddDic(ShopRecType.sum).AddVal(payKind.ToString(), price);
    }

    public long GetTotalPay(PayKind payKind) => GetDic(ShopRecType.sum)?.Get(payKind.ToString()) ?? 0;

    DicLong GetAddDic(ShopRecType recType) => rec.GetAdd(recType.ToString(), _ => []);

    static ShopRecType GetRecType(string id) => Shop.Get(id)?.resetType ?? ShopRecType.NONE;

    public void Copy(IUserData data)
    {
        var other = (ShopInfo)data;
        (tsDay, tsWeek) = (other.tsDay, other.tsWeek);
        rec.Set(other.rec);
    }

    public void Init() => SetEmptyData();
    public void SetStartData() => SetEmptyData();

    public void SetEmptyData()
    {
        rec.Clear();
        tsDay = tsWeek = 0;
    }
}

using LanternMarch.Tables;

namespace LanternMarch.UserData;

/// <summary>What was bought and when, for limits and waiting times. A period that has ended is cleared when someone asks.</summary>
public partial class ShopInfo : IUserData
{
    public const int KOREA_MIDNIGHT_HOUR = TimeTools.UTC_MIDNIGHT_KR;
    public const DayOfWeek WEEKLY_RESET_DAY = DayOfWeek.Sunday;

    // When the days' and the weeks' records were last cleared, in milliseconds since 1970; 0 until someone asks.
    public long tsDay, tsWeek;

    /// <summary>By the names of <see cref="ShopRecType"/>, then by product: how many, or when it was last bought.</summary>
    public readonly DicT<DicLong> rec = [];

    /// <summary>Null for a product without a limit.</summary>
    public DicLong? GetDic(ShopRecType recType, bool allowAdd) =>
        allowAdd ? rec.GetAdd(recType.ToString(), _ => []) : rec.Get(recType.ToString());

    public DicLong? GetBuyDic(string id, bool allowAdd) => GetDic(GetRecType(id), allowAdd);

    public void RecordBought(string id, long now)
    {
        switch (GetRecType(id))
        {
            case ShopRecType.ts: GetBuyDic(id, true)![id] = now; break;
            case ShopRecType.day or ShopRecType.week or ShopRecType.count: GetBuyDic(id, true)!.AddVal(id, 1); break;
        }
    }

    /// <summary>Only what was paid in cash is summed.</summary>
    public void RecordTotalPay(PayKind payKind, int price)
    {
        if (price > 0 && payKind == PayKind.cash)
            GetDic(ShopRecType.sum, true)!.AddVal(payKind.ToString(), price);
    }

    public long GetTotalPay(PayKind payKind) => GetDic(ShopRecType.sum, true)!.Get(payKind.ToString());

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

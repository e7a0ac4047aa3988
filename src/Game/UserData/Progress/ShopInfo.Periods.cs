using LanternMarch.Tables;

namespace LanternMarch.UserData;

// Days and weeks end at midnight in Korea. Where now is 0, the time of TimeSvr counts.
public partial class ShopInfo
{
    public const int KOREA_MIDNIGHT_HOUR = TimeTools.UTC_MIDNIGHT_KR;
    public const DayOfWeek WEEKLY_RESET_DAY = DayOfWeek.Sunday;

    /// <summary>What is recorded of a product in its current period; null for nothing.</summary>
    public long? GetRecVal(string id, long now = 0)
    {
        now = Resolve(now);
        if (Shop.Get(id) is not { } product || GetDic(product.resetType) is not { } records || !records.ContainsKey(id))
            return null;
        ClearPastPeriod(product.resetType, now);
        if (product.resetType == ShopRecType.ts && GetWaitingSec(product, records[id], now) <= 0)
            records.Remove(id);
        return records.HasValue(id) ? records[id] : null;
    }

    /// <summary>Purchases in the current period; of a product with a waiting time, 1 while it runs.</summary>
    public int GetBoughtCount(string id, long now = 0)
    {
        if (GetRecVal(id, now) is not { } recorded)
            return 0;
        return GetRecType(id) == ShopRecType.ts ? 1 : (int)recorded;
    }

    /// <summary>Seconds until the product's record clears; 0 without a record.</summary>
    public int GetRemainedTime(string id, long now = 0)
    {
        now = Resolve(now);
        if (GetRecVal(id, now) is not { } recorded)
            return 0;
        return GetRecType(id) switch
        {
            ShopRecType.ts => GetWaitingSec(Shop.Get(id)!, recorded, now),
            ShopRecType.day or ShopRecType.week => TimeTools.ToSec(GetPeriod(GetRecType(id), now).end - now),
            _ => 0,
        };
    }

    void ClearPastPeriod(ShopRecType recType, long now)
    {
        if (recType == ShopRecType.day) ClearPastPeriod(recType, ref tsDay, now);
        if (recType == ShopRecType.week) ClearPastPeriod(recType, ref tsWeek, now);
    }

    void ClearPastPeriod(ShopRecType recType, ref long since, long now)
    {
        var start = GetPeriod(recType, now).start;
        if (since >= start) return;
        if (since > 0) GetDic(recType)?.Clear();
        since = start;
    }

    static (long start, long end) GetPeriod(ShopRecType recType, long now)
    {
        var time = ConvertJsTime.ToDateTime(now);
        var isWeek = recType == ShopRecType.week;
        var end = ConvertJsTime.ToJsTime(isWeek
            ? TimeTools.GetNextWeek(time, WEEKLY_RESET_DAY, KOREA_MIDNIGHT_HOUR, 0, 0)
            : TimeTools.GetNextTime(time, KOREA_MIDNIGHT_HOUR, 0, 0));
        return (end - TimeTools.ONE_DAY_MIL * (isWeek ? 7 : 1), end);
    }

    static int GetWaitingSec(Shop.Data product, long boughtAt, long now) => product.resetVal - TimeTools.ToSec(now - boughtAt);
    static long Resolve(long now) => now == 0 ? TimeSvr.NowJs : now;
}

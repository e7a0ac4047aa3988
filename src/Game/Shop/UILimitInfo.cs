using LanternMarch.Tables;

namespace LanternMarch;

/// <summary>How often a product may be bought: so many times in such a period.</summary>
/// <param name="isTimer">The limit begins again after each period.</param>
public sealed record UILimitInfo(bool hasLimit, bool isTimer, int baseTime, string timeUnit, int maxBuyCount, string maxCntUnit)
{
    const int Day = 21190, Week = 21200, Account = 21220, Times = 21230;

    public static UILimitInfo Generate(ShopRecType resetType, int maxCount, int baseTime)
    {
        var period = resetType switch
        {
            ShopRecType.day => Day,
            ShopRecType.week => Week,
            ShopRecType.count => Account,
            _ => 0,
        };
        return period == 0
            ? new(false, false, baseTime, "", maxCount, "")
            : new(true, period != Account, baseTime, StringTools.ToLang(period), maxCount, StringTools.ToLang(Times));
    }
}

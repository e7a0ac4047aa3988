using LanternMarch.Tables;

namespace LanternMarch;

/// <summary>How often a product may be bought, in words: so many times in such a period.</summary>
public sealed record UILimitInfo(bool hasLimit, bool isTimer, int baseTime, string timeUnit, int maxBuyCount, string maxCntUnit)
{
    const int Day = 21190, Week = 21200, Account = 21220, Times = 21230;

    /// <summary>"2× / 1w (0/2)"; nothing without a limit.</summary>
    public string ToText(int buyCount) =>
        hasLimit ? $"{maxBuyCount}{maxCntUnit} / {baseTime}{timeUnit} ({buyCount}/{maxBuyCount})" : "";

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

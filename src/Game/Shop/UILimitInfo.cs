using LanternMarch.Tables;

namespace LanternMarch;

/// <summary>How often a product may be bought, and whether the time gives it back.</summary>
/// <param name="phrase">The text that says how many are left.</param>
public sealed record UILimitInfo(bool hasLimit, bool isTimer, int maxBuyCount, int phrase)
{
    const int LeftToday = 21230, LeftThisWeek = 21200, Left = 21220;

    /// <summary>"2 left this week"; nothing without a limit.</summary>
    public string ToText(int buyCount) => hasLimit ? StringTools.ToLangForm(phrase, Math.Max(0, maxBuyCount - buyCount)) : "";

    public static UILimitInfo Generate(ShopRecType resetType, int maxCount) => resetType switch
    {
        ShopRecType.day => new(true, true, maxCount, LeftToday),
        ShopRecType.week => new(true, true, maxCount, LeftThisWeek),
        ShopRecType.count => new(true, false, maxCount, Left),
        _ => new(false, false, maxCount, 0),
    };
}

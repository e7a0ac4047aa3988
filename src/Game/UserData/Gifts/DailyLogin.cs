using System.Text.Json.Serialization;
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.Gift;

/// <summary>The attendance book: one gift a day, from local midnight on.</summary>
public sealed class DailyLogin : DataCount
{
    [JsonIgnore] public int step => GetStep(maxStep);
    [JsonIgnore] public int maxStep => Rules.Db.data.giftDailyLoginStep;

    public static DailyLogin GetCurrent(Gifts gifts) => GetCurrent<DailyLogin>(gifts, Kind.dailyLogin);

    public static bool IsClaimable(Gifts gifts, long now) => GetCurrent(gifts).IsClaimable(now);
    public bool IsClaimable(long now) => count == 0 || TimeTools.IsNextLocalTime(created, now, 0);

    public static string MakeRewardId(int step) => MakeRewardId(Kind.dailyLogin, step);

    /// <summary>Gives the item box to open; empty if the gift must wait.</summary>
    public static string Claim(Gifts gifts, long now)
    {
        var gift = GetCurrent(gifts);
        if (!gift.IsClaimable(now))
            return "";
        gift.claimed = now;
        return MakeRewardId(gift.step);
    }
}

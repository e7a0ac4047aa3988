using System.Text.Json.Serialization;
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.Gift;

/// <summary>A present that comes after a while, each step with a wait of its own.</summary>
public sealed class Present : DataCount
{
    /// <summary>How a present is claimed.</summary>
    public sealed class Param
    {
        /// <summary>How often its box is opened: more than once after an advertisement.</summary>
        public int m;

        /// <summary>When the advertisement was shown.</summary>
        public long? s;
    }

    [JsonIgnore] public int step => GetStep(maxStep);
    [JsonIgnore] public int maxStep => waitTimes.Count;

    /// <summary>Seconds, for each step.</summary>
    [JsonIgnore] public IReadOnlyList<int> waitTimes => Rules.Db.data.giftPresentTime;

    public static Present GetCurrent(Gifts gifts) => GetCurrent<Present>(gifts, Kind.present);

    /// <summary>Milliseconds.</summary>
    public long GetTotalWaitTime() => waitTimes[step] * TimeTools.ONE_SEC_MIL;

    /// <summary>Milliseconds left, below zero when the wait is over.</summary>
    public long CalcWaitTime(long now) => created + GetTotalWaitTime() - now;

    /// <summary>Seconds left, -1 when the wait is over.</summary>
    public int CalcWaitSec(long now) => Math.Max(-1, TimeTools.ToSec(CalcWaitTime(now)));

    /// <summary>By how much an advertisement multiplies the present.</summary>
    public int GetMulVal() => Rules.Db.data.giftPresentAdMul[step];

    public static bool IsClaimable(Gifts gifts, long now) => GetCurrent(gifts).IsClaimable(now);
    public bool IsClaimable(long now) => count == 0 || CalcWaitTime(now) < 0;

    public string MakeRewardId() => MakeRewardId(Kind.present, step);

    /// <inheritdoc cref="DailyLogin.Claim"/>
    public static string Claim(Gifts gifts, long now)
    {
        var gift = GetCurrent(gifts);
        if (!gift.IsClaimable(now))
            return "";
        gift.claimed = now;
        return gift.MakeRewardId();
    }
}

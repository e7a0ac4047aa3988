using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.Gift;

/// <summary>
/// One gift in each window of the local day. A window ends where the next one begins; none is open from midnight until the
/// first one begins.
/// </summary>
public sealed class HourlyLogin : DataCount
{
    const int HoursPerDay = 24;

    public static HourlyLogin GetCurrent(Gifts gifts) => GetCurrent<HourlyLogin>(gifts, Kind.hourlyLogin);

    public static long CalcStartTime(long now, int startHour) =>
        ConvertJsTime.ToJsTime(TimeTools.GetLastMidnight(ConvertJsTime.ToLocalTime(now)).AddHours(startHour));

    /// <summary>The window that is open, -1 for none.</summary>
    public static int CalcHourlyIdx(long now)
    {
        for (var i = 0; i < Rules.Db.data.giftHourlyLoginStart.Length; i++)
            if (GetStart(now, i) <= now && now <= GetStart(now, i + 1))
                return i;
        return -1;
    }

    public static long GetNextStartHour(long now) => GetStart(now, CalcHourlyIdx(now) + 1);

    public bool IsClaimable(long now) => CalcHourlyIdx(now) is >= 0 and var window && created < GetStart(now, window);

    /// <inheritdoc cref="DailyLogin.Claim"/>
    public static string Claim(Gifts gifts, long now) => GetCurrent(gifts).Claim(now);

    /// <inheritdoc cref="DailyLogin.Claim"/>
    public string Claim(long now)
    {
        CountClaim();
        if (!IsClaimable(now))
            return "";
        claimed = now;
        return MakeRewardId(Kind.hourlyLogin, CalcHourlyIdx(now));
    }

    /// <summary>After the last window comes tomorrow's first.</summary>
    static long GetStart(long now, int window)
    {
        var hours = Rules.Db.data.giftHourlyLoginStart;
        return CalcStartTime(now, window < hours.Length ? hours[window] : hours[0] + HoursPerDay);
    }
}

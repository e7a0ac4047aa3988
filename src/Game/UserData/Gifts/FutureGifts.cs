using LanternMarch.UserData;

namespace LanternMarch.Gift;

public static class FutureGifts
{
    /// <summary>Sets future dates back to now. They come from a clock that was set wrong, and would lock the gifts until then.</summary>
    public static void ClampDates(this Gifts gifts, long now)
    {
        foreach (var key in gifts.Keys.ToArray())
        {
            if (Read(gifts, key) is not { } gift) continue;
            gift.created = Math.Min(gift.created, now);
            if (gift is DataCount counted) counted.claimed = Math.Min(counted.claimed, now);
        }
    }

    static Data? Read(Gifts gifts, string key) => key switch
    {
        nameof(Kind.hourlyLogin) => gifts.ConvData<HourlyLogin>(key),
        nameof(Kind.present) => gifts.ConvData<Present>(key),
        nameof(Kind.dailyLogin) => gifts.ConvData<DailyLogin>(key),
        _ => gifts.ConvData<FirstEvent>(key),
    };
}

using LanternMarch.Gift;
using LanternMarch.UserData;

namespace LanternMarch.Services;

/// <summary>
/// Times that lie ahead come back to now. They come from a clock that was set wrong once, and would keep gifts and tickets
/// locked until it is right.
/// </summary>
static class FutureTimes
{
    internal static void BringBack(FunctionCall call)
    {
        var (record, now) = (call.Record, call.Now);
        foreach (var ticket in record.tickets.Values) ticket.ts = Math.Min(ticket.ts, now);
        record.gifts.ClampDates(now);
        record.playInfo.samTime = Math.Min(record.playInfo.samTime, now);
        record.shopInfo.tsDay = Math.Min(record.shopInfo.tsDay, now);
        record.shopInfo.tsWeek = Math.Min(record.shopInfo.tsWeek, now);
        if (record.shopInfo.GetDic(ShopRecType.ts) is { } boughtAt)
            foreach (var product in boughtAt.Keys) boughtAt[product] = Math.Min(boughtAt[product], now);
        foreach (var kind in Enum.GetValues<TimeStamps.Kind>())
            if (call.GetStamp(kind) > now) call.Stamp(kind);
        // Otherwise he would stand in a league to come, and be paid for no duel until then.
        if (call.DuelWeek is { } week && new League(week.group).Week.Start > now) call.DuelWeek = null;
    }
}

using System.Text.Json;
using LanternMarch.Gift;
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.Playthrough;

/// <summary>Compares two records of one player.</summary>
static class Mirror
{
    /// <summary>The sections that differ, each with both of its texts.</summary>
    internal static List<string> FindDifferences(UserDataCore own, UserDataCore saved, long now)
    {
        ReadAll(own, now);
        ReadAll(saved, now);
        var there = saved.Export();
        return
        [
            .. from section in own.Export()
               where !IsSame(section.Value, there[section.Key])
               select $"{section.Key}\n  game  {section.Value}\n  saved {there[section.Key]}",
        ];
    }

    /// <summary>Big numbers differ in their last digits, when the same prices were paid in another order.</summary>
    static bool IsSame(JsonElement a, JsonElement b)
    {
        if (a.ValueKind != JsonValueKind.Object || b.ValueKind != JsonValueKind.Object) return JsonElement.DeepEquals(a, b);
        if (a.TryGetProperty("u", out _) && b.TryGetProperty("u", out _)) return RecordJson.Read<BigNum>(a) == RecordJson.Read<BigNum>(b);
        return a.GetPropertyCount() == b.GetPropertyCount()
            && a.EnumerateObject().All(entry => b.TryGetProperty(entry.Name, out var other) && IsSame(entry.Value, other));
    }

    /// <summary>Reading changes a record: time is worked out, and what was never there begins. So both are read alike.</summary>
    static void ReadAll(UserDataCore record, long now)
    {
        foreach (var kind in Tables.Tickets.Db.data.Keys) record.tickets[kind].CalcFreeCount(now);
        foreach (var product in Shop.Db.data.Keys) record.shopInfo.GetBoughtCount(product, now);
        // A period without a purchase has no beginning.
        if (record.shopInfo.GetDic(ShopRecType.day) is null or { Count: 0 }) record.shopInfo.tsDay = 0;
        if (record.shopInfo.GetDic(ShopRecType.week) is null or { Count: 0 }) record.shopInfo.tsWeek = 0;
        foreach (var theme in Themes.Db.data.Keys) record.stageInfo.GetMaxStage(theme);
        foreach (var hunter in record.hunters.OwnHunters) record.skills.GetSkillsOf(hunter);
        foreach (var quest in Quest.Db.data.Keys) record.quests.GetAdd(quest);
        HourlyLogin.GetCurrent(record.gifts);
        DailyLogin.GetCurrent(record.gifts);
        Present.GetCurrent(record.gifts);
    }
}

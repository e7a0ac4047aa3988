using LanternMarch.UserData;

namespace LanternMarch;

/// <summary>Hunters of the player who stay at home while others fight for him, in a duel or in the temple.</summary>
public static class Reserve
{
    /// <summary>Places that stand empty although one of them could take it.</summary>
    public static int CountEmptyPlaces(UserDataCore record, HPresets.Kind team) =>
        Math.Min(Constant.RULES.MAX_STAGE_MEMBER - Going(record, team).Count, AtHome(record, team).Count());

    /// <summary>The one with the most rebirths, if somebody with fewer goes.</summary>
    public static string? FindStronger(UserDataCore record, HPresets.Kind team) =>
        AtHome(record, team).MaxBy(record.hunters.GetSamsaraLv) is { } best
        && Going(record, team).Exists(id => record.hunters.GetSamsaraLv(id) < record.hunters.GetSamsaraLv(best)) ? best : null;

    static List<string> Going(UserDataCore record, HPresets.Kind team) => record.hPresets.GetPreset(team) ?? [];

    static IEnumerable<string> AtHome(UserDataCore record, HPresets.Kind team) =>
        record.hunters.MakeOwnHunterList(combatOnly: true).Except(Going(record, team));
}

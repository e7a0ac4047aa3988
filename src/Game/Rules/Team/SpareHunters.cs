using LanternMarch.UserData;

namespace LanternMarch;

/// <summary>Which of the player's hunters could take a place in a line-up for duels or the dungeon, but are not in it.</summary>
public static class SpareHunters
{
    /// <summary>How many empty places of the line-up could be filled.</summary>
    public static int CountEmptyPlaces(UserDataCore record, HPresets.Kind team) =>
        Math.Min(Constant.RULES.MAX_STAGE_MEMBER - LineUp(record, team).Count, Spare(record, team).Count());

    /// <summary>The spare hunter with the highest rebirth level, if somebody in the line-up has a lower one.</summary>
    public static string? FindStronger(UserDataCore record, HPresets.Kind team) =>
        Spare(record, team).MaxBy(record.hunters.GetSamsaraLv) is { } best
        && LineUp(record, team).Exists(id => record.hunters.GetSamsaraLv(id) < record.hunters.GetSamsaraLv(best)) ? best : null;

    static List<string> LineUp(UserDataCore record, HPresets.Kind team) => record.hPresets.GetPreset(team) ?? [];

    static IEnumerable<string> Spare(UserDataCore record, HPresets.Kind team) =>
        record.hunters.MakeOwnHunterList(combatOnly: true).Except(LineUp(record, team));
}

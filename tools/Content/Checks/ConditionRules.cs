using LanternMarch.Tables;
using static LanternMarch.ConditionKind;

namespace LanternMarch.Content.Checks;

/// <summary>
/// Quests, unlocks and emblems wait for what the game reports to CondiMan. A condition that nobody reports isn't met while the game runs.
/// </summary>
static class ConditionRules
{
    /// <summary>
    /// What is reported, by kind and event number, and what the report is about: a row of a table, one of some names, or
    /// nothing.
    /// </summary>
    static readonly Dictionary<(ConditionKind, int), object?> reports = new()
    {
        [(sam, 0)] = null, [(sam, 1)] = "x1 x2", [(sam, 2)] = TableKind.Themes,
        [(kill, 0)] = null, [(kill, 1)] = "common normal sky", [(kill, 2)] = TableKind.Themes,
        [(pvp, 0)] = null, [(dun, 0)] = null, [(dun, 3)] = null,
        [(soulLv, 1)] = TableKind.Actor, [(samLv, 1)] = TableKind.Actor,
        [(weaponGet, 0)] = null, [(weaponGet, 1)] = "normal magic rare unique legend epic", [(weaponGet, 2)] = TableKind.Actor,
        [(weaponCw, 0)] = null, [(weaponCw, 1)] = TableKind.Weapon,
        [(weaponLv, 0)] = null, [(weaponLv, 1)] = TableKind.Weapon, [(weaponLv, 2)] = TableKind.Actor,
        [(weaponPreset, 0)] = null,
        [(weaponEquip, 0)] = null, [(weaponEquip, 1)] = TableKind.Weapon, [(weaponEquip, 2)] = TableKind.Actor,
        [(skillLv, 1)] = TableKind.Skill, [(skillLv, 2)] = TableKind.Actor,
        [(stage, 0)] = null, [(stage, 1)] = TableKind.Themes,
        [(teamRank, 0)] = null, [(teamName, 0)] = null, [(emblem, 0)] = null, [(emblem, 1)] = TableKind.Emblem,
        [(teamSetting, 1)] = TableKind.Actor, [(teamSetting, 2)] = TableKind.Actor, [(teamSetting, 3)] = TableKind.Actor,
        [(fever, 0)] = null, [(present, 0)] = null, [(quest, 1)] = "daily achievement challenge", [(attendance, 0)] = null,
        [(hellPsv, 1)] = TableKind.PassivePack, [(hunter, 0)] = TableKind.Actor, [(npcTouch, 1)] = "dun shop pvp events",
        [(mail, 0)] = null, [(inventory, 0)] = null, [(ad, 0)] = null, [(account, 0)] = null,
        [(helldom, 0)] = null, [(helldom, 1)] = null, [(helldom, 10)] = null, [(helldom, 2)] = null, [(helldom, 20)] = null,
        [(ui, 0)] = "teamSettingStage teamSettingDun teamSettingPvp powerSaving mail weeklyRanking chat attendance shop",
    };

    public static IEnumerable<Fault> QuestsWaitForWhatIsReported(WrittenTables t) =>
        t.Rows<Quest.Data>().SelectMany(row => Check(t, row, row.Data.conditionKind, row.Data.eventNo, row.Data.target,
            row.Data.require.requires.DefaultIfEmpty().Max()));

    public static IEnumerable<Fault> UnlocksWaitForWhatIsReported(WrittenTables t) =>
        t.Rows<Unlock.Data>().SelectMany(row => Check(t, row, row.Data.conKind, row.Data.eventNo, row.Data.target, row.Data.require));

    public static IEnumerable<Fault> EmblemsWaitForWhatIsReported(WrittenTables t) =>
        t.Rows<Emblem.Data>().SelectMany(row => Check(t, row, row.Data.conKind, row.Data.eventNo, row.Data.target, row.Data.require));

    static IEnumerable<Fault> Check<T>(WrittenTables t, Row<T> row, ConditionKind kind, int eventNo, string target, int require)
    {
        if (kind == NONE) yield break;
        if (!reports.TryGetValue((kind, eventNo), out var about))
            yield return row.Wrong($"waits for {kind} {eventNo}, which {nameof(ConditionRules)} doesn't list as reported");
        else if (about is TableKind table && !t.KeysOf(table).Contains(target))
            yield return row.Wrong($"target \"{target}\": {kind} {eventNo} is about a row of {table}");
        else if (about is string names && !names.Split(' ').Contains(target))
            yield return row.Wrong($"target \"{target}\": one of {names}");
        else if (CapOf(t, kind, eventNo, target) is var cap && require > cap)
            yield return row.Wrong(require, $"{cap} is the highest {kind} there is");
    }

    /// <summary>The highest value that a condition of this kind can reach.</summary>
    static int CapOf(WrittenTables t, ConditionKind kind, int eventNo, string target) => (kind, eventNo) switch
    {
        (samLv or skillLv, 1) => t.Rules.maxSamLv,
        (soulLv, 1) => t.Rules.maxSoulLv,
        (weaponCw, 1) => t.Rules.maxItemCwLv,
        (weaponLv, 1) => t.HighestWeaponLevel,
        (hellPsv, 1) => t.Rows<PassivePack.Data>().Find(row => row.Key == target)?.Data.maxLv ?? 0,
        _ => int.MaxValue,
    };
}

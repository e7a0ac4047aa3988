/*
 * Checks that stats, skills and weapons fit together: ids agree with their fields, grades stay in
 * range, and each stat that is raised has values up to the grade that raises it. The rules on
 * starting skills and on the weapon ladder go through the fighters list, so a new combat hunter is
 * demanded there at once. The two rules on values look up Stat rows by statID and pass over stats
 * without a row.
 */
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.Content.Checks;

/// <summary>Figures, and the skills and weapons that raise them.</summary>
static class SkillRules
{
    static readonly List<string> fighters = Hunters.CollectAllHunters(combatOnly: true);

    /// <summary>
    /// NONE and MAX are left out, as they need no figures of their own.
    /// </summary>
    public static IEnumerable<Fault> EveryStatHasARow(WrittenTables t) =>
        t.Demand(TableKind.Stat, Enum.GetNames<STAT>().Except([nameof(STAT.NONE), "MAX"]));

    /// <summary>
    /// Goes by the order of the STAT enum: an active skill is checked only if its member stands
    /// between these two.
    /// </summary>
    public static IEnumerable<Fault> ActiveSkillsHaveRoomForTheirParameters(WrittenTables t) => t.Rows<Stat.Data>()
        .Where(row => row.Data.statID is >= STAT.DARKKNIGHT_ACTIVE_01 and <= STAT.FALLENANGEL_ACTIVE_02)
        .Where(row => row.Data.skillStartVals.Length < 12 || row.Data.skillAddVals.Length < 12)
        .Select(row => row.Wrong("skillStartVals and skillAddVals need 12 entries: reading goes past the skill's own grade"));

    public static IEnumerable<Fault> SkillIdsTellHunterGradeAndPlace(WrittenTables t) => t.Rows<Skill.Data>()
        .Where(row => row.Key != Skills.ComposeSkillId(row.Data.hunterID, row.Data.grade, row.Data.gradeIndex))
        .Select(row => row.Wrong("its id is the hunter's code, the grade and the place in it, two digits each"));

    /// <summary>
    /// Grades count from 1 but places in a grade from 0, so a gradeIndex equal to Skill.MaxPerGrade
    /// is already too high. The 7 and 5 in the message are plain text and must be changed along
    /// with the constants.
    /// </summary>
    public static IEnumerable<Fault> SkillsFitIntoTheirGrades(WrittenTables t) => t.Rows<Skill.Data>()
        .Where(row => row.Data.grade is < 1 or > EssenceCost.GRADE_MAX || row.Data.gradeIndex is < 0 or >= Skill.MaxPerGrade)
        .Select(row => row.Wrong(row.Data.grade, "7 grades with 5 skills each at the most"));

    /// <summary>
    /// Exactly two active skills in grade 1 and none above it; one more in grade 2 is a fault even
    /// if the first two are right.
    /// </summary>
    public static IEnumerable<Fault> EveryFighterStartsWithTwoActiveSkills(WrittenTables t) => fighters
        .Where(hunter => t.Rows<Skill.Data>().Count(row => row.Data is { type: SKILL_TYPE.Active, grade: 1 } && row.Data.hunterID == hunter) != 2
            || t.Rows<Skill.Data>().Exists(row => row.Data is { type: SKILL_TYPE.Active, grade: > 1 } && row.Data.hunterID == hunter))
        .Select(hunter => new Fault(TableKind.Skill, "", $"{hunter} needs two active skills, both in grade 1"));

    public static IEnumerable<Fault> SkillsRaiseAStatThatHasValuesForTheirGrade(WrittenTables t)
    {
        // statID must be unique among the rows, or ToDictionary throws.
        var stats = t.Rows<Stat.Data>().ToDictionary(row => row.Data.statID, row => row.Data);
        // Both lists need an entry for each grade, so the shorter one decides: 3 starts and 2 adds
        // reach grade 2, and a skill of grade 3 is a fault. The var pattern matches each time and
        // just names the two lists.
        return t.Rows<Skill.Data>()
            .Where(row => stats.TryGetValue(row.Data.statID, out var stat)
                && ValuesOf(stat, row.Data.hunterID) is var (starts, adds) && Math.Min(starts.Length, adds.Length) < row.Data.grade)
            .Select(row => row.Wrong(row.Data.statID, $"its row in Stat has no skill values for grade {row.Data.grade}"));
    }

    /// <summary>
    /// Demands an id for each fighter, grade and place; grades run from 1 and places from 0, as in
    /// the weapon ids.
    /// </summary>
    public static IEnumerable<Fault> WeaponsFormALadderWithoutAGap(WrittenTables t) => t.Demand(TableKind.Weapon,
        from hunter in fighters
        from grade in Enumerable.Range(1, WeaponGrade.MAX_GRADE)
        from index in Enumerable.Range(0, Weapon.PerGrade)
        select Weapons.ComposeWeaponId(hunter, grade, index));

    public static IEnumerable<Fault> WeaponIdsTellHunterGradeAndPlace(WrittenTables t) => t.Rows<Weapon.Data>()
        .Where(row => row.Key != Weapons.ComposeWeaponId(row.Data.hunter, row.Data.grade, row.Data.gradeIndex))
        .Select(row => row.Wrong(row.Data.grade, "its id tells another hunter, grade or place"));

    /// <summary>
    /// Looks at eight options per weapon, so one weapon can yield several faults. An option whose
    /// stat has no row in Stat, such as an unused one, is passed over.
    /// </summary>
    public static IEnumerable<Fault> WeaponsRaiseStatsThatHaveValuesForTheirGrade(WrittenTables t)
    {
        var stats = t.Rows<Stat.Data>().ToDictionary(row => row.Data.statID, row => row.Data);
        return
            from row in t.Rows<Weapon.Data>()
            from stat in new[]
            {
                row.Data.opt_01, row.Data.opt_02, row.Data.opt_03, row.Data.opt_04,
                row.Data.opt_own_01, row.Data.opt_own_02, row.Data.opt_own_03, row.Data.opt_own_04,
            }
            where stats.TryGetValue(stat, out var values) && Math.Min(values.weaponStartVals.Length, values.weaponAddVals.Length) < row.Data.grade
            select row.Wrong($"{stat}: its row in Stat has no weapon values for grade {row.Data.grade}");
    }

    /// <summary>The panel has no values for these two.</summary>
    public static IEnumerable<Fault> TheHuntersPanelLeavesOutReachAndHp(WrittenTables t) => t.Rows<UIStat.Data>()
        .Where(row => row.Data is { typeID: UISTAT.HunterBaseStat, statID: STAT.ATK_RNG or STAT.HP })
        .Select(row => row.Wrong(row.Data.statID, "not in HunterBaseStat"));

    /// <summary>
    /// The bringer has lists of his own, so his skills must be measured against those and not
    /// against the ones the other hunters share.
    /// </summary>
    static (float[] starts, float[] adds) ValuesOf(Stat.Data stat, string hunter) => hunter == Hunters.bringer
        ? (stat.skillBringerStartVals, stat.skillBringerAddVals)
        : (stat.skillStartVals, stat.skillAddVals);
}

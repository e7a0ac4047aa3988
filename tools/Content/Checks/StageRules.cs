/*
 * Checks the themes, the enemies of each stage, the boss rows and the lines of dialog. Rules
 * demand the rows that must exist, then test the figures in those that do. Crowds is the shared
 * basis of the two rules on enemy numbers: a total of 0 or above 20 is a fault.
 */
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.Content.Checks;

/// <summary>The hells, the crowds in them, and what is said on the way.</summary>
static class StageRules
{
    /// <summary>
    /// Each THEME_TYPE name needs a row, and each row between 1 and 6 boxIds.
    /// </summary>
    public static IEnumerable<Fault> EveryHellIsThere(WrittenTables t) => t.Demand(TableKind.Themes, Enum.GetNames<THEME_TYPE>())
        .Concat(t.Rows<Themes.Data>().Where(row => row.Data.boxIds.Length is < 1 or > 6)
            .Select(row => row.Wrong(row.Data.boxIds, "1 to 6")));

    /// <summary>
    /// Rows "1" to "59" must exist; the test for enemies covers whatever other rows there are as
    /// well.
    /// </summary>
    public static IEnumerable<Fault> EveryStageCanEnd(WrittenTables t) =>
        t.Demand(TableKind.EnemySpawn, Enumerable.Range(1, 59).Select(stage => $"{stage}"))
        .Concat(t.Rows<EnemySpawn.Data>().Where(row => Crowds(row.Data).Sum() == 0)
            .Select(row => row.Wrong("without an enemy the stage can't end")));

    /// <summary>Larger crowds would not fit on the field, and take too long to draw.</summary>
    public static IEnumerable<Fault> CrowdsFitOntoTheField(WrittenTables t) => t.Rows<EnemySpawn.Data>()
        .Where(row => Crowds(row.Data).Sum() > 20).Select(row => row.Wrong($"{Crowds(row.Data).Sum()} enemies: 20 at the most"));

    public static IEnumerable<Fault> MilestonesHaveTheirBosses(WrittenTables t) =>
        t.Demand(TableKind.EnemySpecialSpawn, "10", "100", "1000");

    /// <summary>
    /// The name is taken out here because PlayRules.Named drops "NONE" in capitals and would keep
    /// "none".
    /// </summary>
    public static IEnumerable<Fault> EveryPartHasItsDungeonFigures(WrittenTables t) =>
        t.Demand(TableKind.DunEnemyStat, Enum.GetNames<ENEMY_BATTLE_TYPE>().Except(["none"]));

    /// <summary>
    /// One Sally line is enough, and more are accepted. The fault names no row, as there is none to
    /// point to.
    /// </summary>
    public static IEnumerable<Fault> EveryFighterIsGreetedOnce(WrittenTables t) => Hunters.CollectAllHunters(combatOnly: true)
        .Where(hunter => !t.Rows<Dialog.Data>().Exists(row => row.Data.kind == DialogKind.Sally && row.Data.hunterID == hunter))
        .Select(hunter => new Fault(TableKind.Dialog, "", $"{hunter} says nothing on the first march"));

    /// <summary>A line disappears as soon as the next one comes.</summary>
    public static IEnumerable<Fault> LinesCanBeReadBeforeTheNext(WrittenTables t) => t.Rows<Dialog.Data>().Pairs()
        .Where(pair => pair.Row.Data.setID == pair.Next.Data.setID && pair.Next.Data.delay < 1)
        .Select(pair => pair.Next.Wrong(pair.Next.Data.delay, "a second or more"));

    /// <summary>
    /// Lists the enemy counts of all three groups. A new column must be added here, or a stage that
    /// uses it alone would seem empty and its enemies would not count towards the 20.
    /// </summary>
    static int[] Crowds(EnemySpawn.Data row) =>
    [
        row.G1_C_M, row.G1_C_R, row.G1_N_M, row.G1_N_R, row.G1_S,
        row.G2_C_M, row.G2_C_R, row.G2_N_M, row.G2_N_R, row.G2_S,
        row.G3_C_M, row.G3_C_R, row.G3_N_M, row.G3_N_R, row.G3_S,
    ];
}

/*
 * Checks currencies, tickets, dungeon levels and offline times for missing rows, wrong order and
 * figures that can't be used. Each rule turns the tables into a sequence of faults, by demanding
 * keys, testing rows alone or comparing neighbours through Pairs. Rules about neighbours or places
 * rely on the order in which the rows are written. Named and Pairs also serve other rule classes.
 */
using LanternMarch.Tables;

namespace LanternMarch.Content.Checks;

/// <summary>Currencies, tickets, the dungeon, and times away.</summary>
static class PlayRules
{
    public static IEnumerable<Fault> EveryCurrencyHasAnIcon(WrittenTables t) => t.Demand(TableKind.Assets,
        Named<AssetKind>().Concat(Named<BigsetKind>()).Concat(Named<TicketKind>()).Concat([Shop.USERBUFF_SPD3X, Shop.USERBUFF_AUTOLV]));

    public static IEnumerable<Fault> EveryTicketHasItsRules(WrittenTables t) => t.Demand(TableKind.Tickets, Named<TicketKind>());

    /// <summary>
    /// Either value alone is enough for a fault, though the fault shows buyPriceInc.
    /// </summary>
    public static IEnumerable<Fault> OnlyDailyTicketsGetDearer(WrittenTables t) => t.Rows<Tickets.Data>()
        .Where(row => row.Data.IsRechargableKind() && (row.Data.buyPriceInc != 0 || row.Data.buyCountLimit != 0))
        .Select(row => row.Wrong(row.Data.buyPriceInc, "0, and no buyCountLimit: only a daily refill forgets what was bought"));

    /// <summary>
    /// Counts the rows against Dun.MAX_LV, then compares each lv with its position: the third row
    /// must have lv 3.
    /// </summary>
    public static IEnumerable<Fault> TheDungeonHas50Levels(WrittenTables t) => GrowthRules.DemandCount(t.Rows<Dun.Data>(), Dun.MAX_LV)
        .Concat(t.Rows<Dun.Data>().Where((row, i) => row.Data.lv != i + 1).Select(row => row.Wrong(row.Data.lv, "its place, from 1")));

    /// <summary>
    /// The boss must grow strictly, so 100 after 100 is a fault. int.MaxValue is refused even when
    /// it is a rise, since no later level could exceed it.
    /// </summary>
    public static IEnumerable<Fault> DungeonsGetHarder(WrittenTables t) => t.Rows<Dun.Data>().Pairs()
        .Where(pair => pair.Next.Data.bossStat <= pair.Row.Data.bossStat || pair.Next.Data.bossStat == int.MaxValue)
        .Select(pair => pair.Next.Wrong(pair.Next.Data.bossStat,
            $"above {pair.Row.Data.bossStat}, and below {int.MaxValue}, where numbers end. Lower Balance.LastTempleGrowth"));

    /// <summary>
    /// The tests are independent of each other, so one level can yield several faults.
    /// </summary>
    public static IEnumerable<Fault> EveryDungeonLevelHasAFightAndARewardToDraw(WrittenTables t)
    {
        foreach (var row in t.Rows<Dun.Data>())
        {
            if (row.Data.cM + row.Data.cR + row.Data.nM + row.Data.nR + row.Data.s == 0)
                yield return row.Wrong("nobody stands by the boss");
            // Fails for any length other than two, and for a minimum above the maximum; equal
            // numbers pass.
            if (row.Data.stones is not [var min, var max] || min > max) yield return row.Wrong(row.Data.stones, "the fewest and the most");
            if (row.Data.boxRates.Length != row.Data.boxIDs.Length) yield return row.Wrong(row.Data.boxRates, "one for each of boxIDs");
            // Weights that add up to 0, as those of an empty list do, leave nothing to draw.
            if (row.Data.gradeRates.Sum() == 0 || row.Data.countRates.Sum() == 0)
                yield return row.Wrong("gradeRates and countRates can't be drawn from");
        }
    }

    /// <summary>Each boss has two actors: one is fought, and the other, whose id is higher by one, has his name.</summary>
    public static IEnumerable<Fault> EveryDungeonBossCanBeFoughtAndNamed(WrittenTables t) => t.Demand(TableKind.Actor,
        from theme in Enum.GetValues<ENEMY_THEME_TYPE>()
        where theme != ENEMY_THEME_TYPE.none
        from boss in t.Rows<Dun.Data>().Select(row => row.Data.bossType).Distinct()
        from last in new[] { 2, 3 }
        select $"{(int)theme + (int)boss + last}");

    /// <summary>
    /// Catches gaps and overlaps alike: after a max of 59, the next min must be 60, not 59 or 61.
    /// </summary>
    public static IEnumerable<Fault> TimesAwayFollowOneAnotherWithoutAGap(WrittenTables t) => t.Rows<OfflineMode.Data>().Pairs()
        .Where(pair => pair.Next.Data.min != pair.Row.Data.max + 1)
        .Select(pair => pair.Next.Wrong(pair.Next.Data.min, $"{pair.Row.Data.max + 1} follows the row before"));

    /// <summary>
    /// Compares names by case, so a member called "none" stays in and the caller has to take it
    /// out.
    /// </summary>
    internal static IEnumerable<string> Named<T>() where T : struct, Enum => Enum.GetNames<T>().Except(["NONE", "MAX"]);

    /// <summary>
    /// Zip stops at the shorter side: n rows give n - 1 pairs, and one row or none gives no pair.
    /// The source is read twice, so it must yield the same order both times.
    /// </summary>
    internal static IEnumerable<(T Row, T Next)> Pairs<T>(this IEnumerable<T> rows) => rows.Zip(rows.Skip(1));
}

/*
 * Checks the products of the shop and the rewards of leagues and duels. Some rules demand products
 * by key or category, others compare rows with their neighbours or with the boxes and passives
 * they lead to. DemandCategories serves the rules that look for a category instead of a key. The
 * helldom rule relies on the written order of the products, while the league rule sorts for
 * itself.
 */
using LanternMarch.Tables;

namespace LanternMarch.Content.Checks;

/// <summary>What is sold, and the duels' prizes.</summary>
static class ShopRules
{
    public static IEnumerable<Fault> TheProductsThatCodeAsksForAreThere(WrittenTables t) => t.Demand(TableKind.Shop,
        Shop.TASSET_SPEED2X, Shop.TASSET_SPEED3X, Shop.USERBUFF_AUTOLV, Shop.USERBUFF_SPD3X, Shop.BUY_SOUL_AD, UserData.HellBuff.HideLv);

    /// <summary>
    /// A category must begin with a ShopKind name and contain just one such name anywhere, so a
    /// second one further on is a fault too.
    /// </summary>
    public static IEnumerable<Fault> CategoriesNameOneSectionAlone(WrittenTables t) => t.Rows<Shop.Data>()
        .Where(row => Enum.GetNames<ShopKind>().Count(row.Data.category.Contains) != 1
            || !Enum.GetNames<ShopKind>().Any(kind => row.Data.category.StartsWith(kind, StringComparison.Ordinal)))
        .Select(row => row.Wrong(row.Data.category, $"begins with the name of a {nameof(ShopKind)} and holds no other's"));

    /// <summary>
    /// The part before the first dot must match in full: "special.x" is meant, "specials.x" isn't.
    /// </summary>
    public static IEnumerable<Fault> PacksAreLimited(WrittenTables t) => t.Rows<Shop.Data>()
        .Where(row => row.Data.category.Split('.')[0] is "special" or "hunter")
        .Where(row => row.Data.buyLimit < 1).Select(row => row.Wrong(row.Data.buyLimit, "above 0"));

    /// <summary>
    /// Pairs each special pack with the box whose key is its buyTargetID. A pack that leads to no
    /// box yields nothing here.
    /// </summary>
    public static IEnumerable<Fault> SpecialPacksHoldOneToFiveThings(WrittenTables t) =>
        from row in t.Rows<Shop.Data>()
        where row.Data.category.StartsWith("special", StringComparison.Ordinal)
        from box in t.Rows<ItemBox.Data>()
        where box.Key == row.Data.buyTargetID && BoxRules.CountThings(box.Data) is < 1 or > 5
        select box.Wrong($"holds {BoxRules.CountThings(box.Data)}: the special pack \"{row.Key}\" shows 1 to 5 things");

    /// <summary>
    /// Steps have at least two digits: step 7 needs "alive.07". The number of steps comes from
    /// Rules.
    /// </summary>
    public static IEnumerable<Fault> AlivePacksCountFrom1(WrittenTables t) => DemandCategories(t,
        Enumerable.Range(1, t.Rules.alivePackStep).Select(step => $"alive.{step:00}"));

    /// <summary>
    /// The pair is found by replacing the last two digits: "helldom.0101" loses "01", gains "10"
    /// and must be followed directly by "helldom.0110".
    /// </summary>
    public static IEnumerable<Fault> HelldomBoxesAreSoldOnceAndThenByTen(WrittenTables t) => DemandCategories(t,
            ["helldom.0101", "helldom.0110", "helldom.0201", "helldom.0210"])
        .Concat(t.Rows<Shop.Data>().Pairs()
            .Where(pair => pair.Row.Data.category is "helldom.0101" or "helldom.0201"
                && pair.Next.Data.category != pair.Row.Data.category[..^2] + "10")
            .Select(pair => pair.Row.Wrong("the same ten times follows directly")));

    /// <summary>
    /// A product with the passive's key must exist. If its buyKind is passive, its buyTargetID must
    /// be that key as well; for other kinds the shared key is enough.
    /// </summary>
    public static IEnumerable<Fault> PassivesAreProducts(WrittenTables t) => t.Rows<PassivePack.Data>()
        .Where(row => !t.Rows<Shop.Data>().Exists(product => product.Key == row.Key
            && (product.Data.buyKind != BuyKind.passive || product.Data.buyTargetID == row.Key)))
        .Select(row => row.Wrong("the product of the same id has it as buyTargetID"));

    /// <summary>
    /// Sorted by teamRankMin first, so the order of the rows doesn't matter. After a league that
    /// ends at 10, the next must begin at 11; 10 would overlap and 12 leave a gap.
    /// </summary>
    public static IEnumerable<Fault> LeaguesFollowOneAnotherWithoutAGap(WrittenTables t) => t.Rows<PvpLeagueInfo.Data>()
        .OrderBy(row => row.Data.teamRankMin).Pairs()
        .Where(pair => pair.Next.Data.teamRankMin != pair.Row.Data.teamRankMax + 1)
        .Select(pair => pair.Next.Wrong(pair.Next.Data.teamRankMin, $"{pair.Row.Data.teamRankMax + 1} follows \"{pair.Row.Key}\""));

    public static IEnumerable<Fault> EveryLeagueAndEveryDuelPays(WrittenTables t) => t
        .Demand(TableKind.PvpReward, t.Rows<PvpLeagueInfo.Data>().Select(row => row.Key))
        .Concat(t.Demand(TableKind.PvpSingleReward, Enum.GetNames<PvpResultType>()));

    /// <summary>
    /// Bands are compared in the order written, and each row needs at least one. A last rankMax of
    /// 1,000,000 or more counts as endless.
    /// </summary>
    public static IEnumerable<Fault> EveryPlaceOfALeagueHasItsReward(WrittenTables t) => t.Rows<PvpReward.Data[]>(TableKind.PvpReward)
        .Where(row => row.Data[0].rankMin != 1 || row.Data[^1].rankMax < 1_000_000
            || row.Data.Pairs().Any(pair => pair.Next.rankMin != pair.Row.rankMax + 1))
        .Select(row => row.Wrong("its bands run from place 1 without a gap, the last one without end"));

    /// <summary>
    /// An empty name is a fault in a PvpReward band only if its count is above 0, but in
    /// PvpSingleReward in either case.
    /// </summary>
    public static IEnumerable<Fault> PromisedBoxesAreNamed(WrittenTables t) => t.Rows<PvpReward.Data[]>(TableKind.PvpReward)
        .Where(row => row.Data.Any(place => place is { boxCnt_1: > 0, itemBox_1: "" } or { boxCnt_2: > 0, itemBox_2: "" }))
        .Select(row => row.Wrong("counts boxes without naming one"))
        .Concat(t.Rows<PvpSingleReward.Data>().Where(row => row.Data.itemBox == "" || row.Data.jewelBox == "")
            .Select(row => row.Wrong("names an itemBox and a jewelBox")));

    /// <summary>
    /// Categories are compared whole. The fault names no row, since the product it asks for doesn't
    /// exist.
    /// </summary>
    static IEnumerable<Fault> DemandCategories(WrittenTables t, IEnumerable<string> categories)
    {
        var known = t.Rows<Shop.Data>().Select(row => row.Data.category).ToHashSet();
        return categories.Where(category => !known.Contains(category))
            .Select(category => new Fault(TableKind.Shop, "", $"no product has the category \"{category}\""));
    }
}

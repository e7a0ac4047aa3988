using LanternMarch.Tables;

namespace LanternMarch.Content.Checks;

/// <summary>Checks prices: only what an ad pays for is free, and no level is cheaper than the one before.</summary>
static class CostRules
{
    public static IEnumerable<Fault> LevelsGetDearer(WrittenTables t) =>
    [
        .. Climb(t.Rows<SoulLvUpCost.Data>(), nameof(SoulLvUpCost.Data.Cost), row => [row.Cost]),
        .. Climb(t.Rows<BringerLvUpCost.Data>(), nameof(BringerLvUpCost.Data.Cost), row => [row.Cost]),
        .. Climb(t.Rows<BringerSoul.Data>(), nameof(BringerSoul.Data.output), row => [row.output]),
        .. Climb(t.Rows<EssenceCost.Data>(), nameof(EssenceCost.Data.samLvUp), row => [row.samLvUp]),
        .. Climb(t.Rows<EssenceCost.Data>(), nameof(EssenceCost.Data.skillGrade), row => [.. row.skillGrade]),
        .. Climb(t.Rows<int[]>(TableKind.WeaponUpgrade), "copies and stones", row => [.. row]),
        .. Climb(t.Rows<WeaponCwCost.Data>(), nameof(WeaponCwCost.Data.stoneCw), row => row.stoneCw),
        .. Climb(t.Rows<WeaponCwCost.Data>(), nameof(WeaponCwCost.Data.jewel), row => [.. row.jewel]),
        .. Climb(t.Rows<OfflineMode.Data>(), nameof(OfflineMode.Data.cost), row => [row.cost]),
    ];

    public static IEnumerable<Fault> ProductsHaveAPrice(WrittenTables t) => t.Rows<Shop.Data>()
        .Where(row => row.Data.price == 0 != (row.Data.payKind == PayKind.ad))
        .Select(row => row.Wrong(row.Data.price, row.Data.payKind == PayKind.ad ? "0: the advertisement pays" : "above 0"));

    public static IEnumerable<Fault> TicketsHaveAPrice(WrittenTables t) => t.Rows<Tickets.Data>()
        .Where(row => row.Data.buyPriceA == 0 || row.Data.buyPriceMax < row.Data.buyPriceA)
        .Select(row => row.Wrong(row.Data.buyPriceA, $"above 0, and {row.Data.buyPriceMax} at the most"));

    /// <summary>Of several prices, each is compared with its own in the row before.</summary>
    static IEnumerable<Fault> Climb<T>(List<Row<T>> rows, string field, Func<T, BigNum[]> prices)
    {
        BigNum[] before = [];
        foreach (var row in rows)
        {
            var now = prices(row.Data);
            if (now.Any(price => price <= 0) || now.Zip(before).Any(pair => pair.First < pair.Second))
                yield return row.Wrong(now, "above 0, and none below the row before", field);
            before = now;
        }
    }
}

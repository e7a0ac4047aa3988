using LanternMarch.Tables;

namespace LanternMarch.Content.Checks;

/// <summary>The tuning values, and everything that grows level by level.</summary>
static class GrowthRules
{
    public static IEnumerable<Fault> TheCapsAreThoseOfTheCode(WrittenTables t)
    {
        var rules = t.Rows<Rules.Data>()[0];
        if (rules.Data.maxItemCwLv != WeaponCwCost.CW_MAX) yield return rules.Wrong(rules.Data.maxItemCwLv, $"{WeaponCwCost.CW_MAX} is expected");
        if (rules.Data.dunActiveSkillGageMax != 300) yield return rules.Wrong(rules.Data.dunActiveSkillGageMax, "300, three skills' worth");
        if (rules.Data.pvpActiveSkillGageMax != 300) yield return rules.Wrong(rules.Data.pvpActiveSkillGageMax, "300, three skills' worth");
    }

    public static IEnumerable<Fault> EverySizeHasItsFactors(WrittenTables t)
    {
        var rules = t.Rows<Rules.Data>()[0];
        if (rules.Data.enemyStatPerSize.Length != 4) yield return rules.Wrong(rules.Data.enemyStatPerSize, "one for each of the 4 sizes");
        if (rules.Data.enemyScalePerSize is not [1, _, _, _])
            yield return rules.Wrong(rules.Data.enemyScalePerSize, "one for each of the 4 sizes, the first 1");
    }

    public static IEnumerable<Fault> PresentsHaveATimeAndAFactorEach(WrittenTables t)
    {
        var rules = t.Rows<Rules.Data>()[0];
        if (rules.Data.giftPresentTime.Length != rules.Data.giftPresentAdMul.Length)
            yield return rules.Wrong(rules.Data.giftPresentAdMul, "as many as giftPresentTime has");
        if (!rules.Data.giftPaybackAmount.SequenceEqual(rules.Data.giftPaybackAmount.Order()))
            yield return rules.Wrong(rules.Data.giftPaybackAmount, "ascending");
        if (rules.Data.eliteBonusItem.Length != rules.Data.eliteBonusItemRates.Length)
            yield return rules.Wrong(rules.Data.eliteBonusItemRates, "one for each eliteBonusItem");
    }

    public static IEnumerable<Fault> EveryLevelOfAHunterHasAPrice(WrittenTables t) =>
        Demand(t, TableKind.SoulLvUpCost, t.Rules.maxSoulLv);

    public static IEnumerable<Fault> EveryLevelOfTheBringerHasAPriceAndAnOutput(WrittenTables t)
    {
        var last = Math.Max(t.Rows<BringerLvUpCost.Data>().Max(row => row.Data.level), t.Rows<BringerSoul.Data>().Max(row => row.Data.level));
        return Demand(t, TableKind.BringerLvUpCost, last).Concat(Demand(t, TableKind.BringerSoul, last));
    }

    public static IEnumerable<Fault> EssenceHasAPriceForEveryLevel(WrittenTables t)
    {
        var rows = t.Rows<EssenceCost.Data>();
        if (rows.Count != t.Rules.maxSamLv)
            yield return new(TableKind.EssenceCost, "", $"{rows.Count} levels: Rules.maxSamLv is {t.Rules.maxSamLv}");
        foreach (var row in rows)
            if (row.Data.skillGrade.Length != EssenceCost.GRADE_MAX)
                yield return row.Wrong(row.Data.skillGrade, $"one for each of the {EssenceCost.GRADE_MAX} grades");
    }

    public static IEnumerable<Fault> EveryLevelOfAWeaponHasAPrice(WrittenTables t) =>
        Demand(t, TableKind.WeaponUpgrade, t.HighestWeaponLevel).Concat(t.Rows<int[]>(TableKind.WeaponUpgrade)
            .Where(row => row.Data.Length != 2 * WeaponUpgrade.GRADE_MAX)
            .Select(row => row.Wrong($"{row.Data.Length} numbers: copies for each grade, then stones")));

    public static IEnumerable<Fault> EveryTranscendenceHasAPrice(WrittenTables t) => t.Rows<WeaponCwCost.Data>()
        .Where(row => row.Data.stoneCw.Length <= WeaponCwCost.CW_MAX || row.Data.jewel.Length <= WeaponCwCost.CW_MAX)
        .Select(row => row.Wrong("three prices of each kind, the one after the last transcendence included"))
        .Concat(DemandCount(t.Rows<WeaponCwCost.Data>(), WeaponGrade.MAX_GRADE));

    public static IEnumerable<Fault> GradesCountFrom1(WrittenTables t) => t.Rows<WeaponGrade.Data>()
        .Where((row, i) => row.Data.grade != i + 1 || (int)row.Data.gradeType != i + 1)
        .Select(row => row.Wrong(row.Data.grade, "its place, from 1"))
        .Concat(DemandCount(t.Rows<WeaponGrade.Data>(), WeaponGrade.MAX_GRADE));

    static IEnumerable<Fault> Demand(WrittenTables t, TableKind table, int lastLevel) =>
        t.Demand(table, Enumerable.Range(1, lastLevel).Select(level => $"{level}"));

    internal static IEnumerable<Fault> DemandCount<T>(List<Row<T>> rows, int count)
    {
        if (rows.Count != count) yield return new(rows[0].Table, "", $"{rows.Count} rows: {count} are expected");
    }
}

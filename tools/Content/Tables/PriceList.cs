using LanternMarch.Tables;

namespace LanternMarch.Content;

/// <summary>Every price of growing, from the first level to the last.</summary>
static class PriceList
{
    /// <summary>Of the thousands of soul levels, every one is written only on demand.</summary>
    public static void Print(TableBook book, bool everyLevel)
    {
        PrintSouls(book, everyLevel);
        PrintEssence(book);
        PrintWeapons(book);
        PrintAltars(book.Get<Rules.DataSet>().data);
    }

    static void PrintSouls(TableBook book, bool everyLevel)
    {
        var hunters = book.Get<SoulLvUpCost.DataSet>().data;
        var lanterns = book.Get<BringerLvUpCost.DataSet>().data;
        Console.WriteLine("\nSouls");
        Console.WriteLine(" level    hunter    lantern      catch");
        foreach (var (level, row) in book.Get<BringerSoul.DataSet>().data)
            if (everyLevel || level <= 10 || level % (level < 100 ? 10 : level < 500 ? 50 : 250) == 0)
                Console.WriteLine($"{level,6} {hunters[level].Cost,9} {lanterns[level].Cost,10} {row.output,10}");
    }

    static void PrintEssence(TableBook book)
    {
        Console.WriteLine("\nEssence, for a rebirth level and for a skill by its grade");
        foreach (var (level, row) in book.Get<EssenceCost.DataSet>().data.Index())
            Console.WriteLine($"{level,6} {row.samLvUp,8} {string.Concat(row.skillGrade.Select(price => $"{price,8}"))}");
    }

    static void PrintWeapons(TableBook book)
    {
        Console.WriteLine("\nWeapons: copies and whetstones by grade");
        foreach (var (level, row) in book.Get<WeaponUpgrade.DataSet>().data)
            Console.WriteLine($"{level,6} {string.Concat(row.Take(WeaponUpgrade.GRADE_MAX).Select(copies => $"{copies,4}"))}   "
                + string.Concat(row.Skip(WeaponUpgrade.GRADE_MAX).Select(stones => $"{stones,7}")));
        Console.WriteLine("\nTranscending by grade: star whetstones, and jewels before the highest level");
        foreach (var (i, row) in book.Get<WeaponCwCost.DataSet>().data.Index())
            Console.WriteLine($"{i + 1,6} {row.stoneCw[0],6} {row.stoneCw[1],6} {row.jewel[0],8} {row.jewel[1],8}");
    }

    static void PrintAltars(Rules.Data rules)
    {
        Console.WriteLine("\nAltars: hell coins and offerings");
        foreach (var level in (int[])[0, 1, 2, 5, 10, 20, 50, 100, 200, rules.altarMaxLv])
            Console.WriteLine($"{level,6} {rules.altarLvUpCostHellCoins[0] + level * rules.altarLvUpCostHellCoins[1],8} "
                + $"{rules.altarLvUpCostSacrifices[0] + level * rules.altarLvUpCostSacrifices[1],6}");
    }
}

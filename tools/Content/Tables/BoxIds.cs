namespace LanternMarch.Content;

/// <summary>Boxes that more than one table names.</summary>
static class BoxIds
{
    /// <summary>The weapon chests that stages bring, one for each grade from 1 to 6.</summary>
    public static string Chest(int grade) => $"0001{grade:00}";

    /// <summary>A chest with weapons for the hunters whom a hell favours (bonusItemHunters).</summary>
    public static string HellChest(string theme) => $"chest_{theme}";

    /// <summary>Weapons for one hunter.</summary>
    public static string Case(string hunterCode) => $"case_{hunterCode}";

    public const string Offerings = "offerings";

    // On top of the chests: in the hardest hell, and after a win in the temple.
    public const string EliteBonus1 = "eliteBonus01", EliteBonus2 = "eliteBonus02";
    public const string DungeonBonus1 = "dunBonus01", DungeonBonus2 = "dunBonus02";

    /// <summary>Recipes say "chest3" for the chest of the third grade.</summary>
    public static string Find(string name) =>
        name.Length == 6 && name.StartsWith("chest", StringComparison.Ordinal) ? Chest(name[5] - '0') : name;
}

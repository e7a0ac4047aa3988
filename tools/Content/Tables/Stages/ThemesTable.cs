using LanternMarch.Tables;
using static LanternMarch.UserData.Hunters;

namespace LanternMarch.Content;

/// <summary>The five hells.</summary>
static class ThemesTable
{
    public static void Fill(TableBook book)
    {
        // In each hell, some hunters are weaker (hard), and some have chests with weapons of their own (good).
        Add(book, "dosan", ("Mountain of Blades", "도산지옥"), hard: [], good: [darkKnight, assassin]);
        Add(book, "hanbing", ("Hell of Cold Ice", "한빙지옥"), hard: [rakshasa, gumiho], good: [exorcist, witch]);
        Add(book, "gumsu", ("Forest of Swords", "검수지옥"), hard: [darkKnight, barbarian], good: [voodooDoctor, demonHunter]);
        Add(book, "hwatang", ("Boiling Cauldrons", "화탕지옥"), hard: [witch, ronin], good: [rakshasa, barbarian]);
        Add(book, "pungdo", ("City of Dark Wind", "풍도지옥"), hard: [exorcist, voodooDoctor, inquisitor], good: [ronin, fallenAngel, gumiho]);
    }

    static void Add(TableBook book, string id, Words name, string[] hard, string[] good)
    {
        var hell = Balance.Hells[id];
        var isElite = id == "pungdo";
        book.Get<Themes.DataSet>().data.Add(id, new()
        {
            id = id,
            elite = isElite,
            nameLang = name.In(book),
            iconSpriteName = "theme_" + id,
            themeSelectSpriteName = id,
            penaltyHunters = hard,
            penaltyRatio = Balance.StrengthInHardHells,
            bonusItemHunters = good,
            boxIds = [.. Enumerable.Range(isElite ? 3 : 1, 4).Select(BoxIds.Chest), BoxIds.HellChest(id)],
            enemyBalance = hell.Growth,
            essenceRatio = hell.Essence,
            samsaraPossibleStage = hell.RebirthStage,
        });
    }
}

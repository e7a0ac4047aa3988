namespace LanternMarch.Content;

/// <summary>Writes the game's tables. Each line fills one subject; they may follow one another in any order.</summary>
static class TableBuilder
{
    public static void Build(string @out) => Fill().Write(Path.Combine(@out, "Tables"));

    public static TableBook Fill()
    {
        var book = new TableBook(version: "1");
        StatTable.Fill(book);
        StatPanels.Fill(book);
        SkillTable.Fill(book);
        WeaponTable.Fill(book);
        SoulTables.Fill(book);
        EssenceTable.Fill(book);
        WeaponPrices.Fill(book);
        RulesTable.Fill(book);
        AssetsTable.Fill(book);
        AltarTable.Fill(book);
        TicketsTable.Fill(book);
        OfflineModeTable.Fill(book);
        DungeonTable.Fill(book);
        return book;
    }
}

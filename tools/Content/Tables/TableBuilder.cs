namespace LanternMarch.Content;

/// <summary>Writes the game's tables. Each line fills one subject.</summary>
static class TableBuilder
{
    public static TableBook Build(string @out)
    {
        var book = Fill();
        book.Write(Path.Combine(@out, "Tables"));
        return book;
    }

    public static TableBook Fill()
    {
        var book = new TableBook(version: "1");

        // Fighters. Effects, sounds and templates go by what the others name.
        HunterActors.Fill(book);
        HunterActions.Fill(book);
        MonsterActors.Fill(book);
        MonsterActions.Fill(book);
        SpineTable.Fill(book);
        ProjectileTable.Fill(book);
        ZoneTable.Fill(book);
        BuffTable.Fill(book);
        EffectTable.Fill(book);
        SoundTable.Fill(book);
        EventTables.Fill(book);
        ResourceInfoTable.Fill(book);

        // Stages
        ThemesTable.Fill(book);
        EnemySpawnTable.Fill(book);
        SpecialSpawnTable.Fill(book);
        DunEnemyStatTable.Fill(book);
        TalkTable.Fill(book);

        // Growth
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

        // Rewards, and what they are for. Quests ask for hunters, hells and blessings by their names, so they come last.
        FixedTexts.Fill(book);
        Chests.Fill(book);
        Gifts.Fill(book);
        DuelTables.Fill(book);
        ShopTable.Fill(book);
        HunterPacks.Fill(book);
        PassiveTable.Fill(book);
        UnlockTable.Fill(book);
        EmblemTable.Fill(book);
        QuestTables.Fill(book);
        Challenges.Fill(book);
        Guide.Fill(book);
        MailTable.Fill(book);
        BadgeTable.Fill(book);
        BannedWords.Fill(book);

        return book;
    }
}

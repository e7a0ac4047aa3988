namespace LanternMarch.Content;

/// <summary>What opens when, and what quests pay.</summary>
static partial class Balance
{
    /// <summary>
    /// By the best stage of the first hell. At first something opens every minute or two, then with each new hunter: stage 10
    /// comes after three minutes, 30 after ten, 60 after half an hour, 100 after a little more than one.
    /// </summary>
    public static readonly (string Unlock, int Stage)[] OpenByStage =
    [
        ("darkKnight", 1), ("intro", 2), ("hunter", 2), ("foldingBtns", 3), ("fever", 5), ("present", 7), ("inventory", StagesPerChest),
        ("shop", 20), ("teamSetting", 30), ("weaponPreset", 50), ("pvp", 70), ("samsara", 100),
    ];

    /// <summary>By lantern rank, which rises with every hundredth stage that a rebirth leaves behind.</summary>
    public static readonly (string Unlock, int Rank)[] OpenByRank =
    [
        ("dun", 2), ("hanbing", 2), ("essenceRefund", 2), ("gumsu", 3), ("weaponCw", 3), ("hwatang", 4), ("altar", 4), ("expedit", 4),
        ("pungdo", 5),
    ];

    /// <summary>Jewels for a daily quest: a hundred a day for all of them.</summary>
    public const int DailyQuestJewels = 10;

    /// <summary>Jewels for an achievement's first step, and what each further step adds.</summary>
    public const int AchievementJewels = 10, AchievementJewelsStep = 2;

    /// <summary>Emblems by their material, from wood to gold before the sun: percent on the figure that each raises.</summary>
    public static readonly double[] EmblemStrength = [1, 2, 3, 4, 6, 10];
}

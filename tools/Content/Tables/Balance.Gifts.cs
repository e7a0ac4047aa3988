namespace LanternMarch.Content;

/// <summary>
/// What chests and gifts hold, written as "jewel 20, stone 5-10, chest2 1". A diligent day brings the jewels that
/// JewelsPerDay promises: a third from daily quests, the rest from meals, presents, the attendance book and duels.
/// </summary>
static partial class Balance
{
    /// <summary>
    /// By chest: how likely it holds a weapon of each grade, in percent. A certain one may come twice. The first chest holds
    /// two weapons on average, four of five of them worn.
    /// </summary>
    public static readonly int[][] ChestWeapons =
    [
        [100, 35, 5], [100, 100, 20, 2], [50, 100, 60, 8], [0, 60, 100, 30, 4], [0, 0, 100, 70, 15, 1], [0, 0, 40, 100, 40, 6],
    ];

    public static readonly string[] ChestExtras =
    [
        "stone 5-10, skullCoin 1", "stone 10-20, skullCoin 1-2", "stone 20-35, skullCoin 2-3", "stone 40-70, skullCoin 3-4",
        "stone 80-140, skullCoin 4-6, stoneCw 1", "stone 150-250, skullCoin 6-9, stoneCw 2-3",
    ];

    /// <summary>
    /// The grades of the chests with weapons for the hunters whom a hell favours: in the first four hells, and in the hardest.
    /// </summary>
    public const int HellChest = 3, EliteHellChest = 5;

    /// <summary>
    /// Which chest a stage brings, with weights in the order of the hell's list: four grades, then the hell's own. Every
    /// tenth stage has one, up to the last stage of each band.
    /// </summary>
    public const int StagesPerChest = 10;
    public static readonly (int LastStage, int[] Weights)[] Drops =
    [
        (50, [85, 10, 0, 0, 5]), (100, [65, 25, 0, 0, 10]), (200, [40, 45, 5, 0, 10]), (400, [15, 50, 20, 0, 15]),
        (700, [0, 45, 35, 5, 15]), (1_000_000, [0, 25, 45, 15, 15]),
    ];
    public static readonly (int LastStage, int[] Weights)[] EliteDrops =
    [
        (100, [65, 20, 0, 0, 15]), (300, [40, 40, 5, 0, 15]), (600, [15, 50, 20, 0, 15]), (1_000_000, [0, 45, 35, 5, 15]),
    ];

    public const string EliteBonus = "hellCoin 15-25, skullCoin 3", RareEliteBonus = "hellCoin 60, stoneCw 3, offering 5";
    public const string TempleBonus = "stone 60, jewel 5", RareTempleBonus = "stoneCw 3, jewel 20";

    /// <summary>The first mail: a better sword to wear, spares to sharpen it with, and something to spend.</summary>
    public const string FirstLogin = "DK0102 3, stone 30, jewel 100, skullCoin 10";
    public const string FirstRebirth = "chest3 1, stone 100, jewel 200, samReserve 1";

    /// <summary>The gifts that come by mail at the four mealtimes of a day.</summary>
    public static readonly string[] Meals = ["jewel 10, stone 20", "jewel 15, skullCoin 3", "jewel 15, dundrop 1", "jewel 10, chest1 1"];

    /// <summary>
    /// One thing each, so that it can be multiplied. They come in turn, the last after hours, so that even somebody who
    /// never sleeps has only half a day's jewels from them.
    /// </summary>
    public static readonly string[] Presents = ["stone 15", "skullCoin 3", "jewel 10", "stone 40", "jewel 25"];

    public static readonly string[] Attendance =
    [
        "jewel 30, stone 30, skullCoin 5", "jewel 30, chest1 2, stone 30", "jewel 40, dun 1, dundrop 2", "jewel 40, stone 60, skullCoin 10",
        "jewel 50, pvp 3, chest2 1", "jewel 50, samReserve 1, stone 60", "jewel 150, stoneCw 3, chest3 1",
        "jewel 30, stone 60, skullCoin 5", "jewel 30, chest2 2, stone 60", "jewel 40, dun 2, dundrop 3",
        "jewel 40, stone 120, skullCoin 10", "jewel 50, pvp 5, chest3 1", "jewel 50, samReserve 1, stone 120", "jewel 300, stoneCw 10, chest4 1",
    ];

    /// <summary>Of what was paid, one jewel comes back for each so much money, and star whetstones for more.</summary>
    public const int MoneyPerPaybackJewel = 20, MoneyPerPaybackStone = 1000;
}

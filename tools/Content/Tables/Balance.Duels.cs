namespace LanternMarch.Content;

/// <summary>What duels pay: something after each, more once a day for the place in the league.</summary>
static partial class Balance
{
    /// <summary>Points, what they grow by with each further win in a row, and the most of that.</summary>
    public static readonly (int Points, int Bonus, int MostBonus) Win = (20, 2, 10), Draw = (8, 0, 0), Loss = (3, 0, 0);

    public const string WinPurse = "teamCoin 12, stone 10", DrawPurse = "teamCoin 6, stone 5", LossPurse = "teamCoin 3, stone 3";
    public const string WinJewels = "jewel 5", OtherJewels = "jewel 2";

    /// <summary>The best lantern rank of each league but the last.</summary>
    public static readonly int[] LeagueRanks = [1, 2, 3, 4, 6, 8, 11];

    /// <summary>The lowest league's daily rewards by the last place of each band, and what each higher league adds, in percent.</summary>
    public static readonly (int LastPlace, int TeamCoins, int Jewels, int Chests)[] Places =
        [(1, 200, 80, 3), (2, 160, 65, 2), (3, 130, 55, 2), (10, 100, 40, 1), (50, 75, 30, 1), (200, 50, 20, 0), (int.MaxValue, 30, 10, 0)];
    public const int MorePerLeague = 20;
}

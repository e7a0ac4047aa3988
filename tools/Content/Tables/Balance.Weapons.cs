namespace LanternMarch.Content;

static partial class Balance
{
    /// <summary>Weapons begin with 10 levels and get 10 more each time they are transcended.</summary>
    public const int WeaponLevels = 10, WeaponTranscends = 2, WeaponLevelsPerTranscend = 10;

    /// <summary>Each transcending counts as much as this many levels, at once.</summary>
    public const int LevelsWorthOfTranscend = 10;

    /// <summary>
    /// Copies for a level, by grade: one more after every so many levels. Rare weapons ask for few, for there are few.
    /// </summary>
    public static readonly int[] LevelsPerCopy = [2, 3, 4, 6, 10, 15];

    /// <summary>Whetstones for the first level, by grade, and what each further level adds to the price in parts of it.</summary>
    public static readonly int[] FirstStones = [5, 10, 20, 40, 80, 160];
    public const double StonesPerLevel = 0.4;

    // Transcending by grade, for the first and the second time. The jewels are only for the impatient: a weapon at its
    // highest level needs none.
    public static readonly int[] StarStones = [10, 20, 40, 80, 150, 300], TranscendJewels = [100, 200, 400, 800, 1500, 3000];
    public const int SecondTranscendFactor = 3;
}

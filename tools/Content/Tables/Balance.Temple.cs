namespace LanternMarch.Content;

/// <summary>
/// The Sunken Temple. Soul levels count for nothing there: it measures rebirths, weapons and skills, which only ever grow.
/// </summary>
static partial class Balance
{
    /// <summary>
    /// How strong the first of the 50 levels is, against the usual foe, and what the second and the last add to the one before. The first ones
    /// are for a first rebirth, and each of the next ten opens one or two; the last are for years.
    /// </summary>
    public const double TempleStart = 5, FirstTempleGrowth = 0.15, LastTempleGrowth = 0.55;

    /// <summary>The boss against his guard.</summary>
    public const double TempleBoss = 6;

    /// <summary>
    /// Everybody there is the boss of one room or another, and has to stand for some seconds: on land all have the same health, in the sky,
    /// where few reach them, less. For that they hit less hard than on the march, and wear less armour.
    /// </summary>
    public const double TempleHealth = 140, TempleSkyHealth = 60, TempleAttack = 0.4, TempleArmour = 0.5;

    /// <summary>Whetstones for a win at the first level, and what each further level adds. Luck may add a half.</summary>
    public const int TempleStones = 40;
    public const double TempleStonesGrowth = 0.07, TempleLuck = 0.5;

    /// <summary>Spoils are mostly of one grade of weapons, which rises from the first level's to the last one's.</summary>
    public const double FirstTempleGrade = 1, LastTempleGrade = 5.2;
    public const double TempleGradeSpread = 0.9;

    /// <summary>Of a hundred spoils, how many hold one, two and three weapons.</summary>
    public static readonly int[] TempleCounts = [70, 25, 5];
}

namespace LanternMarch.Content;

/// <summary>
/// The Sunken Temple. Soul levels count for nothing there: it measures rebirths, weapons and skills, which only ever grow.
/// </summary>
static partial class Balance
{
    /// <summary>What each of the 50 levels adds to its enemies. The first is for a first rebirth, the last for years.</summary>
    public const double TempleGrowth = 0.36;

    /// <summary>The boss against his guard.</summary>
    public const double TempleBoss = 3;

    /// <summary>Whetstones for a win at the first level, and what each further level adds. Luck may add a half.</summary>
    public const int TempleStones = 40;
    public const double TempleStonesGrowth = 0.07, TempleLuck = 0.5;

    /// <summary>Spoils are mostly of one grade of weapons, which rises from the first level's to the last one's.</summary>
    public const double FirstTempleGrade = 1, LastTempleGrade = 5.2;
    public const double TempleGradeSpread = 0.9;

    /// <summary>Of a hundred spoils, how many hold one, two and three weapons.</summary>
    public static readonly int[] TempleCounts = [70, 25, 5];
}

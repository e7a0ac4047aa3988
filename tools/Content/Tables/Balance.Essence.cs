namespace LanternMarch.Content;

/// <summary>
/// Essence comes only from rebirths: 200 for stage 100 of the first hell, 500 for 200, 6,500 for 1,000, before bonuses.
/// The first rebirth pays for four or five levels of everyone who marched.
/// </summary>
static partial class Balance
{
    public static readonly Curve RebirthLevelPrice = new(4, (1, 0.45), (7, 0.22));

    /// <summary>A skill of the first grade. Each further grade starts dearer by the factor.</summary>
    public static readonly Curve SkillPrice = new(5, (1, 0.18));
    public const double SkillPricePerGrade = 1.7;
}

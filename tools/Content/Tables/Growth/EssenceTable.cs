/*
 * Builds the essence prices by pairing the rebirth prices with the skill prices, level by level,
 * and spreading each skill price over the grades.
 */
using LanternMarch.Tables;

namespace LanternMarch.Content;

static class EssenceTable
{
    /// <summary>
    /// Zip ends with the shorter sequence, so both must reach RebirthLevels for a full table.
    /// </summary>
    public static void Fill(TableBook book) => book.Get<EssenceCost.DataSet>().data =
    [
        .. Balance.RebirthLevelPrice.Take(Balance.RebirthLevels)
            .Zip(Balance.SkillPrice.Take(Balance.RebirthLevels), (level, skill) => new EssenceCost.Data
            {
                samLvUp = (ulong)level.ToDouble(),
                skillGrade = [.. Enumerable.Range(0, EssenceCost.GRADE_MAX).Select(grade => ForGrade(grade, skill))],
            }),
    ];

    /// <summary>
    /// Grade 0 costs the first price itself, since any factor to the power 0 is 1. With a first
    /// price of 10 and a factor of 3, grade 2 costs 90. The cast drops fractions.
    /// </summary>
    static ulong ForGrade(int grade, double first) => (ulong)(first * Math.Pow(Balance.SkillPricePerGrade, grade));
}

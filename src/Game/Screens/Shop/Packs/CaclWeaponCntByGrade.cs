/*
 * Adds up a box's weapon draws for each grade: the least from draws that are sure to give it, the
 * most from all that may.
 */
using LanternMarch.Tables;

namespace LanternMarch;

/// <summary>How many weapons of each grade a box gives, at least and at most.</summary>
public static class CaclWeaponCntByGrade
{
    const int Grades = 6, Sure = 100;

    public readonly record struct GradeInfo(int grade, int min, int max);

    public static GradeInfo[] CaclGradeInfos(string itemboxID)
    {
        var draws = (ItemBox.Get(itemboxID).GetList<ItemBox.WeaponRand>() ?? []).ToArray();
        // If two draws have rates 100 and 30, pickMin 1 and 2, and pickMax 1 and 3, min is 1 and
        // max is 4.
        return [.. Enumerable.Range(0, Grades).Select(i => new GradeInfo(i + 1,
            draws.Where(draw => Rate(draw, i) == Sure).Sum(draw => draw.pickMin[i]),
            draws.Where(draw => Rate(draw, i) > 0).Sum(draw => draw.pickMax[i])))];
    }

    /// <summary>
    /// A draw may list fewer than six rates; a missing one counts as 0.
    /// </summary>
    static int Rate(ItemBox.WeaponRand draw, int i) => i < draw.rate.Length ? draw.rate[i] : 0;
}

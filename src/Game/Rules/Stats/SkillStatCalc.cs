/*
 * Adds each skill's bonus at its level to the given sums, passing over skills without a row or
 * stat.
 */
using LanternMarch.Tables;

namespace LanternMarch;

public static class SkillStatCalc
{
    public static void CalcOptions(DicStat stats, IEnumerable<GD.Skill> skills)
    {
        foreach (var skill in skills)
            if (Skill.Get(skill.id) is { statID: not STAT.NONE } row)
                Stat.AccumulateSklllStat(stats, row.hunterID, row.statID, row.grade, skill.lv);
    }
}

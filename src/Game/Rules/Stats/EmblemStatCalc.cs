/*
 * Adds each emblem's fixed stat value onto the caller's stats; unknown ids and STAT.NONE rows add
 * nothing.
 */
using LanternMarch.Tables;

namespace LanternMarch;

public static class EmblemStatCalc
{
    public static void CalcOptions(DicStat stats, IEnumerable<GD.Emblem> emblems)
    {
        foreach (var emblem in emblems)
            if (Emblem.Get(emblem.id) is { statID: not STAT.NONE } row)
                stats.AddVal(row.statID, row.statValue);
    }
}

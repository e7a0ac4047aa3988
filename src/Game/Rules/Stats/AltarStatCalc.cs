/*
 * Adds each altar's stat value at its level onto the caller's stats; unknown ids and STAT.NONE
 * rows add nothing.
 */
using LanternMarch.Tables;

namespace LanternMarch;

public static class AltarStatCalc
{
    public static void CalcOptions(DicStat stats, IEnumerable<GD.Altar> altars)
    {
        foreach (var altar in altars)
            if (Altar.Get(altar.id) is { statID: not STAT.NONE } row)
                stats.AddVal(row.statID, Altar.GetStatValue(altar.id, altar.lv));
    }
}

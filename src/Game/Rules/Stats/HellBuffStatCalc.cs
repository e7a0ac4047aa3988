/*
 * Adds every effect of each passive, valued at the passive's level, onto the caller's stats; a
 * passive without a pack adds nothing.
 */
using LanternMarch.Tables;

namespace LanternMarch;

public static class HellBuffStatCalc
{
    public static void CalcOptions(DicStat stats, IEnumerable<GD.HellBuff> passives)
    {
        foreach (var passive in passives)
            foreach (var effect in PassivePack.Get(passive.id)?.effects ?? [])
                if (effect.statKind != STAT.NONE)
                    stats.AddVal(effect.statKind, PassivePack.GetStatValue(effect, passive.lv));
    }
}

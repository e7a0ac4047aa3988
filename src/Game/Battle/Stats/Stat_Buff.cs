/*
 * Adds up an actor's buffs into one share per stat. Init must come first, since it sets the actor
 * and fills the table. CalculateBuffStat then rebuilds the table from the buffs he has now, and
 * the indexer reads it.
 */
using static LanternMarch.STAT;

namespace LanternMarch.NStat;

/// <summary>How much all buffs on an actor change each of his stats, as shares: 0.2 is a fifth.</summary>
public sealed class Stat_Buff
{
    readonly Dictionary<STAT, double> stats = new(32);
    Battle.Actor _actor;

    public double this[STAT key] => stats[key];

    public void Init(Battle.Actor actor)
    {
        _actor = actor;
        ResetStat();
    }

    public void ResetStat()
    {
        // Relies on the order of the STAT enum. Each stat that ConvertBuffToStat returns needs its
        // zero from this method, or the += below throws for a missing key.
        for (var key = ATK_UP; key <= CRIT_RATE_DOWN; key++) stats[key] = 0;
        stats[E_LV_DOWN] = stats[E_ATK_LV_DOWN] = stats[E_DEF_LV_DOWN] = stats[E_HP_LV_DOWN] = 0;
    }

    public void CalculateBuffStat()
    {
        ResetStat();
        // Two Atk_Up buffs of 0.2 and 0.1 give 0.3. Atk_Down gathers under its own key and isn't
        // subtracted here.
        foreach (var buff in _actor.battle.buff.buffs)
            if (ConvertBuffToStat(buff.kind) is var key and not NONE) stats[key] += buff.floatValue;
    }

    public static STAT ConvertBuffToStat(BUFF kind) => kind switch
    {
        BUFF.Atk_Up => ATK_UP,
        BUFF.Atk_Down => ATK_DOWN,
        BUFF.Def_Up => DEF_UP,
        BUFF.Def_Down => DEF_DOWN,
        BUFF.MaxHp_Up => MAX_HP_UP,
        BUFF.MaxHp_Down => MAX_HP_DOWN,
        BUFF.AtkSpd_Up => ATK_SPD_UP,
        BUFF.AtkSpd_Down => ATK_SPD_DOWN,
        BUFF.MovSpd_Up => MOV_SPD_UP,
        BUFF.MovSpd_Down => MOV_SPD_DOWN,
        BUFF.E_Lv_Down => E_LV_DOWN,
        BUFF.E_Atk_Lv_Down => E_ATK_LV_DOWN,
        BUFF.E_Def_Lv_Down => E_DEF_LV_DOWN,
        BUFF.E_Hp_Lv_Down => E_HP_LV_DOWN,
        _ => NONE,
    };
}

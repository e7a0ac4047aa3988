using LanternMarch.Battle;
using static LanternMarch.STAT;

namespace LanternMarch.NStat;

/// <summary>
/// An actor's stats in a fight, calculated anew from their sources whenever one of those has changed. Only health is kept:
/// wounds stay.
/// </summary>
public abstract class Stat_Battle
{
    public DicStat stat { get; private set; } = new();
    public Battle.Actor owner { get; private set; }
    public Stat_Buff buff { get; } = new();

    public void Init(Battle.Actor actor)
    {
        (owner, stat) = (actor, DicStat.Generate(Tables.Stat.GetBaseStats()));
        buff.Init(actor);
        DoInit();
    }

    protected virtual void DoInit() { }

    /// <summary>Calculates them anew; health is refilled only on request.</summary>
    public void CalculateStat(bool recover)
    {
        buff.CalculateBuffStat();
        Sum();
        if (recover) Recover();
    }

    protected abstract void Sum();

    public virtual void Recover() => stat[HP] = stat[MAXHP];

    /// <summary>Attack, defence and health, as buffs leave them.</summary>
    protected void SetStrength(BigNum atk, BigNum def, BigNum hp)
    {
        stat[ATK] = atk * (1 + buff[ATK_UP]) * (1 - buff[ATK_DOWN]);
        stat[DEF] = def * (1 + buff[DEF_UP]) * (1 - buff[DEF_DOWN]);
        stat[MAXHP] = hp * (1 + buff[MAX_HP_UP]) * (1 - buff[MAX_HP_DOWN]);
    }

    /// <summary>The others, in the order of the tables' columns.</summary>
    protected void SetOthers(double def_pen, double crit_rat, double crit_dmg, double acc_rat, double dod_rat, double mov_spd, double atk_spd,
        double atk_rng)
    {
        stat[DEF_PEN] = def_pen * (1 + buff[DEF_PEN_UP]) * (1 - buff[DEF_PEN_DOWN]);
        stat[CRIT_RATE] = crit_rat * (1 + buff[CRIT_RATE_UP]) * (1 - buff[CRIT_RATE_DOWN]);
        stat[CRIT_DMG] = crit_dmg * (1 + buff[CRIT_DMG_UP]) * (1 - buff[CRIT_DMG_DOWN]);
        stat[ACCURACY] = acc_rat * (1 + buff[ACCURACY_UP]) * (1 - buff[ACCURACY_DOWN]);
        stat[DODGE] = dod_rat * (1 + buff[DODGE_UP]) * (1 - buff[DODGE_DOWN]);
        stat[MOV_SPD] = mov_spd * (1 + buff[MOV_SPD_UP]) * (1 - buff[MOV_SPD_DOWN]);
        stat[ATK_SPD] = atk_spd * (1 + buff[ATK_SPD_UP]) * (1 - buff[ATK_SPD_DOWN]);
        stat[ATK_RNG] = atk_rng;
    }

    protected void SetOthers(Tables.Actor.Data row) =>
        SetOthers(row.def_pen, row.crit_rat, row.crit_dmg, row.acc_rat, row.dod_rat, row.mov_spd, row.atk_spd, row.atk_rng);
}

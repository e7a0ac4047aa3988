using LanternMarch.Battle;
using static LanternMarch.STAT;

namespace LanternMarch.NStat;

/// <summary>
/// An actor's figures in a fight, summed anew from their sources whenever one of those has changed. Only health is more than a sum:
/// wounds stay.
/// </summary>
public abstract class Stat_Battle
{
    /// <summary>The fixed share of a percent that all sums count with.</summary>
    protected const double Percent = 0.01f;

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

    public abstract void CalculateStat(bool recover);

    public virtual void Recover() => stat[HP] = stat[MAXHP];

    /// <summary>What buffs leave of a figure.</summary>
    protected double Buffed(double value, STAT up, STAT down) => value * (1 + buff[up]) * (1 - buff[down]);

    protected BigNum Buffed(BigNum value, STAT up, STAT down) => value * (1 + buff[up]) * (1 - buff[down]);

    /// <summary>The figures that don't grow, in the order of the tables' columns.</summary>
    protected void SetOthers(double def_pen, double crit_rat, double crit_dmg, double acc_rat, double dod_rat, double atk_spd)
    {
        stat[DEF_PEN] = Buffed(def_pen, DEF_PEN_UP, DEF_PEN_DOWN);
        stat[CRIT_RATE] = Buffed(crit_rat, CRIT_RATE_UP, CRIT_RATE_DOWN);
        stat[CRIT_DMG] = Buffed(crit_dmg, CRIT_DMG_UP, CRIT_DMG_DOWN);
        stat[ACCURACY] = Buffed(acc_rat, ACCURACY_UP, ACCURACY_DOWN);
        stat[DODGE] = Buffed(dod_rat, DODGE_UP, DODGE_DOWN);
        stat[ATK_SPD] = Buffed(atk_spd, ATK_SPD_UP, ATK_SPD_DOWN);
    }
}

using LanternMarch.Tables;

namespace LanternMarch.Content;

static class FigureTools
{
    /// <summary>Writes the balance sheet's figures into a row.</summary>
    public static Actor.Data Give(this Balance.Figures figures, Actor.Data row)
    {
        (row.atk, row.def, row.hp, row.def_pen) = (figures.Atk, figures.Def, figures.Hp, figures.DefPen);
        (row.crit_rat, row.crit_dmg) = (figures.CritRate, figures.CritDamage);
        (row.acc_rat, row.dod_rat) = (figures.Accuracy, figures.Dodge);
        (row.mov_spd, row.atk_spd, row.atk_rng) = (figures.Speed, figures.AttackSpeed, figures.Reach);
        return row;
    }
}

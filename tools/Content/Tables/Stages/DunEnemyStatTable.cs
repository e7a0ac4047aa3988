using LanternMarch.Tables;

namespace LanternMarch.Content;

/// <summary>
/// The enemies of the temple: those of the march with more health, less attack and less armour. Each level then multiplies their strength.
/// </summary>
static class DunEnemyStatTable
{
    public static void Fill(TableBook book)
    {
        foreach (var (part, figures) in Balance.Enemies)
            book.Get<DunEnemyStat.DataSet>().data.Add(part.ToString(), new()
            {
                battleType = part.ToString(),
                atk = figures.Atk * Balance.TempleAttack,
                def = figures.Def * Balance.TempleArmour,
                hp = part == ENEMY_BATTLE_TYPE.s ? Balance.TempleSkyHealth : Balance.TempleHealth,
                def_pen = figures.DefPen,
                crit_rat = figures.CritRate,
                crit_dmg = figures.CritDamage,
                acc_rat = figures.Accuracy,
                dod_rat = figures.Dodge,
                mov_spd = figures.Speed,
                atk_spd = figures.AttackSpeed,
                atk_rng = figures.Reach,
            });
    }
}

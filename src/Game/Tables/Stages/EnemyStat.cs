namespace LanternMarch.Tables;

/// <summary>The stats of a battle type in a usual stage. The game loads no such table.</summary>
public sealed class EnemyStat
{
    public ENEMY_BATTLE_TYPE battleType;
    public double atk, def, hp, def_pen, crit_rat, crit_dmg, acc_rat, dod_rat, atk_spd, mov_spd;
}

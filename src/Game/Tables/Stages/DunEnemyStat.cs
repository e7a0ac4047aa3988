namespace LanternMarch.Tables;

/// <summary>The stats of dungeon enemies, by battle type.</summary>
public sealed class DunEnemyStat : TableBase<DunEnemyStat, DunEnemyStat.DataSet>
{
    public sealed class DataSet : DataBase
    {
        public Dictionary<string, Data> data = [];
    }

    public sealed class Data
    {
        /// <summary>The name of an <see cref="ENEMY_BATTLE_TYPE"/>.</summary>
        public string battleType = "";
        public double atk, def, hp, def_pen, crit_rat, crit_dmg, acc_rat, dod_rat, mov_spd, atk_spd, atk_rng;
    }

    public static Data? Get(string battleType) => Find(Db.data, battleType);
    public static Data? Get(ENEMY_BATTLE_TYPE battleType) => Get(battleType.ToString());
}

using System.Globalization;

namespace LanternMarch.Tables;

/// <summary>The levels of the dungeon.</summary>
public sealed class Dun : TableBase<Dun, Dun.DataSet>
{
    public const int MAX_LV = 50;

    /// <summary>The size "u" in an enemy's id. A boss is called like the enemy of that size, of its theme and battle type.</summary>
    const int NameSize = 3;

    public sealed class DataSet : DataBase
    {
        /// <summary>By level, from the first.</summary>
        public Data[] data = [];
    }

    public sealed class Data
    {
        public int lv;
        public ENEMY_BATTLE_TYPE bossType;

        /// <summary>Strength in percent of <see cref="DunEnemyStat"/>.</summary>
        public int bossStat, enemyStat;

        /// <summary>How many enemies of each battle type come.</summary>
        public int cM, cR, nM, nR, s;

        /// <summary>The weights of a reward's grade and of its count, both from 1.</summary>
        public int[] gradeRates = [], countRates = [];

        /// <summary>The fewest and the most stones.</summary>
        public int[] stones = [];

        // The box that comes beside the weapons and stones: one of these, drawn by weight.
        public int[] boxRates = [];
        [RowOf(TableKind.ItemBox)] public string[] boxIDs = [];
    }

    public static Data? Get(int lv) => FindAt(Db.data, lv - 1, "LV error : {0}", lv);

    public static string? GetBossName(string theme, int lv)
    {
        var hell = PrimTools.ToEnum(theme, ENEMY_THEME_TYPE.none, ignoreCase: false);
        if (hell == ENEMY_THEME_TYPE.none)
        {
            LogEx.E(Log.to, "BossName Error {0} {1}", theme, lv);
            return null;
        }
        if (Get(lv) is not { } row) return null;
        var boss = (int)hell + (int)row.bossType + NameSize;
        return Actor.Get(boss.ToString(CultureInfo.InvariantCulture)) is { } actor ? StringTools.ToLang(actor.nameLangID) : null;
    }

    public static string? GetAdditionalBox(int lv) => Get(lv) is { } row ? Rands.WeightedRandomItem(row.boxIDs, row.boxRates) : null;
}

namespace LanternMarch.Tables;

/// <summary>The bosses of every tenth, hundredth and thousandth stage.</summary>
public sealed class EnemySpecialSpawn : TableBase<EnemySpecialSpawn, EnemySpecialSpawn.DataSet>
{
    public const int FirstStage = 50;

    public sealed class DataSet : DataBase
    {
        public Dictionary<int, Data> data = [];
    }

    /// <summary>Two enemies for each theme, taking turns. The ice stands for <see cref="THEME_TYPE.hanbing"/>.</summary>
    public sealed class Data
    {
        public int stagePer;
        [RowOf(TableKind.Actor, Optional = true)] public string dosan_odd_g4 = "", dosan_even_g4 = "";
        [RowOf(TableKind.Actor, Optional = true)] public string ice_odd_g4 = "", ice_even_g4 = "";
        [RowOf(TableKind.Actor, Optional = true)] public string gumsu_odd_g4 = "", gumsu_even_g4 = "";
        [RowOf(TableKind.Actor, Optional = true)] public string hwatang_odd_g4 = "", hwatang_even_g4 = "";
        [RowOf(TableKind.Actor, Optional = true)] public string pungdo_odd_g4 = "", pungdo_even_g4 = "";
    }

    public static Data? Get(int stagePer) => Find(Db.data, stagePer);

    /// <summary>The boss of a stage that is a multiple of stagePer; empty or null for none.</summary>
    public static string? GetEnemyIDsPerN(THEME_TYPE theme, int stage, int stagePer)
    {
        if (stage < FirstStage || stage % stagePer != 0 || Get(stagePer) is not { } row) return null;
        var isEven = stage / stagePer % 2 == 0;
        return theme switch
        {
            THEME_TYPE.dosan => isEven ? row.dosan_even_g4 : row.dosan_odd_g4,
            THEME_TYPE.hanbing => isEven ? row.ice_even_g4 : row.ice_odd_g4,
            THEME_TYPE.gumsu => isEven ? row.gumsu_even_g4 : row.gumsu_odd_g4,
            THEME_TYPE.hwatang => isEven ? row.hwatang_even_g4 : row.hwatang_odd_g4,
            THEME_TYPE.pungdo => isEven ? row.pungdo_even_g4 : row.pungdo_odd_g4,
            _ => null,
        };
    }
}

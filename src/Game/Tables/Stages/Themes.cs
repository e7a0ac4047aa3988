namespace LanternMarch.Tables;

/// <summary>The hells, by the names of <see cref="THEME_TYPE"/>.</summary>
public sealed class Themes : TableBase<Themes, Themes.DataSet>
{
    public sealed class DataSet : DataBase
    {
        public Dictionary<string, Data> data = [];
    }

    public sealed class Data
    {
        public string id = "";
        public bool elite;
        [TextId] public int nameLang;
        [SpriteIn("UIStage")] public string iconSpriteName = "";
        [SpriteIn("themeSelect")] public string themeSelectSpriteName = "";

        [RowOf(TableKind.Actor)] public string[] penaltyHunters = [];

        /// <summary>The percentage of their strength that they keep.</summary>
        public int penaltyRatio;

        [RowOf(TableKind.Actor)] public string[] bonusItemHunters = [];
        [RowOf(TableKind.ItemBox)] public string[] boxIds = [];

        /// <summary>By how many percent the enemies grow with each stage.</summary>
        public float enemyBalance;

        public float essenceRatio;

        /// <summary>The stage from which a rebirth is possible.</summary>
        public int samsaraPossibleStage;
    }

    public static Data? Get(string id) => Find(Db.data, id);
    public static bool IsEliteTheme(string themeID) => Db.data[themeID].elite;
    public static bool IsPenaltyStage(string id) => Db.data[id].penaltyHunters.Length > 0;
    public static bool IsPenalty(string id, string hunterID) => Array.IndexOf(Db.data[id].penaltyHunters, hunterID) >= 0;

    /// <summary>A factor on the hunter's strength.</summary>
    public static float GetPenaltyRatio(string id, string hunterID) => IsPenalty(id, hunterID) ? Db.data[id].penaltyRatio * 0.01f : 1;

    public static float GetEnemyBalanceTheme(string id) => Db.data[id].enemyBalance;
    public static string? GetRandomTheme() => Db.data.Keys.GetRandomValue();
}

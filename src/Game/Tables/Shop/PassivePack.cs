namespace LanternMarch.Tables;

/// <summary>The shop's slots for speed boosts, souls, and blessings, which raise the team level by level.</summary>
public sealed partial class PassivePack : TableBase<PassivePack, PassivePack.DataSet>
{
    public enum SlotKind { buy3X = 0, buy2X = 1, buyCoin = 2, buyCoinAd = 3, hideLv = 4, autoLv = 5, buyCharm = 6, passive = 7 }

    public sealed partial class DataSet : DataBase
    {
        public Dictionary<string, Data> data = [];
    }

    public sealed partial class Data
    {
        /// <summary>Also the product's id, and the key of the level in the player's record.</summary>
        [RowOf(TableKind.Shop)] public string id = "";
        [TextId] public int nameId;
        public SlotKind kind;
        [TextId] public int descId, effectId, popDescId;
        [SpriteIn("passivePackIcons")] public string icon = "";
        public int maxLv;
        [TextId(Optional = true)] public int lvUnitId;
        public Effect[] effects = [];

        /// <summary>Which ad pays for it; null if none does.</summary>
        public Ads.Kind? GetAdKind() => kind switch
        {
            SlotKind.buyCoinAd => Ads.Kind.soulCoin,
            SlotKind.buy2X => Ads.Kind.speed,
            _ => null,
        };

        public sealed class Effect
        {
            [RowOf(TableKind.Stat)] public STAT statKind;

            /// <summary>For each level.</summary>
            public float addVal;
            [TextId(Optional = true)] public int unitId;
        }
    }

    public static Data? Get(string id) => Find(Db.data, id);

    public static float GetStatValue(string passiveID, int lv, int statNo) => Get(passiveID) is { } row ? GetStatValue(row, lv, statNo) : 0;
    public static float GetStatValue(Data data, int lv, int statNo) => GetStatValue(data.effects[statNo], lv);
    public static float GetStatValue(Data.Effect effect, int lv) => effect.addVal * lv;
    public static int GetMaxPassiveLv(string id) => Get(id)?.maxLv ?? 0;
}

namespace LanternMarch.Tables;

/// <summary>The altars, each raising one stat of the team for its own kind of sacrifice.</summary>
public sealed class Altar : TableBase<Altar, Altar.DataSet>
{
    const int LevelsPerStep = 10;

    public sealed class DataSet : DataBase
    {
        public Dictionary<string, Data> data = [];
    }

    public sealed class Data
    {
        public string id = "";
        [TextId] public int nameLangID, explainLangID, effectLangID;
        [TextId] public int sacNameLangID;
        [SpriteIn("sacrifices")] public string sacSpriteName = "";
        [RowOf(TableKind.Stat)] public STAT statID;
        [TextId(Optional = true)] public int unitLangID;

        /// <summary>At level 1, and what each step adds.</summary>
        public float startVal, addVal;

        /// <summary>0: every level adds more than the last. Else the value rises every ten levels.</summary>
        public int addTerm;
    }

    public static Data? Get(string id) => Find(Db.data, id);
    public static Sprite? GetSacrificeSprite(string id) => DynamicResourceManager.GetSacrificesIcon(Db.data[id].sacSpriteName);

    public static double GetStatValue(string id, int lv)
    {
        if (Get(id) is not { } row) return 0;
        if (lv == 1) return row.startVal;
        return row.addTerm != 0
            ? row.startVal + row.addVal * ((lv - 1) / LevelsPerStep)
            : (2 * row.startVal + row.addVal * (lv - 1)) * lv * 0.5f;
    }

    /// <summary>The altar whose sacrifices a box gives.</summary>
    public static string? GetRandomSacrifice() => Db.data.Keys.GetRandomValue();
}

namespace LanternMarch.Tables;

/// <summary>Titles to earn. Each one earned raises a stat of the team, worn or not.</summary>
public sealed partial class Emblem : TableBase<Emblem, Emblem.DataSet>
{
    public sealed class DataSet : DataBase
    {
        public Dictionary<string, Data> data = [];

        /// <summary>The emblems' ids by the kind of progress that earns them.</summary>
        public Dictionary<ConditionKind, List<string>> emblems = [];

        /// <summary>Adds a row with all that follows from it. Whoever writes the table uses this; the game only reads.</summary>
        public void Add(Data row)
        {
            data.Add(row.id, row);
            emblems.TryAdd(row.conKind, []);
            emblems[row.conKind].Add(row.id);
        }
    }

    public sealed class Data
    {
        public string id = "";
        [TextId] public int nameLangID;

        /// <summary>The place in the list, from 0.</summary>
        public int index;

        /// <summary>How to get it; its places are the target's name, if there is one, and require.</summary>
        [TextId] public int getDescID;
        [SpriteIn("Emblem")] public string iconSprite = "";
        [RowOf(TableKind.Stat, Optional = true)] public STAT statID;
        public double statValue;

        // Earned when this progress has reached require. With a target, only progress of that target counts.
        public ConditionKind conKind;
        public int eventNo;
        public string target = "";
        [TextId(Optional = true)] public int targetNameID;
        public int require;
    }

    public static Data? Get(string id) => Find(Db.data, id);
    public static Sprite? GetIcon(string id) => DynamicResourceManager.GetEmblemSpriteWithSpriteName(GetWorn(id).iconSprite);
    public static Sprite? GetLargeIcon(string id) => World.Current.Content.Sprites.Find($"large/{GetWorn(id).iconSprite}");

    /// <summary>One that this version doesn't know may stand in a saved game, or come from another player: the first is shown for it.</summary>
    static Data GetWorn(string id) => Get(id) ?? Db.data.Values.First();

    /// <summary>Null if this kind of progress earns no emblem.</summary>
    public static List<string>? GetEmblems(ConditionKind kind) => Db.emblems.GetValueOrDefault(kind);

    public static string GetDescHowToGet(string id)
    {
        if (Get(id) is not { } row) return "";
        switch (row.conKind)
        {
            case ConditionKind.NONE:
                return StringTools.ToLang(row.getDescID);
            case ConditionKind.sam or ConditionKind.teamRank:
                return StringTools.ToLangForm(row.getDescID, row.require);
            case ConditionKind.samLv:
                return StringTools.ToLangForm(row.getDescID, StringTools.ToLang(Actor.Get(row.target)?.nameLangID ?? 0), row.require);
            case ConditionKind.stage:
                return StringTools.ToLangForm(row.getDescID, StringTools.ToLang(Themes.Get(row.target)?.nameLang ?? 0), row.require);
            default:
                LogEx.E(Log.to, "엠블럼에 없던 조건 {0}", row.conKind);
                return "";
        }
    }
}

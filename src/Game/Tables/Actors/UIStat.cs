/*
 * Answers which rows, and which stats, belong to a panel type. MakeIndex groups the rows by typeID
 * once, and the lookups by type read only those two indexes, so rows changed afterwards stay
 * unseen until it runs again.
 */
namespace LanternMarch.Tables;

/// <summary>Which stats each panel shows, in their order.</summary>
public sealed class UIStat : TableBase<UIStat, UIStat.DataSet>
{
    public sealed class DataSet : DataBase
    {
        public Dictionary<string, Data> data = [];
        internal Dictionary<UISTAT, Data[]> byType = [];
        internal Dictionary<UISTAT, STAT[]> options = [];

        internal override void MakeIndex()
        {
            byType = data.Values.GroupBy(row => row.typeID).ToDictionary(rows => rows.Key, rows => rows.ToArray());
            // Built from byType, so it must come second. Two rows of a type with the same statID
            // give two entries there but one here.
            options = byType.ToDictionary(type => type.Key, type => type.Value.Select(row => row.statID).Distinct().ToArray());
        }
    }

    public sealed class Data
    {
        public string id = "";
        public UISTAT typeID;
        [TextId] public int nameLangID;
        [TextId(Optional = true)] public int unitLangID;
        [RowOf(TableKind.Stat)] public STAT statID;
    }

    public static Data? Get(string id) => Find(Db.data, id);
    public static IReadOnlyList<Data> GetDatasWithType(UISTAT type) => Db.byType.GetValueOrDefault(type, []);
    public static ReadOnlySpan<STAT> GetOptionsWithType(UISTAT type) => Db.options.GetValueOrDefault(type, []);

    /// <summary>
    /// Takes a row's id, not a stat, and throws if there is none. Unit 0 adds nothing after the
    /// number.
    /// </summary>
    public static string MakeStatDataWithUnit(BigNum value, string id) => value.ToString("0.0") + Stat.GetUnit(Db.data[id].unitLangID);
}

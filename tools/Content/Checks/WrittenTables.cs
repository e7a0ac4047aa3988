using System.Collections;
using System.Globalization;
using LanternMarch.Tables;

namespace LanternMarch.Content.Checks;

/// <summary>All tables as rules see them: rows with their names, whichever way a table keeps them.</summary>
sealed class WrittenTables
{
    const int MostNamed = 12;

    readonly Dictionary<TableKind, List<(string Key, string Name, object Data)>> rows;
    readonly Dictionary<TableKind, HashSet<string>> keys;

    public WrittenTables(TableBook book)
    {
        rows = book.Sets.ToDictionary(set => set.Key, set => ReadRows(set.Value).ToList());
        keys = rows.ToDictionary(table => table.Key, table => table.Value.Select(row => row.Key).ToHashSet());
        Spots = TableWalk.Through(book);
    }

    /// <summary>Every value in every table, for rules about all of a kind.</summary>
    public IReadOnlyList<Spot> Spots { get; }

    public IEnumerable<TableKind> Empty => rows.Where(table => table.Value.Count == 0).Select(table => table.Key);
    public int RowCount => rows.Values.Sum(table => table.Count);
    public int TableCount => rows.Count;

    /// <summary>The rows of the table that this is the row class of.</summary>
    public List<Row<T>> Rows<T>() => Rows<T>(Enum.Parse<TableKind>(typeof(T).DeclaringType!.Name));

    public List<Row<T>> Rows<T>(TableKind table) =>
        [.. rows[table].Select(row => new Row<T>(table, row.Key, row.Name, (T)row.Data))];

    public Rules.Data Rules => Rows<Rules.Data>()[0].Data;

    /// <summary>The highest level of a weapon that was transcended as often as possible.</summary>
    public int HighestWeaponLevel => Rules.maxItemLv + Rules.maxItemCwLv * Rules.expendItemLvPerCW;

    public IReadOnlySet<string> KeysOf(TableKind table) => keys[table];

    /// <summary>A fault that names those of the keys which the table lacks.</summary>
    public IEnumerable<Fault> Demand(TableKind table, params IEnumerable<string> demanded)
    {
        string[] missing = [.. demanded.Distinct().Where(key => !keys[table].Contains(key)).Select(key => $"\"{key}\"")];
        var more = missing.Length > MostNamed ? " ..." : "";
        if (missing.Length == 1) yield return new Fault(table, "", $"the row {missing[0]} is missing");
        if (missing.Length > 1)
            yield return new Fault(table, "", $"{missing.Length} rows are missing: {string.Join(", ", missing.Take(MostNamed))}{more}");
    }

    static IEnumerable<(string, string, object)> ReadRows(DataBase set)
    {
        switch (set.GetType().GetField("data")!.GetValue(set))
        {
            case IDictionary map:
                foreach (DictionaryEntry row in map) yield return Named(row.Key, row.Value!);
                break;
            case IList list:
                for (var i = 0; i < list.Count; i++) yield return (i.ToString(CultureInfo.InvariantCulture), $"[{i}]", list[i]!);
                break;
            case Rules.Data { maxSoulLv: > 0 } record:
                yield return ("", "", record);
                break;
        }
    }

    static (string, string, object) Named(object key, object row)
    {
        var name = Convert.ToString(key, CultureInfo.InvariantCulture)!;
        return (name, $"\"{name}\"", row);
    }
}

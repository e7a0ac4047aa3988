using LanternMarch.Tables;

namespace LanternMarch.Content;

/// <summary>
/// All tables while they are being written. Every subject fills the rows it knows, in the game's own row classes, and
/// says its texts in place.
/// </summary>
sealed class TableBook
{
    /// <summary>Texts that code asks for by number stand below this; all others are numbered from here in writing order.</summary>
    const int FirstFreeText = 10_000_000;

    readonly Dictionary<TableKind, DataBase> sets = [];
    readonly Dictionary<(string, string), int> said = [];

    public TableBook(string version)
    {
        foreach (var info in TableMan.In.All)
        {
            var set = info.NewRows();
            set.version = version;
            sets.Add(info.tableKind, set);
        }
    }

    public IReadOnlyDictionary<TableKind, DataBase> Sets => sets;

    public T Get<T>() where T : DataBase => (T)sets.Values.Single(set => set is T);

    /// <summary>The number of a text; the same words have the same one.</summary>
    public int Say(string english, string korean)
    {
        if (said.TryGetValue((english, korean), out var id)) return id;
        id = FirstFreeText + said.Count;
        said.Add((english, korean), id);
        Say(id, english, korean);
        return id;
    }

    /// <summary>A text whose number code knows.</summary>
    public void Say(int id, string english, string korean) => Get<Lang.DataSet>().data.Add(id, [english, korean]);

    /// <summary>A system message, whose numbers code knows.</summary>
    public void SaySystem(int id, string english, string korean) => Get<SysLang.DataSet>().data.Add(id, [english, korean]);

    public void Write(string folder)
    {
        Directory.CreateDirectory(folder);
        foreach (var (kind, set) in sets)
            File.WriteAllBytes(Path.Combine(folder, $"{kind}.json"), TableJson.Write(set));
    }
}

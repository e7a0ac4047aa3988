using LanternMarch.Tables;

namespace LanternMarch.Content.Designers;

/// <summary>Makes the game's tables from the designers' .tsv files.</summary>
public static class DesignersTables
{
    /// <summary>Null for a table that designers don't keep.</summary>
    public static ICSVTable? CreateCsvInstance(TableKind kind) => kind switch
    {
        TableKind.Buff => new BuffCsv(),
        TableKind.Sound => new SoundCsv(),
        _ => null,
    };

    /// <summary>Converts every .tsv file of a folder. Fails with all faults at once, and writes nothing then.</summary>
    public static void Build(string sources, string @out)
    {
        var tables = new Dictionary<string, string>();
        GatherFaults(faults =>
        {
            foreach (var name in Directory.GetFiles(sources, "*.tsv").Select(Path.GetFileNameWithoutExtension).Order())
                if (Enum.TryParse(name, out TableKind kind) && CreateCsvInstance(kind) is { } table)
                {
                    if (table.Load(sources, name!)) tables.Add(name!, table.ExportJsonForClient());
                }
                else
                    faults.Add($"{name}.tsv: no table of this name is read from designers' files.");
        });

        Directory.CreateDirectory(@out);
        foreach (var (name, json) in tables)
            File.WriteAllText(Path.Combine(@out, name + ".json"), json);
    }

    /// <summary>The rows of one sheet.</summary>
    public static T Read<T>(CSVTable<T> table, string folder, string name) where T : DataBase, new()
    {
        GatherFaults(_ => table.Load(folder, name));
        return table.Rows;
    }

    /// <summary>Runs some work, collects all errors that the readers log meanwhile, and throws them together.</summary>
    static void GatherFaults(Action<List<string>> work)
    {
        var faults = new List<string>();
        using (var world = new World())
        {
            world.Journal.Written += record => faults.Add(record.Text);
            work(faults);
        }
        if (faults.Count > 0) throw new InvalidDataException(string.Join("\n", faults));
    }
}

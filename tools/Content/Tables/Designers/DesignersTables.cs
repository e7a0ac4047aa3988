using LanternMarch.Tables;

namespace LanternMarch.Content.Designers;

/// <summary>Makes the game's tables from the designers' .tsv files.</summary>
public static class DesignersTables
{
    /// <summary>Null for a table that designers don't keep.</summary>
    public static ICSVTable? Create(TableKind kind) => kind switch
    {
        TableKind.Buff => new BuffCsv(),
        TableKind.Sound => new SoundCsv(),
        _ => null,
    };

    /// <summary>Converts every .tsv file of a folder. Fails with all faults at once, and writes nothing then.</summary>
    public static void Build(string sources, string @out)
    {
        var faults = new List<string>();
        var tables = new Dictionary<string, string>();
        using (var world = new World())
        {
            world.Journal.Written += record => faults.Add(record.Text);
            foreach (var name in Directory.GetFiles(sources, "*.tsv").Select(Path.GetFileNameWithoutExtension).Order())
                if (Enum.TryParse(name, out TableKind kind) && Create(kind) is { } table)
                {
                    if (table.Load(sources, name!)) tables.Add(name!, table.ExportJsonForClient());
                }
                else
                    faults.Add($"{name}.tsv: no table of this name is read from designers' files.");
        }
        if (faults.Count > 0)
            throw new InvalidDataException(string.Join("\n", faults));

        Directory.CreateDirectory(@out);
        foreach (var (name, json) in tables)
            File.WriteAllText(Path.Combine(@out, name + ".json"), json);
    }
}

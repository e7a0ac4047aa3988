/*
 * Ties one table object to its registration data and loads it from JSON. The class name gives the
 * kind, and the kind's name gives both the registry key and the file name.
 */
namespace LanternMarch.Tables;

/// <summary>A registered table: who reads it, and the loaded table once it is there.</summary>
public sealed class TableInfo(ResKind resKind, RefKind refKind, ITable table)
{
    public const string CSV_PATH = "Res/Tables";
    public const string TABLE_PATH = "Tables";
    public const string TABLE_RES_PATH = "Resources/Tables";
    public const string TABLE_SERVER_PATH = "Res/JsonForServer";

    readonly ITable table = table;

    /// <summary>
    /// Throws when the enum has no member named exactly like the table's class, so such a class
    /// can't be registered.
    /// </summary>
    public TableKind tableKind { get; } = Enum.Parse<TableKind>(table.GetType().Name);
    public ResKind resKind { get; } = resKind;
    public RefKind refKind { get; } = refKind;

    /// <summary>Null until the table is loaded.</summary>
    public ITable? instance { get; internal set; }

    public string GetAssetName() => tableKind.ToString();

    public DataBase NewRows() => table.NewRows();

    public void Load(ContentFolder content, bool forceReload = false)
    {
        if (instance != null && !forceReload) return;
        var name = $"{TABLE_PATH}/{GetAssetName()}.json";
        try
        {
            table.Init(this, content.Read(name));
        }
        catch (Exception e)
        {
            throw new InvalidDataException($"The table '{GetAssetName()}' can't be read from '{name}': {e.Message}", e);
        }
        // Set only after Init has returned, so a failed first load leaves null here and the next
        // Load tries again.
        instance = table;
    }
}

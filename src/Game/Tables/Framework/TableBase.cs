namespace LanternMarch.Tables;

public interface ITable
{
    string GetVersion();
    void Init(TableInfo info, ReadOnlySpan<byte> json);

    /// <summary>An empty set of this table's rows, for those who write tables.</summary>
    DataBase NewRows();
}

/// <summary>What every table's asset holds beside its rows.</summary>
public abstract class DataBase
{
    public string version = "";

    /// <summary>Called once, when the rows are read: sorts them by what the game will ask for.</summary>
    internal virtual void MakeIndex()
    {
    }
}

/// <summary>
/// Base of a table: T is the table itself, U its rows. The rows are read once for the process, shared by all games in
/// it, and never change.
/// </summary>
public abstract class TableBase<T, U> : ITable, ILoggable where T : TableBase<T, U> where U : DataBase, new()
{
    U? _db;

    /// <summary>The loaded table; null before the start has loaded it.</summary>
    public static T? In => (T?)Registered.info.instance;

    public static U Db => In?._db ?? throw new InvalidOperationException(
        $"The table '{typeof(T).Name}' is not loaded: call TableMan.Load at the start.");

    public static bool isLoaded => In != null;

    public string GetVersion() => Db.version;

    public string LogPrefix() => Dbg.Prefix("Table", typeof(T).Name);

    public void Init(TableInfo info, ReadOnlySpan<byte> json)
    {
        var rows = TableReader.Read<U>(json);
        rows.MakeIndex();
        _db = rows;
    }

    public DataBase NewRows() => new U();

    /// <summary>A row by its key. A missing one is logged and gives null.</summary>
    protected static Row? Find<Key, Row>(Dictionary<Key, Row> rows, Key key, string missing = "Key Not Found {0}")
        where Key : notnull where Row : class
    {
        if (rows.TryGetValue(key, out var row)) return row;
        LogEx.E(Log.Table, missing, key);
        return null;
    }

    /// <summary>An element by its place. One past the end is logged and gives none, so that a price can always be shown.</summary>
    protected static V? FindAt<V>(V[] values, int index, string missing, int key)
    {
        if (PrimTools.HasIndex(values, index)) return values[index];
        LogEx.E(Log.Table, missing, key);
        return default;
    }

    // In a class of its own, so that it is read on first use: while the registry makes its tables, it can't be asked for them yet.
    static class Registered
    {
        internal static readonly TableInfo info = TableMan.In.GetInfo(typeof(T).Name);
    }
}

using LanternMarch.Tables;

namespace LanternMarch.Tests;

/// <summary>
/// A test on rows of its own. The whole process reads the same tables, so these tests run one by one, when no others
/// do, and leave the tables as they found them.
/// </summary>
[Collection("Made-up tables")]
public abstract class TableTest : IDisposable
{
    readonly Dictionary<TableInfo, ITable?> before = [];
    readonly List<LogRecord> log = [];

    protected TableTest() => World.Journal.Written += log.Add;

    protected World World { get; } = new();

    /// <summary>What the game has logged since the last call.</summary>
    protected string[] TakeLog()
    {
        string[] texts = [.. log.Select(record => $"{record.Kind}: {record.Text}")];
        log.Clear();
        return texts;
    }

    /// <summary>Lets a table hold these rows, read from the same JSON as the game's own.</summary>
    protected void Fill<T>(DataBase rows) where T : ITable, new()
    {
        var info = TableMan.In.GetInfo(typeof(T).Name);
        var table = new T();
        table.Init(info, TableJson.Write(rows));
        before.TryAdd(info, info.instance);
        info.instance = table;
    }

    public virtual void Dispose()
    {
        foreach (var (info, table) in before) info.instance = table;
        World.Dispose();
    }
}

[CollectionDefinition("Made-up tables", DisableParallelization = true)]
public sealed class MadeUpTables;

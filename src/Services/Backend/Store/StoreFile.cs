using Microsoft.Data.Sqlite;

namespace LanternMarch.Services;

/// <summary>The store's file, which this process holds alone while it is open: one table of paths and their JSON.</summary>
sealed partial class StoreFile : IDisposable
{
    readonly SqliteConnection connection;
    readonly SpareCopy copy;

    StoreFile(string path) => (connection, copy) = (Connect(path), new(path));

    /// <summary>What it held when it was opened.</summary>
    internal Dictionary<string, string> Entries { get; private set; } = [];

    /// <summary>When the copy was made that stands in for the damaged file; null if that is sound.</summary>
    internal DateTime? CopyTaken { get; private set; }

    /// <summary>In one transaction; null removes an entry.</summary>
    internal void Write(IReadOnlyDictionary<string, string?> changes)
    {
        // On some systems an open file can be deleted, and writing to it still succeeds.
        if (!File.Exists(connection.DataSource)) throw new FileNotFoundException("The saved game was moved or deleted.", connection.DataSource);
        using var transaction = connection.BeginTransaction();
        using var put = Ask("INSERT OR REPLACE INTO entry (path, json) VALUES ($path, $json)", "$path", "$json");
        using var remove = Ask("DELETE FROM entry WHERE path = $path", "$path");
        foreach (var (path, json) in changes)
        {
            var command = json == null ? remove : put;
            command.Parameters["$path"].Value = path;
            if (json != null) command.Parameters["$json"].Value = json;
            command.ExecuteNonQuery();
        }
        transaction.Commit();
    }

    internal void RenewCopy(bool atOnce)
    {
        if (atOnce || copy.IsDue) copy.TryRenew(connection);
    }

    public void Dispose() => connection.Dispose();

    SqliteCommand Ask(string sql, params ReadOnlySpan<string> parameters)
    {
        var command = connection.CreateCommand();
        command.CommandText = sql;
        foreach (var name in parameters) command.Parameters.Add(name, SqliteType.Text);
        return command;
    }

    void Do(string sql)
    {
        using var command = Ask(sql);
        command.ExecuteNonQuery();
    }

    // No pool: a pooled connection would hold the file after its end. And no long wait for another process to let go of it.
    static SqliteConnection Connect(string path)
    {
        var connection = new SqliteConnection(new SqliteConnectionStringBuilder
        {
            DataSource = path, Mode = SqliteOpenMode.ReadWriteCreate, Pooling = false, DefaultTimeout = 1,
        }.ConnectionString);
        connection.Open();
        return connection;
    }
}

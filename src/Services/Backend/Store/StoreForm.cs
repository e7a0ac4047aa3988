using System.Collections.Immutable;
using Microsoft.Data.Sqlite;

namespace LanternMarch.Services;

/// <summary>
/// The version of the stored data's form. When code can't read any more what an earlier version wrote, a step is added that rewrites it,
/// and tested on an old file. The first step leads from form 1 to form 2.
/// </summary>
sealed record StoreForm(ImmutableArray<Action<SqliteConnection>> Steps)
{
    internal static StoreForm Now { get; } = new([]);

    internal int Number => Steps.Length + 1;

    /// <summary>Takes the missing steps, each whole or not at all, after a copy of the old file.</summary>
    internal void BringUpToDate(SqliteConnection connection, int form, string path)
    {
        if (form < Number) SpareCopy.Write(connection, $"{path}.form{form}");
        for (; form < Number; form++)
        {
            using var transaction = connection.BeginTransaction();
            Steps[form - 1](connection);
            using var command = connection.CreateCommand();
            command.CommandText = $"PRAGMA user_version = {form + 1}";
            command.ExecuteNonQuery();
            transaction.Commit();
        }
    }
}

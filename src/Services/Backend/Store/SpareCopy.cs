using System.Diagnostics;
using Microsoft.Data.Sqlite;

namespace LanternMarch.Services;

/// <summary>A copy of the saved game beside it, which takes the saved game's place when that is damaged.</summary>
sealed class SpareCopy(string path)
{
    static readonly TimeSpan Interval = TimeSpan.FromMinutes(10);

    Stopwatch? sinceLast;

    string Name => path + ".copy";

    internal bool Exists => File.Exists(Name);

    internal bool IsDue => sinceLast == null || sinceLast.Elapsed > Interval;

    /// <summary>Where none can be made, the old one stays: the disk may be full, or the file damaged since the start.</summary>
    internal void TryRenew(SqliteConnection connection)
    {
        sinceLast = Stopwatch.StartNew();
        try { Write(connection, Name); }
        catch (Exception e) when (e is SqliteException or IOException or UnauthorizedAccessException) { }
    }

    /// <summary>Takes the place of the damaged file, of which the rest is kept beside it. Gives the time of the copy; null if there is none.</summary>
    internal DateTime? TakePlace()
    {
        if (!Exists) return null;
        var aside = $"{path}.damaged-{File.GetLastWriteTime(path):yyyyMMdd-HHmmss}";
        if (File.Exists(path)) File.Copy(path, aside, overwrite: true);
        // The damaged file's journal would be taken for the copy's.
        if (File.Exists(path + "-wal")) File.Move(path + "-wal", aside + "-wal", overwrite: true);
        File.Copy(Name, path + ".new", overwrite: true);
        File.Move(path + ".new", path, overwrite: true);
        return File.GetLastWriteTime(Name);
    }

    /// <summary>Whole or not at all, also if the machine stops meanwhile.</summary>
    internal static void Write(SqliteConnection connection, string target)
    {
        var beside = target + ".new";
        File.Delete(beside);
        using (var command = connection.CreateCommand())
        {
            command.CommandText = "VACUUM INTO $target";
            command.Parameters.AddWithValue("$target", beside);
            command.ExecuteNonQuery();
        }
        using (var file = File.OpenWrite(beside)) file.Flush(flushToDisk: true);
        File.Move(beside, target, overwrite: true);
    }
}

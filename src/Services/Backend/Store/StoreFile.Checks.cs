using System.Buffers.Binary;
using System.Text.Json;
using Microsoft.Data.Sqlite;
using SQLitePCL;

namespace LanternMarch.Services;

// What can be wrong with a file.
sealed partial class StoreFile
{
    const int HeaderSize = 100, MarkPlace = 68;

    /// <summary>Characters that must find room at the start: some hours of play.</summary>
    const int Room = 200_000;

    /// <summary>Only the copy is left of a saved game that got lost. A new game would soon overwrite that, too.</summary>
    static void CheckNotLost(string path)
    {
        if (!File.Exists(path) && new SpareCopy(path).Exists) throw new Fault(SaveFault.Damaged, "Only its copy is there.");
    }

    /// <summary>Looks at the bare bytes: the database would already change a file that is not ours.</summary>
    static void CheckMark(string path)
    {
        Span<byte> header = stackalloc byte[HeaderSize];
        using (var file = new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete))
            if (file.ReadAtLeast(header, HeaderSize, throwOnEndOfStream: false) < HeaderSize || !header.StartsWith("SQLite format 3\0"u8))
                throw new Fault(SaveFault.Damaged, "The beginning is damaged.");
        if (BinaryPrimitives.ReadInt32BigEndian(header[MarkPlace..]) != Mark)
            throw new Fault(SaveFault.Foreign, "Another program made it.");
    }

    void CheckForm(StoreForm form)
    {
        if (GetForm() > form.Number) throw new Fault(SaveFault.Newer, $"Its form is {GetForm()}.");
    }

    void CheckPages()
    {
        using var command = Ask("PRAGMA integrity_check(1)");
        if (command.ExecuteScalar() is not "ok" and var fault) throw new Fault(SaveFault.Damaged, $"{fault}");
    }

    /// <summary>
    /// Checked as the file opens and not at the first use: by then the copy would have been renewed from the damaged file.
    /// </summary>
    static void Check(string path, string json)
    {
        try { EntryTypes.Check(path, json); }
        catch (JsonException e) { throw new Fault(SaveFault.Damaged, $"At '{path}': {e.Message}"); }
    }

    /// <summary>
    /// Writes a large entry and removes it again: so a player whose disk is full hears of it now, and not after an hour that can't be
    /// saved.
    /// </summary>
    void CheckRoom()
    {
        Write(new Dictionary<string, string?> { ["room"] = $"\"{new string(' ', Room)}\"" });
        Write(new Dictionary<string, string?> { ["room"] = null });
    }

    static SaveFault FindFault(Exception e) => e switch
    {
        Fault found => found.Kind,
        SqliteException { SqliteErrorCode: raw.SQLITE_BUSY or raw.SQLITE_LOCKED } => SaveFault.InUse,
        SqliteException { SqliteErrorCode: raw.SQLITE_CORRUPT or raw.SQLITE_NOTADB } => SaveFault.Damaged,
        SqliteException
        {
            SqliteErrorCode: raw.SQLITE_FULL or raw.SQLITE_READONLY or raw.SQLITE_CANTOPEN or raw.SQLITE_IOERR or raw.SQLITE_PERM,
        } => SaveFault.Unwritable,
        IOException or UnauthorizedAccessException => SaveFault.Unwritable,
        _ => SaveFault.Unreadable,
    };

    sealed class Fault(SaveFault kind, string details) : Exception(details)
    {
        internal SaveFault Kind => kind;
    }
}

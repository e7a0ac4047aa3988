using System.Buffers.Binary;
using System.Text.Json;
using Microsoft.Data.Sqlite;
using SQLitePCL;

namespace LanternMarch.Services;

// A file that can't be used ends the start with the cause, and stays as it is.
sealed partial class StoreFile
{
    /// <summary>Marks a file as this game's.</summary>
    const int Mark = 0x4C414D50;

    const int HeaderSize = 100, MarkPlace = 68;

    /// <summary>Characters that must find room at the start: some hours of play.</summary>
    const int Room = 200_000;

    /// <summary>
    /// Opens the file, or makes it if there is none. A damaged one makes way for its copy. An older form is brought up to date by these steps.
    /// </summary>
    internal static StoreFile Open(string path, StoreForm? form = null)
    {
        form ??= StoreForm.Now;
        try { return OpenAsItIs(path, form); }
        catch (SavedGameException e) when (e.Fault == SaveFault.Damaged)
        {
            if (TakeCopy(path) is not { } time) throw;
            var file = OpenAsItIs(path, form);
            file.CopyTaken = time;
            return file;
        }
    }

    static DateTime? TakeCopy(string path)
    {
        try { return new SpareCopy(path).TakePlace(); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            throw new SavedGameException(SaveFault.Unwritable, path, e.Message, e);
        }
    }

    static StoreFile OpenAsItIs(string path, StoreForm form)
    {
        StoreFile? file = null;
        try
        {
            if (!File.Exists(path)) Make(path, form);
            CheckMark(path);
            file = new StoreFile(path);
            file.LockOthersOut();
            file.CheckForm(form);
            file.CheckPages();
            form.BringUpToDate(file.connection, file.GetForm(), path);
            file.WriteSafely();
            file.CheckRoom();
            file.Entries = file.ReadAll();
            return file;
        }
        catch (Exception e)
        {
            file?.Abandon();
            throw new SavedGameException(FindFault(e), path, e.Message, e);
        }
    }

    /// <summary>Made beside it and renamed, so that a crash leaves no half of one.</summary>
    static void Make(string path, StoreForm form)
    {
        if (Path.GetDirectoryName(path) is { Length: > 0 } folder) Directory.CreateDirectory(folder);
        var beside = path + ".new";
        File.Delete(beside);
        using (var file = new StoreFile(beside))
            file.Do($"""
                BEGIN;
                CREATE TABLE entry (path TEXT PRIMARY KEY, json TEXT NOT NULL) WITHOUT ROWID;
                PRAGMA application_id = {Mark};
                PRAGMA user_version = {form.Number};
                COMMIT;
                """);
        File.Move(beside, path);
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

    void LockOthersOut()
    {
        Do("PRAGMA locking_mode = EXCLUSIVE");
        Do("BEGIN EXCLUSIVE; COMMIT");
    }

    /// <summary>Has each change on the disk before it counts as written.</summary>
    void WriteSafely()
    {
        Do("PRAGMA journal_mode = WAL");
        Do("PRAGMA synchronous = FULL");
    }

    /// <summary>Nothing that is played would be kept: the player hears of it now, and not after an hour.</summary>
    void CheckRoom()
    {
        Write(new Dictionary<string, string?> { ["room"] = $"\"{new string(' ', Room)}\"" });
        Write(new Dictionary<string, string?> { ["room"] = null });
    }

    /// <summary>Closes it without the tidying up that a close brings.</summary>
    void Abandon()
    {
        const int noCheckpointOnClose = 1006;
        raw.sqlite3_db_config(connection.Handle, noCheckpointOnClose, 1, out _);
        Dispose();
    }

    void CheckForm(StoreForm form)
    {
        if (GetForm() > form.Number) throw new Fault(SaveFault.Newer, $"Its form is {GetForm()}.");
    }

    int GetForm()
    {
        using var command = Ask("PRAGMA user_version");
        return Convert.ToInt32(command.ExecuteScalar());
    }

    void CheckPages()
    {
        using var command = Ask("PRAGMA integrity_check(1)");
        if (command.ExecuteScalar() is not "ok" and var fault) throw new Fault(SaveFault.Damaged, $"{fault}");
    }

    Dictionary<string, string> ReadAll()
    {
        var entries = new Dictionary<string, string>();
        using var command = Ask("SELECT path, json FROM entry");
        using var rows = command.ExecuteReader();
        while (rows.Read())
        {
            Check(rows.GetString(0), rows.GetString(1));
            entries.Add(rows.GetString(0), rows.GetString(1));
        }
        return entries;
    }

    /// <summary>Here and not where it is used: by then the file would have become its own copy.</summary>
    static void Check(string path, string json)
    {
        try { EntryTypes.Check(path, json); }
        catch (JsonException e) { throw new Fault(SaveFault.Damaged, $"At '{path}': {e.Message}"); }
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

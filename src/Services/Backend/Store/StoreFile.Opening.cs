using System.Buffers.Binary;
using System.Text.Json;
using Microsoft.Data.Sqlite;

namespace LanternMarch.Services;

// A file that can't be used ends the start, with its name and the cause, and stays as it is.
sealed partial class StoreFile
{
    /// <summary>Marks a file as this game's.</summary>
    const int Mark = 0x4C414D50;

    const int HeaderSize = 100, MarkPlace = 68;
    const int Busy = 5, Locked = 6;

    /// <summary>Opens the file, or makes it if there is none. An older form is brought up to date by these steps.</summary>
    internal static StoreFile Open(string path, StoreForm? form = null)
    {
        form ??= StoreForm.Now;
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
            file.Entries = file.ReadAll();
            return file;
        }
        catch (Exception e)
        {
            file?.Abandon();
            throw new InvalidDataException($"The saved game '{path}' can't be opened: {Explain(e)}", e);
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
                throw new InvalidDataException("its beginning is damaged, or it is no saved game.");
        if (BinaryPrimitives.ReadInt32BigEndian(header[MarkPlace..]) != Mark)
            throw new InvalidDataException("it belongs to another program.");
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

    /// <summary>Closes it without the tidying up that a close brings.</summary>
    void Abandon()
    {
        const int noCheckpointOnClose = 1006;
        SQLitePCL.raw.sqlite3_db_config(connection.Handle, noCheckpointOnClose, 1, out _);
        Dispose();
    }

    void CheckForm(StoreForm form)
    {
        if (GetForm() > form.Number) throw new InvalidDataException("a newer version of the game wrote it. Start that one.");
    }

    int GetForm()
    {
        using var command = Ask("PRAGMA user_version");
        return Convert.ToInt32(command.ExecuteScalar());
    }

    void CheckPages()
    {
        using var command = Ask("PRAGMA integrity_check(1)");
        if (command.ExecuteScalar() is not "ok" and var fault) throw new InvalidDataException($"it is damaged ({fault}).");
    }

    Dictionary<string, string> ReadAll()
    {
        var entries = new Dictionary<string, string>();
        using var command = Ask("SELECT path, json FROM entry");
        using var rows = command.ExecuteReader();
        while (rows.Read())
        {
            CheckJson(rows.GetString(0), rows.GetString(1));
            entries.Add(rows.GetString(0), rows.GetString(1));
        }
        return entries;
    }

    static void CheckJson(string entry, string json)
    {
        try { JsonDocument.Parse(json).Dispose(); }
        catch (JsonException e) { throw new InvalidDataException($"it is damaged at '{entry}' ({e.Message})."); }
    }

    static string Explain(Exception e) => e switch
    {
        SqliteException { SqliteErrorCode: Busy or Locked } => "another running game uses it. Close that one first.",
        SqliteException => $"it is damaged, or the disk is ({e.Message}).",
        _ => e.Message,
    };
}

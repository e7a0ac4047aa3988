using SQLitePCL;

namespace LanternMarch.Services;

// A file that can't be used ends the start with the cause, and stays as it is.
sealed partial class StoreFile
{
    /// <summary>Marks a file as this game's.</summary>
    const int Mark = 0x4C414D50;

    /// <summary>
    /// Opens the file, or makes it if there is none. A damaged or lost one makes way for its copy. An older form is brought up to date by
    /// these steps.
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
            CheckNotLost(path);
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
        if (Path.GetDirectoryName(path) is { Length: > 0 } folder) MakeFolder(folder);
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

    /// <summary>Only the player's account may open it: it holds who signs in here, and what checks his password.</summary>
    static void MakeFolder(string path)
    {
        if (OperatingSystem.IsWindows()) Directory.CreateDirectory(path);
        else Directory.CreateDirectory(path, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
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

    /// <summary>Closes it without the checkpoint that a close brings, which would change the file.</summary>
    void Abandon()
    {
        const int noCheckpointOnClose = 1006;
        raw.sqlite3_db_config(connection.Handle, noCheckpointOnClose, 1, out _);
        Dispose();
    }

    int GetForm()
    {
        using var command = Ask("PRAGMA user_version");
        return Convert.ToInt32(command.ExecuteScalar());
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
}

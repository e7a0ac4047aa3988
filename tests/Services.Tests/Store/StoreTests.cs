/*
 * Checks that the saved game survives what can happen to its file: a killed program, damage, a
 * foreign or newer form, a second game, a full disk or a move. Each test works in a folder of its
 * own, on saved.db and the files that Store puts beside it, such as the copy. Write only queues a
 * change and returns a task; Settle waits for what is queued, and Dispose finishes it too. Run and
 * Overwrite change the file behind the store's back, and must do so while no store has it open.
 */
using System.Globalization;
using LanternMarch.Network;
using Microsoft.Data.Sqlite;

namespace LanternMarch.Services.Tests;

public sealed class StoreTests : IDisposable
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("store");

    string Path => System.IO.Path.Combine(folder.FullName, "saved.db");

    public void Dispose() => folder.Delete(recursive: true);

    /// <summary>
    /// Both values are written in one change, so they must be equal however the program ended. The
    /// saved number may be higher than the reported one, since a change can reach the disk before
    /// its line is printed: after a last line of 41, a 43 is right and a 40 is a loss. All rounds
    /// use the same file, so the count goes on from round to round.
    /// </summary>
    [Fact]
    public void A_killed_program_loses_nothing_that_it_called_safe()
    {
        var random = new Random(1);
        for (var round = 0; round < 5; round++)
        {
            // RunAndKill waits for the first reported change before its time begins, so even with
            // 0 milliseconds there is a value to read.
            var safe = Victim.RunAndKill(Path, random.Next(150));
            using var store = Store.Open(Path);
            Assert.InRange(int.Parse(store.Get("a")!, CultureInfo.InvariantCulture), safe, int.MaxValue);
            Assert.Equal(store.Get("a"), store.Get("b"));
        }
    }

    [Fact]
    public void Nobody_else_on_this_machine_can_read_a_saved_game()
    {
        // The folder doesn't exist yet, so Store.Open has to create it, and with it the rights
        // that are checked. Windows has no such file mode.
        var own = folder.CreateSubdirectory("home").FullName + "/share/LanternMarch";
        Store.Open(own + "/saved.db").Dispose();
        if (!OperatingSystem.IsWindows())
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute, File.GetUnixFileMode(own));
    }

    [Fact]
    public void What_was_written_is_there_after_the_next_start()
    {
        using (var store = Store.Open(Path))
        {
            // The paths are chosen to lie close together: a, a.b and ab/c all start like a/c but
            // are not below a.
            store.Write(new Dictionary<string, string?> { ["a/b"] = "1", ["a/c"] = "\"등불\"", ["a"] = "{}", ["a.b"] = "0", ["ab/c"] = "0" });
            // A null removes the entry, and the other entries stay. Nothing waits for the tasks,
            // so closing the store has to finish the writing.
            store.Write(new Dictionary<string, string?> { ["a/b"] = null, ["a/d/e"] = "2" });
        }
        using (var store = Store.Open(Path))
        {
            Assert.Null(store.Get("a/b"));
            Assert.Equal([new("a/c", "\"등불\""), new("a/d/e", "2")], store.Below("a"));
        }
    }

    [Theory]
    [InlineData("cut")]
    [InlineData("empty")]
    [InlineData("a page overwritten")]
    [InlineData("another file")]
    [InlineData("text that is no JSON")]
    public void A_damaged_file_makes_way_for_its_copy(string damage)
    {
        // The long value makes the file larger than 5000 bytes, so that the cut and the
        // overwritten range both fall inside it. Closing the store leaves the copy that the rest
        // of the test needs.
        using (var store = Store.Open(Path))
            store.Write(new Dictionary<string, string?> { ["a"] = "1", ["b"] = $"\"{new string('b', 9000)}\"" });
        switch (damage)
        {
            case "cut": File.WriteAllBytes(Path, File.ReadAllBytes(Path)[..5000]); break;
            case "empty": File.WriteAllText(Path, ""); break;
            case "a page overwritten": Overwrite(4096, 4096); break;
            case "another file": File.WriteAllText(Path, "Dear diary"); break;
            // Here the database itself stays whole and only an entry's text is wrong, so the store
            // has to look at the contents too.
            default: Run("UPDATE entry SET json = '{' WHERE path = 'a'"); break;
        }
        // Kept to show that the damaged file is set aside unchanged and not thrown away.
        var damaged = File.ReadAllBytes(Path);

        using (var store = Store.Open(Path))
        {
            Assert.NotNull(store.CopyTaken);
            Assert.Equal("1", store.Get("a"));
        }
        // Single also makes sure that the file was set aside exactly once.
        Assert.Equal(damaged, File.ReadAllBytes(folder.GetFiles("*.damaged-????????-??????").Single().FullName));

        // A missing file is replaced from the copy as well, and not taken for a new game.
        File.Delete(Path);
        using (var store = Store.Open(Path)) Assert.Equal("1", store.Get("a"));

        // Without a copy, the start ends.
        File.WriteAllBytes(Path, damaged);
        // Now neither file is of use. The start has to fail and leave the damaged file as it was,
        // since nothing else is left of the game.
        File.Delete(Path + ".copy");
        Refuses(SaveFault.Damaged);
        Assert.Equal(damaged, File.ReadAllBytes(Path));
    }

    /// <summary>
    /// The purchase brings the copy up to date, with a and b, which were written before it. The
    /// entry c comes later and is no purchase, so it is still missing there.
    /// </summary>
    [Fact]
    public void What_was_paid_in_cash_is_in_the_copy_at_once()
    {
        using var store = Store.Open(Path);
        foreach (var entry in (string[])["a", "b", "documents/purchases/u/t1", "c"]) store.Write(new Dictionary<string, string?> { [entry] = "{}" });
        store.Settle();
        using var copy = Store.Open(Path + ".copy");
        Assert.Equal(["a", "b", "documents/purchases/u/t1"], copy.Paths);
    }

    [Theory]
    [InlineData("PRAGMA application_id = 7", SaveFault.Foreign)]
    [InlineData("PRAGMA user_version = 99", SaveFault.Newer)]
    public void A_file_of_others_ends_the_start_and_stays_as_it_is(string change, SaveFault fault)
    {
        Store.Open(Path).Dispose();
        Run(change);
        // Read after the change and before the start, so the comparison shows that the refused
        // start wrote nothing into the file.
        var before = File.ReadAllBytes(Path);
        Refuses(fault);
        Assert.Equal(before, File.ReadAllBytes(Path));
    }

    [Fact]
    public void Where_nothing_can_be_saved_the_start_ends()
    {
        // Nor can the copy of a damaged file take its place.
        File.WriteAllText(Path, "");
        File.WriteAllText(Path + ".copy", "");
        // A directory of this name keeps the store from creating a file there. The second half
        // puts a directory in the place of the saved game itself.
        Directory.CreateDirectory(Path + ".new");
        Refuses(SaveFault.Unwritable);
        File.Delete(Path);
        Directory.CreateDirectory(Path);
        Refuses(SaveFault.Unwritable);
    }

    [Fact]
    public void Two_games_cant_share_one_file()
    {
        using var store = Store.Open(Path);
        Refuses(SaveFault.InUse);
        // The refused second start must not disturb the first store, which goes on saving.
        var written = store.Write(new Dictionary<string, string?> { ["a"] = "1" });
        store.Settle();
        Assert.True(written.IsCompletedSuccessfully);
    }

    [Fact]
    public void After_a_change_got_lost_none_is_taken_any_more()
    {
        Store.Open(Path).Dispose();
        // The trigger stays in the file and refuses any change that holds the entry large, which
        // stands in for a full disk.
        Run("CREATE TRIGGER full BEFORE INSERT ON entry WHEN NEW.path = 'large' BEGIN SELECT RAISE(ABORT, 'The disk is full'); END");
        using var store = Store.Open(Path);

        var lost = store.Write(new Dictionary<string, string?> { ["a"] = "2", ["large"] = "1" });
        // This change would succeed by itself. It has to fail because it builds on one that was
        // lost, and from then on CheckWorks throws with the first cause.
        var behind = store.Write(new Dictionary<string, string?> { ["a"] = "3" });
        store.Settle();

        Assert.IsType<BackendException>(lost.Exception!.InnerException);
        Assert.IsType<BackendException>(behind.Exception!.InnerException);
        Assert.Contains("disk is full", Assert.Throws<BackendException>(store.CheckWorks).Message);
    }

    [Fact]
    public void A_file_that_was_thrown_away_takes_no_more_changes()
    {
        using var store = Store.Open(Path);
        // Where an open file can't be moved, there is nothing to test. Elsewhere the store's
        // handle still works, so it has to notice that the path no longer leads to its file.
        try { File.Move(Path, Path + ".away"); }
        catch (IOException) { return; } // This system keeps it where it is.
        var lost = store.Write(new Dictionary<string, string?> { ["a"] = "1" });
        store.Settle();
        Assert.True(lost.IsFaulted);
    }

    [Fact]
    public void An_older_file_is_copied_and_then_brought_up_to_date()
    {
        using (var store = Store.Open(Path)) store.Write(new Dictionary<string, string?> { ["a"] = "1" });
        var newer = new StoreForm([Then("UPDATE entry SET json = '2' WHERE path = 'a'"), Then("INSERT INTO entry VALUES ('b', '3')")]);
        // Shares its first step with the newer form and then fails. The first start thus leaves a
        // at 2, and the second has only the insertion of b to do.
        var failing = new StoreForm([newer.Steps[0], Then("Nonsense")]);

        // What a step did stays, and the next start goes on behind it.
        Assert.Throws<SavedGameException>(() => StoreFile.Open(Path, failing));
        using (var file = StoreFile.Open(Path, newer)) Assert.Equal(new() { ["a"] = "2", ["b"] = "3" }, file.Entries);
        // The copy was made before the first step and still holds a at 1; the second start has not
        // written over it.
        using (var old = StoreFile.Open(Path + ".form1")) Assert.Equal(new() { ["a"] = "1" }, old.Entries);
    }

    void Refuses(SaveFault fault) => Assert.Equal(fault, Assert.Throws<SavedGameException>(() => Store.Open(Path)).Fault);

    /// <summary>
    /// Wraps a statement as a step that a StoreForm can run; Run uses it as well for changes from
    /// outside.
    /// </summary>
    static Action<SqliteConnection> Then(string sql) => connection =>
    {
        using var command = connection.CreateCommand();
        command.CommandText = sql;
        command.ExecuteNonQuery();
    };

    void Run(string sql)
    {
        // Without pooling, closing the connection also closes the file. A pooled one would keep it
        // open, and the store that opens next could find it in use.
        using var connection = new SqliteConnection($"Data Source={Path};Pooling=false");
        connection.Open();
        Then(sql)(connection);
    }

    void Overwrite(int from, int count)
    {
        // OpenWrite doesn't shorten the file, so only the given range turns to zeros: with 4096
        // and 4096, the bytes 4096 to 8191.
        using var file = File.OpenWrite(Path);
        file.Position = from;
        file.Write(new byte[count]);
    }
}

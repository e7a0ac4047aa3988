/*
 * Checks what becomes of an exception that nobody caught: it is written to vaktexceptions.txt,
 * posted or mailed where the configuration says so, and ends the game for players but not for
 * developers. The tests start the game, switch the reports on with StartCrashReports and throw
 * from an action posted to the game's world, so that the exception surfaces in a played frame.
 * Others cover a refused write to the database, report files that can't be written, and reports
 * that reach nobody.
 */
using System.Text.Json;
using LanternMarch.UserData;
using Microsoft.Data.Sqlite;

namespace LanternMarch.Services.Tests;

public sealed class CrashTests : StartTest
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_nobody_caught_is_written_down_and_ends_the_game_for_players(bool isDeveloper)
    {
        using var game = Start();
        AppMan.In.StartCrashReports();
        AppMan.In.SetDevMode(isDeveloper);
        game.March();
        game.World.Post(() => throw new InvalidOperationException("The lantern fell."));
        // The message is looked for after 4 seconds and the end after 7, so the player sees the
        // one before the other.
        game.Play(4);
        // He has the time to read why.
        Assert.Equal(!isDeveloper, game.Shows("The lantern went out"));
        game.Play(3);
        Assert.Single(game.TakeErrors());
        Assert.Equal(!isDeveloper, game.World.QuitRequested);
        var report = File.ReadAllText(PathOf("vaktexceptions.txt"));
        // Splitting at the condition leaves one part behind each time it occurs. Just one part may
        // go on with the stack, so the exception was written once, though the game played on for
        // seconds.
        Assert.Single(report.Split("Condition : InvalidOperationException: The lantern fell."), part => part.StartsWith("\r\nStack: System.Inv"));
        Assert.Contains($"UserID:{Client.In.shortId}", report);
        Assert.False(File.Exists(PathOf("exceptiontrace.txt")));
    }

    [Fact]
    public void What_ends_the_program_on_another_thread_is_written_down_at_once()
    {
        using var game = Start();
        AppMan.In.StartCrashReports();
        var reporter = AppMan.In.crashReporter!;
        var thread = new Thread(() => reporter.WriteLast(new InvalidOperationException("The card fell out.")));
        thread.Start();
        // No frame is played between the exception and the check, so the report must be on the
        // disk when WriteLast returns.
        thread.Join();
        Assert.Single(game.TakeErrors());
        Assert.Contains("The card fell out.", File.ReadAllText(PathOf("vaktexceptions.txt")));
    }

    [Fact]
    public void A_full_disk_is_no_crash_but_told_until_the_player_has_read_it()
    {
        // The first start creates the database that the trigger is put into.
        using (var first = Start()) first.March();
        // Without pooling, the file is let go as soon as the connection is disposed, before the
        // game opens it again.
        using (var connection = new SqliteConnection($"Data Source={PathOf("saved.db")};Pooling=false"))
        {
            connection.Open();
            using var command = connection.CreateCommand();
            // Refuses only new entries below documents/hPresets/. The game can still start and
            // march, and fails as on a full disk when it stores a team.
            command.CommandText =
                "CREATE TRIGGER full BEFORE INSERT ON entry WHEN NEW.path LIKE 'documents/hPresets/%' BEGIN SELECT RAISE(ABORT, 'Full'); END";
            command.ExecuteNonQuery();
        }
        using var game = Start();
        AppMan.In.StartCrashReports();
        game.March();
        Client.In.TeamSetting("dosan", ["darkKnight"]);
        game.PlayUntil("Is the disk full?");
        // As long as a crash takes to end the game in the first test, so a mistaken crash would
        // show here.
        game.Play(7);
        Assert.False(game.World.QuitRequested);
        Assert.Empty(game.TakeErrors());
    }

    [Fact]
    public void A_game_that_crashed_ends_also_where_no_report_can_be_written()
    {
        using var game = Start();
        AppMan.In.StartCrashReports();
        // Folders that bear the names of the report files make writing to those files fail.
        foreach (var file in (string[])["vaktexceptions.txt", "exceptiontrace.txt", "exception.png"])
            Directory.CreateDirectory(PathOf(file));
        game.World.Post(() => throw new InvalidOperationException("The lantern fell."));
        game.PlayUntil(() => game.World.QuitRequested, "the end");
        Assert.Single(game.TakeErrors());
    }

    [Theory]
    [InlineData("a@crash.invalid", "a@crash.invalid")]
    [InlineData("a@crash.invalid;b@crash.invalid", "a@crash.invalid,b@crash.invalid,")]
    public void A_report_is_posted_with_the_names_of_those_who_shall_get_it(string list, string receivers)
    {
        using var game = Start();
        var host = new Host(Outside.In.Web);
        // Only the web is exchanged, and before the crash, so that the report goes through this
        // host. The rest of the outside stays as it was.
        Outside.Connect(Outside.In with { Web = host });
        Crash(game, $$"""{ "mode": "EWRITESERVER", "MailingList": "{{list}}", "CrashReporterLevel": ["Exception"], "ServerInfo": { "host": "" } }""");
        game.PlayUntil(() => host.Posted != null, "the post");
        game.TakeErrors();
        // The report travels as Base64 of a JSON text in the form field "data". One receiver is
        // passed on as he stands; a list gets a comma after each name, so "a;b" becomes "a,b,".
        var report = JsonElement.Parse(Convert.FromBase64String(host.Posted!["data"]));
        Assert.Equal(receivers, report.GetProperty("reciver").GetString());
    }

    [Fact]
    public void A_configuration_can_switch_reports_off()
    {
        using var game = Start();
        Crash(game, """{ "mode": "EWRITEOFF", "MailingList": "", "CrashReporterLevel": ["Exception"] }""");
        game.Play(7);
        game.TakeErrors();
        Assert.False(game.World.QuitRequested);
        Assert.False(File.Exists(PathOf("vaktexceptions.txt")));
    }

    static void Crash(Run game, string config)
    {
        // Must come before StartCrashReports, which works by this setting.
        Settings.Current.Set("crashreporter", config);
        AppMan.In.StartCrashReports();
        game.World.Post(() => throw new InvalidOperationException("The lantern fell."));
    }

    [Theory]
    [InlineData("""{ "mode": "EWRITESERVER", "MailingList": "", "CrashReporterLevel": ["Exception"], "ServerInfo": { "host": "https://127.0.0.1:1/" } }""",
        "The crash report can't be sent")]
    [InlineData("""{ "mode": "EWRITEMAIL", "MailingList": "a@crash.invalid", "CrashReporterLevel": ["Exception"], "GmailList": [{ "id": "b@crash.invalid", "pwd": "" }] }""",
        "smtp sending error : Failure sending mail")]
    public void A_report_that_reaches_nobody_is_sent_again_at_the_next_start(string config, string failure)
    {
        // Nothing is expected to answer at either address, so the report can't be delivered and
        // has to outlast this start.
        using (var game = Start())
        {
            Settings.Current.Set("crashreporter.smtp", "127.0.0.1");
            Crash(game, config);
            game.PlayUntil(() => game.Log.Contains("FinalWork"), "the report");
            game.TakeErrors();
        }
        using var next = Start();
        // The configuration is not set again: the one from the first start still holds, and by it
        // the report left behind is tried once more.
        AppMan.In.StartCrashReports();
        next.World.Post(() => throw new InvalidOperationException("It fell again."));
        next.PlayUntil(() => next.Log.Contains(failure), "another try");
        // The trace stays on the disk after the second failure too, so the report is not lost.
        Assert.True(File.Exists(PathOf("exceptiontrace.txt")));
        next.PlayUntil(() => next.World.QuitRequested, "the report of what failed meanwhile");
        next.TakeErrors();
        Assert.Contains("It fell again.", File.ReadAllText(PathOf("vaktexceptions.txt")));
    }

    /// <summary>The web, but for what is posted.</summary>
    sealed class Host(IWeb web) : IWeb
    {
        /// <summary>
        /// Null until something is posted, which is what the test waits for.
        /// </summary>
        internal IReadOnlyDictionary<string, string>? Posted { get; private set; }

        public bool IsReachable => web.IsReachable;
        public void Verify(Action<Reach> onRes) => web.Verify(onRes);
        public void Get(string url, Action<string> onResult, Action<string?> onError) => web.Get(url, onResult, onError);

        public void Download(string url, string file, Action<float> onProgress, Action onDone, Action<string?> onError) =>
            web.Download(url, file, onProgress, onDone, onError);

        /// <summary>
        /// Keeps the form and calls neither callback, so the sender gets no answer and nothing
        /// leaves the machine.
        /// </summary>
        public void Post(string url, IReadOnlyDictionary<string, string> form, Action<string> onResult, Action<string?> onError) => Posted = form;
    }
}

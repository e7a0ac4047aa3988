using LanternMarch.UserData;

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
        game.Play(7);
        Assert.Single(game.TakeErrors());
        Assert.Equal(!isDeveloper, game.World.QuitRequested);
        var report = File.ReadAllText(PathOf("vaktexceptions.txt"));
        Assert.Single(report.Split("Condition : InvalidOperationException: The lantern fell."), part => part.StartsWith("\r\nStack: System.Inv"));
        Assert.Contains($"UserID:{Client.In.shortId}", report);
        Assert.False(File.Exists(PathOf("exceptiontrace.txt")));
    }

    [Fact]
    public void A_game_that_crashed_ends_also_where_no_report_can_be_written()
    {
        using var game = Start();
        AppMan.In.StartCrashReports();
        Directory.CreateDirectory(PathOf("vaktexceptions.txt"));
        game.World.Post(() => throw new InvalidOperationException("The lantern fell."));
        game.PlayUntil(() => game.World.QuitRequested, "the end");
        Assert.Single(game.TakeErrors());
    }

    [Theory]
    [InlineData("""{ "mode": "EWRITESERVER", "MailingList": "", "CrashReporterLevel": ["Exception"], "ServerInfo": { "host": "https://127.0.0.1:1/" } }""",
        "The crash report can't be sent")]
    [InlineData("""{ "mode": "EWRITEMAIL", "MailingList": "a@crash.invalid", "CrashReporterLevel": ["Exception"], "GmailList": [{ "id": "b@crash.invalid", "pwd": "" }] }""",
        "smtp sending error : Failure sending mail")]
    public void A_report_that_reaches_nobody_is_sent_again_at_the_next_start(string config, string failure)
    {
        using (var game = Start())
        {
            Settings.Current.Set("crashreporter", config);
            Settings.Current.Set("crashreporter.smtp", "127.0.0.1");
            AppMan.In.StartCrashReports();
            game.World.Post(() => throw new InvalidOperationException("The lantern fell."));
            game.PlayUntil(() => $"{game.Log}".Contains("FinalWork"), "the report");
            game.TakeErrors();
        }
        using var next = Start();
        AppMan.In.StartCrashReports();
        next.World.Post(() => throw new InvalidOperationException("It fell again."));
        next.PlayUntil(() => $"{next.Log}".Contains(failure), "another try");
        Assert.True(File.Exists(PathOf("exceptiontrace.txt")));
        next.PlayUntil(() => next.World.QuitRequested, "the report of what failed meanwhile");
        next.TakeErrors();
        Assert.Contains("It fell again.", File.ReadAllText(PathOf("vaktexceptions.txt")));
    }
}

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
    public void A_report_that_reaches_nobody_is_sent_again_at_the_next_start()
    {
        const string config = """{ "mode": "EWRITESERVER", "MailingList": "", "CrashReporterLevel": ["Exception"], "ServerInfo": { "host": "https://crash.invalid/" } }""";
        using (var game = Start())
        {
            Settings.Current.Set("crashreporter", config);
            AppMan.In.StartCrashReports();
            game.World.Post(() => throw new InvalidOperationException("The lantern fell."));
            game.PlayUntil(() => $"{game.Log}".Contains("FinalWork"), "the report");
            game.TakeErrors();
        }
        using var next = Start();
        AppMan.In.StartCrashReports();
        next.World.Post(() => throw new InvalidOperationException("It fell again."));
        next.PlayUntil(() => $"{next.Log}".Contains("The crash report can't be sent"), "another try");
        Assert.True(File.Exists(PathOf("exceptiontrace.txt")));
        next.PlayUntil(() => next.World.QuitRequested, "the report of what failed meanwhile");
        next.TakeErrors();
        Assert.Contains("It fell again.", File.ReadAllText(PathOf("vaktexceptions.txt")));
    }
}

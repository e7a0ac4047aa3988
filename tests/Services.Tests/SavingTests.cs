using LanternMarch.Network;
using LanternMarch.Network.Packet;
using LanternMarch.UserData;
using Microsoft.Data.Sqlite;

namespace LanternMarch.Services.Tests;

/// <summary>Whole games one after the other, on one file.</summary>
public sealed class SavingTests : IDisposable
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("saving");

    public void Dispose() => folder.Delete(recursive: true);

    [Theory]
    [InlineData("quit")]
    [InlineData("hidden, then killed")]
    [InlineData("killed after ten seconds")]
    public void What_was_played_is_there_at_the_next_start(string end)
    {
        using (var game = new Session(folder))
        {
            game.Record.stageInfo.MoveStage(14);
            game.Record.stageInfo.AddSoul(70);
            game.Record.hunters.AddSoulLv("darkKnight", 3);
            // Still on its way when the game ends: its answer must not undo what was played meanwhile.
            ServerMan.In.SendReq(PID.BuyStuff, new BuyStuffReq { product = "jewels1", pay = new() { transaction = end } });
            PackPostQuests.Push(new() { ["daily_kill"] = 5 });
            if (end == "killed after ten seconds") game.Play(10);
            if (end == "hidden, then killed") game.World.TellBackground(isHidden: true);
            if (end != "quit") game.Kill();
        }
        using var next = new Session(folder);
        Assert.Equal((14, 70, 280), (next.Record.stageInfo.stage, next.Record.stageInfo.soul, next.Record.asset.jewel));
        Assert.Equal((4, 5, 1), (next.Record.hunters.GetSoulLv("darkKnight"), next.Record.quests.GetProgress("daily_kill"), next.Record.boxes.Values.Sum()));
    }

    [Theory]
    [InlineData("teamInfo")] // a function writes it
    [InlineData("hPresets")] // and the game itself this
    public void A_change_that_cant_be_saved_ends_the_game(string section)
    {
        new Session(folder).Dispose();
        using (var connection = new SqliteConnection($"Data Source={Path.Combine(folder.FullName, "saved.db")};Pooling=false"))
        {
            connection.Open();
            using var command = connection.CreateCommand();
            command.CommandText = $"""
                CREATE TRIGGER full BEFORE INSERT ON entry WHEN NEW.path LIKE 'documents/{section}/%'
                BEGIN SELECT RAISE(ABORT, 'The disk is full'); END
                """;
            command.ExecuteNonQuery();
        }
        using var game = new Session(folder);
        var isAnswered = false;
        if (section == "teamInfo") ServerMan.In.SendReq(PID.SetEmblem, new SetEmblemReq { emblem = "007" }, (_, _, _) => isAnswered = true);
        else ServerMan.In.SendReq(PID.TeamPreset, new TeamPresetReq { theme = "dosan" }, (_, _, _) => isAnswered = true);
        game.Play(0.1);
        Assert.Equal((false, false), (isAnswered, ServerMan.In.serverReady));
        Assert.Contains("The disk is full", game.Said);
    }

    /// <summary>A game from its login on.</summary>
    sealed class Session : TestWorld
    {
        readonly EmbeddedBackend backend;

        internal Session(DirectoryInfo folder)
        {
            backend = EmbeddedBackend.Open(folder.FullName, seed: 1);
            GameStart.Run(backend: backend.Faces);
            backend.Faces.SignIn.AsGuest();
            ServerMan.In.CreateServer(SvrKind.Local, new TestClient(), new("1.0", log_level: 0, emul_mode: false));
            var isIn = false;
            ServerMan.In.SendReq(PID.Login, new LoginReq(), (_, _, res) =>
            {
                Record.Import(((LoginRes)res!).db);
                isIn = true;
            });
            while (!isIn) Play(0);
            PackStageClear.Follow(Record);
        }

        internal UserDataCore Record { get; } = new();
        internal string Said => Log.ToString();

        internal new World World => base.World;

        /// <summary>The disk keeps up with frames that are played faster than they last.</summary>
        internal new void Play(double seconds)
        {
            for (var end = World.Clock.RealNow + seconds; World.Clock.RealNow <= end;)
            {
                backend.Faces.Functions.Settle();
                base.Play();
            }
        }

        /// <summary>Ends it without a word to anybody.</summary>
        internal void Kill() => ServerMan.In.Object.Destroy();

        public override void Dispose()
        {
            base.Dispose();
            backend.Dispose();
        }
    }
}

/*
 * Plays a game, ends it in different ways, and starts another on the same folder to see what was
 * saved. Each Session is a whole client game over that folder, and only one may run at a time
 * because the record and the server manager are static. Between or before sessions, Run changes
 * the database file directly to make writes fail or rows unreadable. The checks then look at the
 * next game's record, at the errors told, and at the files left in the folder.
 */
using LanternMarch.Network;
using LanternMarch.Network.Packet;
using LanternMarch.UserData;
using Microsoft.Data.Sqlite;

namespace LanternMarch.Services.Tests;

/// <summary>Whole games one after the other, on one file.</summary>
public sealed class SavingTests : IDisposable
{
    /// <summary>
    /// Shared by all sessions of one test and deleted after it, so no test finds the saved game of
    /// another.
    /// </summary>
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("saving");

    /// <summary>
    /// Looked up at each use, so it means the record of the session started last. Values of an
    /// earlier game can't be read through it once the next has begun.
    /// </summary>
    static UserDataCore Record => UserDataMan.data;

    public void Dispose() => folder.Delete(recursive: true);

    [Theory]
    [InlineData("quit")]
    [InlineData("hidden, then killed")]
    [InlineData("killed after ten seconds")]
    public void What_was_played_is_there_at_the_next_start(string end)
    {
        using (var game = new Session(folder))
        {
            Record.stageInfo.MoveStage(14);
            Record.stageInfo.AddSoul(70);
            Record.hunters.AddSoulLv("darkKnight", 3);
            // Still on its way when the game ends: its answer must not undo what was played meanwhile.
            ServerMan.In.SendReq(PID.BuyStuff, new BuyStuffReq { product = "jewels1", pay = new() { transaction = end } });
            // Kills are only broadcast, not written to the record by the test. The quest has to
            // hear of them and its progress has to be saved.
            CondiMan.BroadCast(ConditionKind.kill, 0, null, CondiInfo.ValueType.add, 5);
            if (end == "killed after ten seconds") game.Play(10);
            if (end == "hidden, then killed") game.World.TellBackground(isHidden: true);
            // Comes before the using block disposes the session, so that its orderly end can't
            // save what the kill should have cut off. Only "quit" relies on that end.
            if (end != "quit") Session.Kill();
        }
        using var next = new Session(folder);
        var (run, hunters) = (Record.stageInfo, Record.hunters);
        // Soul level 4 is the first level and the 3 added. The 280 jewels come from the purchase
        // that was still unanswered.
        Assert.Equal((14, 70, 4, 280), (run.stage, run.soul, hunters.GetSoulLv("darkKnight"), Record.asset.jewel));
        Assert.Equal((5, 1), (Record.quests.GetProgress("achieve_kills"), Record.boxes.Values.Sum()));
    }

    [Theory]
    [InlineData("teamInfo")] // a function writes it
    [InlineData("hPresets")] // and the game itself this
    public void A_change_that_cant_be_saved_ends_the_game(string section)
    {
        // A first game creates the file and its tables. Without them the trigger below would have
        // nothing to attach to.
        new Session(folder).Dispose();
        // Makes each insert under this section fail and leaves the others alone, so the failure
        // comes from this one change.
        Run($"""
            CREATE TRIGGER full BEFORE INSERT ON entry WHEN NEW.path LIKE 'documents/{section}/%'
            BEGIN SELECT RAISE(ABORT, 'The disk is full'); END
            """);
        using var game = new Session(folder);
        var isAnswered = false;
        // Each request changes just the section whose writes are blocked. Its callback must not
        // run, as an answer would confirm a change that was not saved.
        if (section == "teamInfo") ServerMan.In.SendReq(PID.SetEmblem, new SetEmblemReq { emblem = "007" }, (_, _, _) => isAnswered = true);
        else ServerMan.In.SendReq(PID.TeamPreset, new TeamPresetReq { theme = "dosan" }, (_, _, _) => isAnswered = true);
        game.Play(0.1);
        Assert.Equal((false, false), (isAnswered, ServerMan.In.serverReady));
        Assert.Contains("The disk is full", game.Said);
        game.TakeErrors(); // what else was on its way failed, too
    }

    /// <summary>
    /// All of these are well-formed JSON, so parsing alone does not find the damage. Some have the
    /// wrong type, others a number out of range or a name that no table knows. A single bad section
    /// must be enough to go back to the copy.
    /// </summary>
    [Theory]
    [InlineData("documents/stageInfo/%", "{\"stage\":\"many\"}")]
    [InlineData("documents/stageInfo/%", "{\"stage\":1000000000}")]
    [InlineData("documents/stageInfo/%", "{\"theme\":\"heaven\"}")]
    [InlineData("documents/stageInfo/%", "{\"theme\":\"7\"}")]
    [InlineData("documents/stageInfo/%", "{\"rank\":-5}")]
    [InlineData("documents/hunters/%", "{\"lvs\":{\"bringer\":1,\"darkKnight\":-5}}")]
    [InlineData("documents/hunters/%", "{\"eqs\":{\"darkKnight\":\"spoon\"}}")]
    [InlineData("documents/hPresets/%", "{\"dosan\":[\"nobody\"]}")]
    [InlineData("documents/dungeon/%", "{\"maxLv\":-5}")]
    [InlineData("documents/mails/%", "[]")]
    [InlineData("documents/pvp/%", "{\"league\":5}")]
    [InlineData("realtime/ts/%", "\"never\"")]
    [InlineData("signin/present", "7")]
    public void What_cant_be_read_as_what_it_was_makes_way_for_the_copy(string path, string json)
    {
        using (var game = new Session(folder))
        {
            Record.stageInfo.MoveStage(14);
            // An UPDATE changes only rows that exist, so the game enters the arena and plays on
            // for two seconds to have its sections written before they are damaged.
            Logic_Network.In.RequestPvpEnter();
            game.Play(2);
        }
        Run($"UPDATE entry SET json = '{json}' WHERE path LIKE '{path}'");
        using var next = new Session(folder);
        // Stage 14 can only come from the copy where stageInfo itself was overwritten. The damaged
        // file is kept under another name, not deleted.
        Assert.Equal(14, Record.stageInfo.stage);
        Assert.NotEmpty(folder.GetFiles("*.damaged-*"));
    }

    void Run(string sql)
    {
        // Without pooling, disposing the connection closes the file. A pooled one could still hold
        // it when the next game opens it or the folder is deleted.
        using var connection = new SqliteConnection($"Data Source={Path.Combine(folder.FullName, "saved.db")};Pooling=false");
        connection.Open();
        using var command = connection.CreateCommand();
        command.CommandText = sql;
        command.ExecuteNonQuery();
    }

    /// <summary>
    /// Hands the folder to ClientTest, which is what makes two sessions share one saved game.
    /// </summary>
    sealed class Session(DirectoryInfo folder) : ClientTest(folder.FullName)
    {
        internal string Said => Log;

        /// <summary>Ends it as if its process were killed: nothing more is saved or sent.</summary>
        internal static void Kill() => ServerMan.In.Object.Destroy();
    }
}

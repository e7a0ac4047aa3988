/*
 * Runs LocalData on real files in a temporary folder, to see what comes back after a restart and
 * what happens when files are cut off, damaged, blocked or of another version. An account has
 * three files, named data, mail and rank with the account's name behind. All tests go through the
 * one LocalData.In, so the constructor has to point it at a folder of the test's own before
 * anything is opened. Reopen plays the restart. Notes is a small SaveData of its own for files
 * without tags.
 */
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.Tests;

public sealed class LocalDataTests : RecordTest
{
    /// <summary>
    /// Only the parent is created, so a test can see whether the code makes the folder itself;
    /// Dispose deletes the parent with all that is in it.
    /// </summary>
    readonly string folder = Path.Combine(Directory.CreateTempSubdirectory("lantern").FullName, "saves");

    public LocalDataTests() => LocalData.In.folder = folder;

    public override void Dispose()
    {
        base.Dispose();
        Directory.Delete(Path.GetDirectoryName(folder)!, recursive: true);
    }

    [Fact]
    public void Local_data_is_there_again_after_a_restart()
    {
        LocalData.In.ResetAll("a1");
        LocalData.In.Open("a1");
        // Neither resetting nor opening writes anything; the folder comes with the first save.
        Assert.False(Directory.Exists(folder));
        LocalData.data.prefs.SetInt("seen", 3);
        LocalData.data.loginCache.SaveTimeOff(5);
        LocalData.data.gameCache.sallyHunters.Add("witch");
        LocalData.data.gameCache.onDialog = false;
        LocalData.mail.mailCache.MarkCheckedNew(9);
        LocalData.mail.mailCache.AddRecentMails(new Mails { ["m"] = new() { sent = 7, exp = 5, ["rb"] = new RewardBox() } }, 8);
        LocalData.rank.rankingCache.ranks["pvp.0"] = new() { kind = "pvp", list = [new() { title = "등불", point = 4, rank = 1 }] };
        LocalData.In.Close();
        var theme = Reopen("a1").gameCache.dunTheme;

        // onDialog is true in an empty cache, so false shows that it was really stored.
        Assert.Equal((theme, false), (LocalData.data.gameCache.dunTheme, LocalData.data.gameCache.onDialog));
        Assert.Equal((3, 5), (LocalData.data.prefs.GetInt("seen", 0, false), LocalData.data.loginCache.offTs));
        Assert.True(LocalData.data.gameCache.HasSallyHunter("witch"));
        // syncTs is the time at which the mail was sent, and svrTs the 9 given to MarkCheckedNew.
        Assert.Equal((7, 9), (LocalData.mail.mailCache.syncTs, LocalData.mail.mailCache.svrTs));
        Assert.True(LocalData.mail.mailCache.mails.IsClaimable("m"));
        Assert.Equal("등불", LocalData.rank.rankingCache.ranks["pvp.0"].list[0].title);
    }

    [Fact]
    public void A_save_cut_off_at_any_byte_leaves_the_last_whole_state()
    {
        Save(1);
        var file = Directory.GetFiles(folder, "data_*").Single();
        var whole = File.ReadAllBytes(file);
        Save(2);
        var next = File.ReadAllBytes(file);
        // Back to the first state. The loop then puts ever longer beginnings of the second save
        // beside it as a .new file, the way an interrupted save would leave them, and opening must
        // go on giving 1.
        File.WriteAllBytes(file, whole);
        for (var length = 0; length < next.Length; length++)
        {
            File.WriteAllBytes(file + ".new", next[..length]);
            Assert.Equal(1, Reopen("a1").loginCache.offTs);
        }
        // The .new file left by the last round must not hinder a later save.
        Save(3);
        Assert.Equal(3, Reopen("a1").loginCache.offTs);

        void Save(long time)
        {
            LocalData.In.Open("a1");
            LocalData.data.loginCache.SaveTimeOff(time);
            LocalData.In.SaveAll();
        }
    }

    [Fact]
    public void A_disk_that_takes_no_more_ends_no_game()
    {
        LocalData.In.Open("a1");
        // A folder that isn't empty now has the data file's name, so no file can be written there
        // or moved onto it.
        Directory.CreateDirectory(Path.Combine(folder, "data_a1.json", "in the way"));
        LocalData.In.SaveAll();
        Assert.Contains("can't be written", Assert.Single(TakeLog(), line => line.StartsWith("Error")));
        // The failure of one file doesn't keep the others from being saved.
        Assert.True(File.Exists(Path.Combine(folder, "mail_a1.json")));
    }

    /// <summary>
    /// Each row has the file's content, the offTs expected from it and the number of errors logged.
    /// A damaged section is lost alone, with one error each, and loginCache keeps its 5. Another
    /// version empties the whole file without an error, and broken JSON empties it with one.
    /// </summary>
    [Theory]
    [InlineData("""{"version":"20201109-00-00","loginCache":{"offTs":5},"gameCache":7}""", 5, 1)]
    [InlineData("""{"version":"20201109-00-00","loginCache":{"offTs":5},"gameCache":{"notiEmblems":[null]}}""", 5, 1)]
    [InlineData("""{"version":"20201109-00-00","loginCache":{"offTs":5},"prefs":null,"gameCache":{"sallyHunters":null}}""", 5, 2)]
    [InlineData("""{"version":"20190101-00-00","loginCache":{"offTs":5}}""", 0, 0)]
    [InlineData("""{"version":"2020""", 0, 1)]
    public void A_damaged_file_or_one_of_another_version_counts_as_empty(string content, long offTs, int errors)
    {
        Directory.CreateDirectory(folder);
        File.WriteAllText(Path.Combine(folder, "data_a1.json"), content);
        Assert.Equal(offTs, Reopen("a1").loginCache.offTs);
        Assert.True(LocalData.data.gameCache.onDialog);
        Assert.Equal(errors, TakeLog().Count(line => line.StartsWith("Error")));
    }

    [Fact]
    public void A_new_player_finds_nothing_of_earlier_ones()
    {
        foreach (var account in new[] { "new", "other", "open" })
        {
            LocalData.In.Open(account);
            LocalData.In.SaveAll();
        }
        // Deletes the files of the named account and those of the account that is open at the
        // moment; only other keeps its three.
        LocalData.In.ResetAll("new");
        Assert.False(LocalData.In.IsOpened());
        var left = Directory.GetFiles(folder).Select(Path.GetFileNameWithoutExtension).Order();
        Assert.Equal(["data_other", "mail_other", "rank_other"], left);
        // The account becomes part of a file name, so one that leads out of the folder is refused.
        Assert.Throws<ArgumentException>(() => LocalData.In.Open("../other"));
        Assert.Throws<InvalidOperationException>(() => LocalData.data);
    }

    /// <summary>
    /// Each row has the times off and on in milliseconds, the seconds between them and whether they
    /// earn a reward. An off time of 0 is unknown and gives 0. With min at 60, 60 seconds are too
    /// few and 61 are enough; 998 still count although the last row ends at 600. A clock set back
    /// gives a negative term and no reward.
    /// </summary>
    [Theory]
    [InlineData(0, 999_999, 0, false)]
    [InlineData(1_000, 61_000, 60, false)]
    [InlineData(1_000, 62_000, 61, true)]
    [InlineData(1_000, 999_000, 998, true)]
    [InlineData(62_000, 1_000, -61, false)]
    public void Only_a_known_and_long_absence_is_rewarded(long off, long on, int term, bool rewarded)
    {
        Fill<OfflineMode>(new OfflineMode.DataSet { data = [new() { min = 60, max = 300 }, new() { min = 301, max = 600, cost = 9 }] });
        var cache = new LoginCache { offTs = off };
        cache.SaveTimeOn(on, serverOffTs: off - 1);
        Assert.Equal((term, rewarded), (cache.CalcTermSec(), cache.CheckOfflineReward()));

        // A time of 0 stands for now.
        cache.SaveTimeOff(0);
        Assert.Equal(TimeSvr.NowJs, cache.offTs);
    }

    [Fact]
    public void The_dungeon_has_a_boss_from_the_first_look_on()
    {
        var cache = new GameCache();
        // The first look chooses the theme, and later ones must give the same.
        var theme = cache.dunTheme;
        Assert.Contains(theme, Enum.GetNames<THEME_TYPE>());
        Assert.Equal(theme, cache.dunTheme);
    }

    [Fact]
    public void What_a_newer_game_stored_survives()
    {
        Directory.CreateDirectory(folder);
        // No section of this game is called later, yet the next save has to write it back as it
        // was.
        File.WriteAllText(Path.Combine(folder, "data_a1.json"), """{"version":"20201109-00-00","later":{"a":[1]}}""");
        LocalData.In.Open("a1");
        LocalData.In.SaveAll();
        Assert.Contains("\"later\":{\"a\":[1]}", File.ReadAllText(Path.Combine(folder, "data_a1.json")));
    }

    /// <summary>
    /// Without tags the file holds no names, so the order of the Load calls decides which value
    /// belongs to which field. Swapping them would swap the contents of files saved before.
    /// </summary>
    sealed class Notes : SaveData
    {
        public readonly DicInt first, second;

        public Notes(string path, string version) : base(path, version, tagAccessMode: false) =>
            (first, second) = (Load<DicInt>(nameof(first)), Load<DicInt>(nameof(second)));
    }

    [Fact]
    public void A_file_without_tags_keeps_its_values_in_their_order()
    {
        var path = Path.Combine(folder, "notes");
        var notes = new Notes(path, "1");
        (notes.first["a"], notes.second["a"]) = (1, 2);
        notes.SaveAll();
        // The version comes first, then the values in the order of loading.
        Assert.Equal("""["1",{"a":1},{"a":2}]""", File.ReadAllText(path));

        notes = new Notes(path, "1");
        Assert.Equal((1, 2), (notes.first["a"], notes.Get<DicInt>("second")!["a"]));
        Assert.Empty(new Notes(path, "2").second);
    }

    static LocalData.GameDataHandler Reopen(string account)
    {
        LocalData.In.Open(account);
        return LocalData.data;
    }
}

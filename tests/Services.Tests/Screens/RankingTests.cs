/*
 * Tests the rankings at three levels: the popup a player browses, the manager that fetches and
 * keeps lists, and the arithmetic of places. The constructor subscribes to the manager's event and
 * collects each list it tells of, in order, so the tests can see what was really fetched. Requests
 * are answered only while the game plays, which is why a short stretch of play follows them before
 * results are read.
 */
using LanternMarch.Network;
using LanternMarch.Network.Packet;
using LanternMarch.UI;

namespace LanternMarch.Services.Tests;

/// <summary>How the player stands among others, looked up as he would.</summary>
public sealed class RankingTests : ClientTest
{
    readonly List<Ranking> told = [];

    public RankingTests()
    {
        _ = new SceneObject("Camera").Add<Camera>();
        UICanvas.Make();
        RankingMan.In.events.AddListener<Ranking>(RankingMan.Event.Ranks, told.Add);
    }

    static string[] Rows => [.. UICanvas.main!.Object.FindAllDown<RankingElement>().Select(row => string.Join(' ', row.Object.FindAllDown<Label>().Select(label => label.Text)))];

    [Fact]
    public void The_weeks_best_are_shown_by_kind_and_week()
    {
        UIID.Pop_Ranking.Open();
        Play(0.3);
        Assert.Equal(("stage", 0, 100), (told[^1].kind, told[^1].param, told[^1].list.Count));
        Assert.Contains(Rows, row => row.Contains(told[0].list[3].title));
        // The last row belongs to the player, who has no name yet. Trimming both sides keeps
        // blanks from empty labels out of the comparison.
        Assert.Equal(" - Nameless procession -".Trim(), Rows[^1].Trim());

        World.Input.Click("Last week");
        Play(0.3);
        World.Input.Click("Rebirths");
        Play(0.3);
        // Choosing another kind keeps the chosen week: the third list is last week's rebirths, and
        // this week's were never fetched.
        Assert.Equal(["stage.0", "stage.1", "samsara.1"], told.Select(ranking => RankingMan.MakeKey(ranking.kind, ranking.param)));
        Assert.Contains(Rows, row => row.Contains(told[^1].list[3].title));
    }

    [Theory]
    [InlineData("Stage")]
    [InlineData("Rebirths")]
    [InlineData("Duels")]
    public void The_record_keeper_speaks_beside_his_list(string kind)
    {
        UIID.Pop_Ranking.Open();
        Play(0.3);
        World.Input.Click("Last week");
        Play(0.3);
        World.Input.Click(kind);
        Play(0.3);
        // Collects what is drawn at this moment and compares the boxes of two sprites on the
        // screen, so the layout is checked for each kind of list.
        var painter = new Painter();
        painter.Collect();
        var seen = painter.Seen();
        Assert.False(Find("speech_bubble").Overlaps(Find("inner_panel")));

        Box Find(string sprite) => seen.First(sight => sight.Graphic is Image image && image.Sprite == Kit.Sprite(sprite)).Where;
    }

    [Fact]
    public void A_list_is_fetched_again_once_it_is_old_and_after_another_that_is_under_way()
    {
        var man = RankingMan.In;
        // Nothing is played between the three requests, so the second comes while the first is
        // still under way. The third repeats the second and is answered with true, yet each list
        // is told of just once.
        Assert.True(man.RequestRank(RankingKind.stage, 0, false));
        Assert.True(man.RequestRank(RankingKind.samsara, 0, false));
        Assert.True(man.RequestRank(RankingKind.samsara, 0, false));
        Play(0.3);
        Assert.Equal(["stage", "samsara"], told.Select(ranking => ranking.kind));

        // A list just fetched is not asked for again. Clearing it, or letting one millisecond more
        // than the interval pass, makes the same request go out.
        Assert.False(man.RequestRank(RankingKind.stage, 0, false));
        man.ClearRanking(RankingKind.stage, 0);
        Assert.True(man.RequestRank(RankingKind.stage, 0, false));
        Play(0.3);
        World.Clock.UtcNow += TimeSpan.FromMilliseconds(RankingMan.UPDATE_INTERVAL + 1);
        Assert.True(man.RequestRank(RankingKind.stage, 0, false));
    }

    [Fact]
    public void Equals_share_a_place_and_who_won_more_duels_stands_first()
    {
        // Three rows share 90 points and so share place 2, ordered among themselves by duels won:
        // 5, 4, 3. The places they fill are still counted, so the next row gets 5.
        var rows = new[] { Row("A", 80, 0), Row("B", 90, 3), Row("C", 100, 1), Row("D", 90, 5), Row("E", 90, 4) };
        // The index of the player counts in the rows as received, before sorting. Index 1 is B,
        // who ends up fourth in the sorted list.
        var ranking = new Ranking(new() { kind = "pvp", ranks = [.. rows], ext = PacketJson.ToElement(new RankingPvpExt { league = "league3", myIdx = 1 }) });
        Assert.Equal([("C", 1), ("D", 2), ("E", 2), ("B", 2), ("A", 5)], ranking.list.Select(row => (row.title, row.rank)));
        Assert.Equal(("B", 2, "league3"), (ranking.myData!.title, ranking.myData.rank, ranking.GetPvpLeague()));

        static RankingData Row(string title, int point, int won) =>
            new() { title = title, point = point, ext = PacketJson.ToElement(new PvpRecord { win = won }) };
    }

    /// <summary>
    /// The estimate must lie between 101 and 101 above the number of players, which itself counts
    /// as at least 101. For -1 and 101 players this allows 101 to 202, for 5000 it allows 101 to
    /// 5101.
    /// </summary>
    [Theory]
    [InlineData(-1)] // nobody counts them
    [InlineData(101)]
    [InlineData(5000)]
    public void Who_is_not_listed_stands_below_the_last_one(long players) =>
        Assert.InRange(Ranking.EstimateMyRank(RankingKind.stage, 41, 80, players), 101, Math.Max(101, players) + 101);

    [Fact]
    public async Task A_profile_tells_of_somebody()
    {
        var board = await FirebaseDb.In.Find($"ranks/stage.{Week.At(TimeSvr.NowJs).Number}/players", new() { Highest = "point", Limit = 1 });
        var name = board[0].Value.GetProperty("title").GetString()!;
        UIID.Pop_ChatUserInformation.Open(new UserInfromation.UserInfo(board[0].Key, "003", name));
        // The popup opens before the answer is there, so all five values show a dash at first.
        // After a moment of play none may be left.
        Assert.Equal(5, Values.Count(text => text == "-"));
        Play(0.3);
        Assert.Contains($"{board[0].Value.GetProperty("point")}", Values);
        Assert.DoesNotContain("-", Values);
    }

    static IEnumerable<string> Values => UICanvas.main!.Object.FindAllDown<Fact>().Select(fact => fact.Value.Text);
}

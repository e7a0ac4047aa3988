/*
 * Asks the backend for weekly rankings and checks them against profiles, the player's own rebirths
 * and the change of the week. Requests go through Ask, and Fetch wraps the one for rankings.
 * BeReborn first writes a stage into the saved record and then asks for the rebirth that enters
 * the player. The clock in World decides which week a request means, so tests that move it see
 * another ranking.
 */
using LanternMarch.Network;
using LanternMarch.Network.Packet;

namespace LanternMarch.Services.Tests;

public sealed class WeeklyRankingTests : BackendTest
{
    public WeeklyRankingTests() => Login();

    /// <summary>
    /// The number of the current week is part of the path, so the same call names another place
    /// once the clock enters the next week.
    /// </summary>
    static string Season(RankingKind kind) => $"ranks/{kind}.{Week.At(Now).Number}/players";

    /// <summary>
    /// A param of 0 asks for this week and 1 for the week before.
    /// </summary>
    ClaimRankingRes Fetch(RankingKind kind, int param = 0) =>
        Ask<ClaimRankingRes>(PID.ClaimRanking, new ClaimRankingReq { kind = kind.ToString(), param = param });

    [Theory]
    [InlineData(RankingKind.stage), InlineData(RankingKind.samsara), InlineData(RankingKind.pvpPoint)]
    public async Task Rankings_are_full_and_agree_with_profiles(RankingKind kind)
    {
        var rows = await FirebaseDb.In.Find(Season(kind), new() { Highest = "point", Limit = Ranking.WEEKLY_RANKING_NUM });
        Assert.Equal(Ranking.WEEKLY_RANKING_NUM, rows.Count);
        // More players are ranked than the list shows, which leaves places below it for the
        // player's own index.
        Assert.InRange(await FirebaseDb.GetCount($"ranks/{kind}.{Week.At(Now).Number}"), 101, 1000);
        foreach (var (id, row) in rows)
        {
            var profile = Ask<UserProfileRes>(PID.UserProfile, new UserProfileReq { userId = id });
            var points = row.GetProperty("point").GetInt64();
            if (kind == RankingKind.stage) Assert.Equal(points, profile.maxStage);
            // The week's rebirths are only a part of all that the profile counts, so they may be
            // fewer but not more. Stages must be equal.
            if (kind == RankingKind.samsara) Assert.InRange(points, 1, profile.totSamCnt);
            Assert.InRange(profile.connect, Week.At(Now).Start, Now);
            Assert.InRange(profile.birth, 1, profile.connect);
        }
    }

    [Fact]
    public void A_rebirth_puts_the_player_among_them()
    {
        // Before the first rebirth of the week he has no row, which the index -1 says.
        Assert.Equal(-1, Fetch(RankingKind.stage).GetExtData<RankingWeeklyExt>()!.myIdx);
        Ask<SetNicknameRes>(PID.SetNickname, new SetNicknameReq { title = "Lampbearers" });
        Give(record => record.asset.jewel = 300);
        BeReborn(240);
        // The lower stage must not replace the 240, yet it counts as a second rebirth in the other
        // ranking.
        BeReborn(130);
        // Renamed after his rows were written, so the ranking has to show the new name without
        // another rebirth.
        Ask<SetNicknameRes>(PID.SetNickname, new SetNicknameReq { title = "Lampkeepers" });

        var stage = Fetch(RankingKind.stage).GetExtData<RankingWeeklyExt>()!;
        Assert.Equal(("Lampkeepers", 240), (stage.mine!.title, stage.mine.point));
        // Indexes start at 0, so one from WEEKLY_RANKING_NUM on lies below the rows that are
        // listed. He still gets his place and row.
        Assert.InRange(stage.myIdx, Ranking.WEEKLY_RANKING_NUM, 1000);
        Assert.Equal(2, Fetch(RankingKind.samsara).GetExtData<RankingWeeklyExt>()!.mine!.point);

        // The reset must take his row with it. He has to log in again before he can ask for the
        // ranking.
        Ask<ResetDataRes>(PID.ResetData, new ResetDataReq());
        Login();
        Assert.Null(Fetch(RankingKind.stage).GetExtData<RankingWeeklyExt>()!.mine);
    }

    [Fact]
    public void Last_weeks_ranking_is_this_weeks_at_its_end()
    {
        Fetch(RankingKind.samsara);
        // One second before the end the ranking is all but final. Three days later the clock is in
        // the next week, where param 1 must bring back the same names and points.
        World.Clock.UtcNow = ConvertJsTime.ToDateTime(Week.At(Now).End) - TimeSpan.FromSeconds(1);
        var before = Fetch(RankingKind.samsara).ranks!;
        World.Clock.UtcNow += TimeSpan.FromDays(3);
        var after = Fetch(RankingKind.samsara, 1).ranks!;
        Assert.Equal(before.Select(row => (row.title, row.point)), after.Select(row => (row.title, row.point)));
        // Guards against the new week simply showing the old rows again.
        Assert.NotEqual(after.Sum(row => row.point), Fetch(RankingKind.samsara).ranks!.Sum(row => row.point));
    }

    [Fact]
    public void No_two_processions_have_one_name()
    {
        // Takes the name of the eighth row in capitals, so the refusal, res 1, also proves that
        // case makes no difference. The saved title stays null.
        Assert.Equal(1, Ask<SetNicknameRes>(PID.SetNickname, new SetNicknameReq { title = Fetch(RankingKind.stage).ranks![7].title.ToUpperInvariant() }).res);
        Assert.Null(Saved().teamInfo.title);
    }

    void BeReborn(int stage)
    {
        // The stage has to be in the saved record first, because the request carries only the kind
        // and the essence. The essence is worked out from the same stage and team.
        Give(record => record.stageInfo.SetStage(stage, stage));
        var essence = Logic_Samsara.GetSamsaraObtainEssence(SAMSARA_KIND.x1, "dosan", stage, Team);
        Ask<SamsaraRes>(PID.Samsara, new SamsaraReq { kind = "x1", essence = essence });
    }
}

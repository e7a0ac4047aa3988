/*
 * Checks the duel league over days and weeks: points, ranking list, panel and the letters that pay
 * for a place. Duel reports a result to the backend without a fight, Look fetches the list anew,
 * and CountLetters lets the backend settle what is due and counts the letters. A test moves the
 * clock with GoTo, sends something and then reads what came of it. Days end at 15:00 UTC, and the
 * week ends with Sunday's.
 */
using System.Text.Json;
using LanternMarch.DirizuroCommon;
using LanternMarch.Network;
using LanternMarch.UserData;

namespace LanternMarch.Services.Tests;

/// <summary>Duels over several days: the tests set the clock.</summary>
public class LeagueTests : ClientTest
{
    /// <summary>A Wednesday.</summary>
    static readonly DateTime start = new(2026, 3, 4, 10, 0, 0, DateTimeKind.Utc);

    static Ranking List => RankingMan.In.GetRanking(RankingKind.pvp, 0)!;

    static string[] Places => [.. MailMan.In.GetMails().Values.Select(letter => letter.GetBody()).OfType<Mail.PvpBody>().Select(body => $"{body.league} {body.rank}")];

    void GoTo(DateTime utc)
    {
        World.Clock.UtcNow = utc;
        Play(0.2);
    }

    void Duel(PvpResultType result)
    {
        var own = new PVP.PvpData();
        own.GenPvpData(Record);
        Client.In.PvpEnter(own);
        Client.In.PvpResult(result.ToString());
        Play(0.2);
    }

    void Look()
    {
        RankingMan.In.RequestRank(RankingKind.pvp, 0, forceUpdate: true);
        Play(0.2);
    }

    /// <summary>Any request makes the backend look at the clock.</summary>
    int CountLetters()
    {
        Logic_Network.In.RequestEmblemChange(TeamInfo.DEFAULT_EMBLEM);
        Play(0.2);
        // The mail is fetched after the first request has been played out, as that request is what
        // makes due letters appear.
        MailMan.In.SyncMail();
        Play(0.2);
        return Places.Length;
    }

    [Fact]
    public void The_first_duel_brings_the_player_into_a_full_league()
    {
        GoTo(start);
        Look();
        Assert.True(List.IsEmpty());
        Duel(PvpResultType.win);
        Duel(PvpResultType.lose);
        Look();
        Assert.Equal((100, "league1"), (List.list.Count, List.GetPvpLeague()));
        // He begins with 1000 points and gets 20 for the win and 3 for the loss.
        Assert.Equal((1023, 1, 0, 1), (List.myData!.point, List.myData.ExtractPvpRecord()!.win, List.myData.ExtractPvpRecord()!.draw,
            List.myData.ExtractPvpRecord()!.lose));
        Assert.Equal(1023, Record.playInfo.pvpRankPoint);
        // The rank is one more than the number of players with more points, so others with equal
        // points don't push him down.
        Assert.Equal(List.list.Count(other => other.point > 1023) + 1, List.myData.rank);
    }

    [Fact]
    public void The_player_is_lit_also_in_a_list_that_was_read_from_his_file()
    {
        _ = new SceneObject("Camera").Add<Camera>();
        UICanvas.Make();
        GoTo(start);
        Duel(PvpResultType.win);
        Look();
        // After the way through JSON, myData and his row in the list are separate objects, so the
        // panel must know him by his values.
        RankingMan.In.ranks["pvp.0"] = JsonSerializer.Deserialize<Ranking>(JsonSerializer.Serialize(List, RecordJson.options), RecordJson.options)!;
        UIID.Pan_Pvp.Open();
        Play(0.1);
        World.Input.Click("Today's list");
        Play(0.1);
        var lit = Assert.Single(UICanvas.main!.Object.FindAllDown<UIPvp.Slot_PvpRanking>(),
            row => row.Object.Find<Image>()!.Sprite == UI.Kit.Sprite("list_row_on"));
        Assert.Contains(lit.Object.FindAllDown<Label>(), label => label.Text == List.myData!.title);
    }

    [Fact]
    public void Whoever_waits_at_the_closed_ring_sees_it_open()
    {
        _ = new SceneObject("Camera").Add<Camera>();
        UICanvas.Make();
        GoTo(start.Date.AddHours(14).AddMinutes(55));
        UIID.Pan_Pvp.Open();
        Assert.True(IsClosed());
        GoTo(start.Date.AddHours(15).AddMinutes(1));
        // The panel has been open since 14:55, and the event makes it look at the clock again.
        Broadcaster.SendEvent(Constant.EVENT.REFRESH_UI);
        Assert.False(IsClosed());

        static bool IsClosed() => UICanvas.main!.Object.FindAllDown<Label>().Exists(label => label.Text == UI.Kit.Say(22100));
    }

    [Fact]
    public void Last_weeks_best_in_the_ring_can_still_be_read()
    {
        GoTo(start.AddDays(7));
        RankingMan.In.RequestRank(RankingKind.pvpPoint, param: 1, forceUpdate: true);
        Play(0.2);
        // Nobody has duelled in this test, yet the list of the week before is full.
        Assert.Equal(Ranking.WEEKLY_RANKING_NUM, RankingMan.In.GetRanking(RankingKind.pvpPoint, 1)!.list.Count);
    }

    [Fact]
    public void A_week_of_which_the_last_payment_is_lost_is_paid_from_its_start()
    {
        GoTo(start);
        Duel(PvpResultType.win);
        FirebaseDb.In.Merge($"pvp/{Backend.Faces.SignIn.User!.Id}", JsonSerializer.SerializeToElement(new { paid = 0 }));
        // The week began on Sunday, 1 March, at 15:00. With paid at 0, the days that ended on
        // Monday and Tuesday are due by Wednesday 10:00, which makes two letters.
        Assert.Equal(2, CountLetters());
    }

    [Fact]
    public void Each_day_pays_for_its_place_once_and_sunday_ends_the_week()
    {
        GoTo(start);
        Duel(PvpResultType.win);
        Assert.Equal(0, CountLetters());
        GoTo(start.Date.AddHours(15).AddSeconds(-1));
        Assert.Equal(0, CountLetters());
        GoTo(start.Date.AddHours(15));
        Assert.Equal(1, CountLetters());
        // A second request at the same time brings no second letter for the day.
        Assert.Equal(1, CountLetters());
        GoTo(start.Date.AddDays(2).AddHours(16));
        // Thursday's and Friday's ends add two letters, though no request was sent in between.
        Assert.Equal(3, CountLetters());

        // Saturday's and Sunday's letters are still due. Then the week is over, and no more come.
        GoTo(start.AddDays(30));
        // Counted after the jump, so the difference below is what the next request brings.
        var since = Places.Length;
        Assert.Equal(2, CountLetters() - since);
        Look();
        Assert.True(List.IsEmpty());
        Duel(PvpResultType.win);
        // The points began again at 1000, but the row of wins went on: 20 + 2 for the second win.
        // Without the new beginning it would be 1042.
        Assert.Equal(1022, Record.playInfo.pvpRankPoint);
    }
}

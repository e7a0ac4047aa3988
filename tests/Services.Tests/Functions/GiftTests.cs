/*
 * Exercises gifts, mail, quests, profiles and rankings by sending requests through Ask and
 * checking the answers. Rewards come back in a reward box, which a test can apply to the client's
 * record with ToUserData; a later Login then shows what the server holds. Letters to players, as
 * well as rankings, are put into the documents directly through FirebaseDb. Refused claims are
 * found in the log with TakeErrors.
 */
using LanternMarch.Gift;
using LanternMarch.Network;
using LanternMarch.Network.Packet;
using LanternMarch.UserData;

namespace LanternMarch.Services.Tests;

public class GiftTests : BackendTest
{
    [Fact]
    public void Some_gifts_come_at_once_and_others_by_mail()
    {
        Login();
        var res = Ask<ClaimGiftRes>(PID.ClaimGift, new ClaimGiftReq
        {
            infos =
            [
                new() { kind = nameof(Kind.dailyLogin) }, new() { kind = nameof(Kind.present), param = new Present.Param { m = 9, s = 1 } },
                new() { kind = nameof(Kind.hourlyLogin) }, new() { kind = nameof(Kind.firstEvent), param = "firstSam" },
            ],
        });
        Assert.True(res.hasMail);
        res.rb!.ToUserData(Record, Now);
        // Kept so that the mail rewards can be added to it below and the sum compared with the
        // record after the next Login.
        var expected = Record;

        // Notices are filtered out because the list also holds letters that no gift in this
        // request has sent.
        var mails = Ask<ClaimMailsRes>(PID.ClaimMails, new ClaimMailsReq()).mails.Where(mail => !mail.Value.IsTag(Mail.Tag.notice)).ToDictionary();
        Assert.Equal(["hourlyLogin01", "firstSam"], mails.Values.Select(mail => mail.GetVal("tbl", "")));
        // The two times are in milliseconds, so they may lie up to one second apart.
        Assert.Equal(Now, ServerMan.In.recentMailTs, 1000d);
        var claim = new ClaimMailRewardsReq { mails = [.. mails.Keys] };
        Ask<ClaimMailRewardsRes>(PID.ClaimMailRewards, claim).rb.ToUserData(expected, Now);
        // The same keys are sent again: a letter that was paid out gives an empty box the second
        // time.
        Assert.False(Ask<ClaimMailRewardsRes>(PID.ClaimMailRewards, claim).rb.HasContent());

        Login();
        Assert.Equal(expected.asset.ToString(), Record.asset.ToString());
        Assert.Equal(expected.bigset.ToString(), Record.bigset.ToString());
        // The daily gift was already taken in the first request, so this one must be refused and
        // leave one error.
        Ask<ClaimGiftRes>(PID.ClaimGift, new ClaimGiftReq { infos = [new() { kind = nameof(Kind.dailyLogin) }] });
        Assert.Contains("can't be claimed", Assert.Single(TakeErrors()));
    }

    [Fact]
    public void A_letter_to_all_is_claimed_by_each_player_once_and_expired_ones_go()
    {
        Login();
        var user = Backend.In.SignIn.User!.Id;
        Post("notices/n1", "notice", 5, Now);
        Post("posts/p1", "post", 7, Now);
        // Sent two days ago with a life of one day, so it has expired and must not be listed.
        Post("posts/p2", "post", 9, Now - 2 * TimeTools.ONE_DAY_MIL);
        Post("posts/p3", "post", 11, Now, "somebody else");
        Assert.Equal(["p1", "n1", Tables.MsgTemplate.COMPANY], Ask<ClaimMailsRes>(PID.ClaimMails, new ClaimMailsReq()).mails.Keys);
        // A ts limits the answer to newer letters; with Now nothing is left.
        Assert.Empty(Ask<ClaimMailsRes>(PID.ClaimMails, new ClaimMailsReq { ts = Now }).mails);

        var claim = new ClaimMailRewardsReq { posts = ["p1"], notices = ["n1"] };
        // The post brings 7 jewels and the notice 5, which makes 12 in one box.
        Assert.Equal(12, Ask<ClaimMailRewardsRes>(PID.ClaimMailRewards, claim).rb.assets["jewel"]);
        Assert.False(Ask<ClaimMailRewardsRes>(PID.ClaimMailRewards, claim).rb.HasContent());
        var claimed = Ask<ClaimMailsRes>(PID.ClaimMails, new ClaimMailsReq()).mails.Where(mail => mail.Value.claimed > 0);
        // Claimed letters stay in the player's list with their claimed mark, even though the
        // document of p1 is gone, as the next check shows.
        Assert.Equal(["p1", "n1"], claimed.Select(mail => mail.Key));
        List<string> left = [];
        // Find answers through a callback, so the list is filled during Play and must not be read
        // before it.
        FirebaseDb.In.Find("posts", new()).WaitForResult(posts => left.AddRange(posts.Select(post => post.Key)), null);
        Play();
        // p1 was claimed and p2 had expired, so both are deleted; p3 belongs to another player and
        // must survive.
        Assert.Equal(["p3"], left);

        // exp is a span counted from sent, not a point in time. Without a receiver the letter goes
        // to the signed-in user.
        void Post(string path, string tag, int jewels, long sent, string? to = null) => FirebaseDb.In.Merge(path, new Mail
        {
            ["uid"] = to ?? user, tag = tag, sent = sent, exp = TimeTools.ONE_DAY_MIL, ["rb"] = new RewardBox().AddItem(RewardBox.Kind.asset, "jewel", jewels),
        });
    }

    [Fact]
    public void Letters_are_thrown_away_only_once_they_are_empty()
    {
        Login();
        Ask<ClaimGiftRes>(PID.ClaimGift, new ClaimGiftReq { infos = [new() { kind = nameof(Kind.firstEvent), param = "firstSam" }] });
        var throwAway = new ClaimMailRewardsReq { cmd = 2 };
        // No letter is named and the one in the box still holds its reward, so nothing is paid and
        // FindLetter must still find it.
        Assert.False(Ask<ClaimMailRewardsRes>(PID.ClaimMailRewards, throwAway).rb.HasContent());
        throwAway.mails = [FindLetter()!];
        // Naming the letter pays its reward first and then removes it, so that nothing is lost
        // with it.
        Assert.True(Ask<ClaimMailRewardsRes>(PID.ClaimMailRewards, throwAway).rb.HasContent());
        Assert.Null(FindLetter());

        // When no letter is left, FirstOrDefault gives an empty pair whose Key is null.
        string? FindLetter() => Ask<ClaimMailsRes>(PID.ClaimMails, new ClaimMailsReq()).mails.FirstOrDefault(mail => !mail.Value.IsTag(Mail.Tag.notice)).Key;
    }

    [Fact]
    public void Only_steps_that_were_reached_are_paid_out()
    {
        Login();
        Ask<PostQuestsRes>(PID.PostQuests, new PostQuestsReq { qs = { ["achieve_stage_dosan"] = new() { v = 120 }, ["daily_attendance"] = new() { v = 1 } } });
        // Progress 120 reaches two steps of the stage quest. The third one asked for is refused
        // with an error, while the reached steps and the daily one are still paid: 10 + 12 + 10 =
        // 32 jewels.
        Ask<ClaimQuestsRes>(PID.ClaimQuests, new ClaimQuestsReq { qs = new() { ["achieve_stage_dosan"] = 3, ["daily_attendance"] = 1 } });
        Assert.Contains("no more steps", Assert.Single(TakeErrors()));
        Login();
        Assert.Equal((10 + 12 + 10, 2, 1), (Record.asset.jewel, Record.quests.GetStep("achieve_stage_dosan"), Record.quests.GetStep("daily_attendance")));

        // The left side runs first, so the reset has happened when its time is queried.
        Assert.Equal(Ask<ResetDailyQuestRes>(PID.ResetDailyQuest, new ResetDailyQuestReq()).ts, Ask<QueryTsRes>(PID.QueryTs, new QueryTsReq()).ts);
        Login();
        // The reset clears the daily quest and leaves the achievement at step 2.
        Assert.Equal((2, 0), (Record.quests.GetStep("achieve_stage_dosan"), Record.quests.GetStep("daily_attendance")));
    }

    [Fact]
    public void Profiles_and_rankings_are_read_from_documents()
    {
        Login();
        Assert.Equal((1, 1, 0), Look(Ask<UserProfileRes>(PID.UserProfile, new UserProfileReq { userId = "nobody" })));
        Assert.Null(Ask<ClaimRankingRes>(PID.ClaimRanking, new ClaimRankingReq { kind = "pvp" }).ranks);

        var user = Backend.In.SignIn.User!.Id;
        // param counts back from sn: 4 - 1 = 3, so the rows must lie in stage.3 to be found.
        FirebaseDb.In.Merge("ranks/stage.info", new { sn = 4 });
        FirebaseDb.In.Merge("ranks/stage.3/players/a", new { title = "A", point = 70 });
        FirebaseDb.In.Merge("ranks/stage.3/players/b", new { title = "B", point = 90 });
        FirebaseDb.In.Merge($"ranks/stage.3/players/{user}", new { title = "C", point = 80 });
        var weekly = Ask<ClaimRankingRes>(PID.ClaimRanking, new ClaimRankingReq { kind = "stage", param = 1 });
        Assert.Equal(["B", "C", "A"], weekly.ranks!.Select(row => row.title));
        // Rows are sorted by falling points and myIdx counts from zero, so 80 points between 90
        // and 70 give 1.
        Assert.Equal((1, 80), (weekly.GetExtData<RankingWeeklyExt>()!.myIdx, weekly.GetExtData<RankingWeeklyExt>()!.mine!.point));

        static (int, int, int) Look(UserProfileRes res) => (res.rank, res.maxStage, res.totSamCnt);
    }
}

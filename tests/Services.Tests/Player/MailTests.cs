/*
 * Tests the player's letters from the backend to his record: fetching, claiming, expiry and the
 * choice of a body. A letter is put into the backend and announced by a time stamp, and MailMan
 * fetches it on a sync. Requests need a little Play before their effects can be seen.
 */
using LanternMarch.Network;
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.Services.Tests;

public class PlayerMailTests : ClientTest
{
    static Mail Letter(int jewels) => new Mail { sent = TimeSvr.NowJs }
        .SetFreeBody("Hello", "", "", expSec: 3600).AttachManual(RewardBox.Kind.asset, nameof(AssetKind.jewel), jewels);

    [Fact]
    public void Taking_all_leaves_notices_which_are_taken_one_by_one()
    {
        Post("One", new RewardBox().AddItem(RewardBox.Kind.asset, nameof(AssetKind.jewel), 10));
        FirebaseDb.In.Merge("notices/n1", Letter(5).SetTag(Mail.Tag.notice));
        FirebaseRtdb.In.Set("svr/status/notice", TimeSvr.NowJs);
        Play(0.1);
        // The new stamp calls for a sync, the first SyncIfNeeded starts it, and the second finds
        // nothing more to do.
        Assert.Equal((true, true, false), (MailMan.In.NeedSync(), MailMan.In.SyncIfNeeded(), MailMan.In.SyncIfNeeded()));
        Play(0.1);
        MailMan.In.ReceiveAll();
        Play(0.1);
        // ReceiveAll brings the 10 jewels of the post but leaves both notices. Claiming n1 then
        // adds 5, and claiming it again adds only an error, so 15 remain.
        Assert.Equal((10, 0, 2), (Record.asset.jewel, MailMan.In.GetNormalIds().Count, MailMan.In.GetNoticeIds().Count));
        MailMan.In.ClaimReward("n1");
        Play(0.1);
        MailMan.In.ClaimReward("n1");
        Assert.Equal(15, Record.asset.jewel);
        Assert.Single(TakeErrors());
        Assert.Equal(2, Record.quests.GetProgress("daily_mail"));

        // Two hours are more than the 3600 seconds that n1 is valid for.
        World.Clock.UtcNow += TimeSpan.FromHours(2);
        Assert.Equal([MsgTemplate.COMPANY], MailMan.In.GetMails().Keys); // told for a year
    }

    [Fact]
    public void Who_comes_by_finds_a_letter_for_each_part_of_the_day()
    {
        Play(3);
        MailMan.In.SyncMail();
        Play(0.1);
        var first = MailMan.In.GetMails().Count;
        World.Clock.UtcNow = World.Clock.UtcNow.Date.AddHours(18).AddMinutes(1);
        Play(2);
        MailMan.In.SyncMail();
        Play(0.1);
        Assert.Equal((3, 4), (first, MailMan.In.GetMails().Count)); // his first login brought two, too
    }

    /// <summary>
    /// The same letter is given a pvp, a table and a free body in turn. The table body speaks once
    /// it is there, and the free body after that.
    /// </summary>
    [Fact]
    public void A_letter_says_what_the_first_of_its_bodies_says()
    {
        var letter = new Mail().SetPvpBody("pvpRank", "league3", 12);
        Assert.Contains($"{Tables.PvpLeagueInfo.GetLeagueName("league3")}", AsSent(letter).GetBody()!.GetContents());
        Assert.Contains("12", AsSent(letter).GetBody()!.GetContents());
        letter.SetTableBody("firstLogin");
        Assert.Equal(Tables.MsgTemplate.GetTitle("firstLogin"), AsSent(letter).GetBody()!.GetTitle());
        letter.SetFreeBody("Hello", "All is well.", "Sally", 60);
        Assert.Equal(new Mail.FreeBody("Hello", "All is well.", "Sally"), AsSent(letter).GetBody());
        Assert.Null(new Mail().GetBody());
    }

    /// <summary>
    /// Writes the letter as JSON and reads it back, so that the tests see what survives the journey
    /// and not what is in memory.
    /// </summary>
    static Mail AsSent(Mail mail) => PacketJson.Read<Mail>(PacketJson.Write(mail));
}

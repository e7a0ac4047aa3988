/*
 * Tests that a clock set wrong leaves no lasting harm: the player's record and the saved one must
 * agree, and whatever is dated ahead must open again. Each case uses what depends on time, jumps
 * ahead, perhaps uses it there, jumps back and uses it again. Two days later a new day must begin
 * as usual.
 */
using LanternMarch.Gift;
using LanternMarch.Network;
using LanternMarch.Playthrough;
using LanternMarch.UserData;

namespace LanternMarch.Services.Tests;

/// <summary>The device's clock is set ahead while somebody plays, and back again.</summary>
public class ClockTests : ClientTest
{
    static Logic_Network Requests => Logic_Network.In;

    [Theory]
    [InlineData(9, true)]
    [InlineData(9, false)]
    [InlineData(365 * 24, true)]
    [InlineData(365 * 24, false)]
    public void What_was_dated_ahead_comes_back_with_the_clock(int hours, bool isUsed)
    {
        Receive(new RewardBox().AddItem(RewardBox.Kind.asset, nameof(AssetKind.jewel), 5000));
        Use();
        World.Clock.UtcNow += TimeSpan.FromHours(hours);
        Play(3);
        Mirror.FindDifferences(Record, new(), TimeSvr.NowJs); // he looks at everything
        if (isUsed) Use();
        // The reset is asked for while the clock is ahead, so the quests' day is dated in the
        // future when the clock goes back.
        QuestMan.In.CheckResetDailyQuest();
        Play(3);

        World.Clock.UtcNow -= TimeSpan.FromHours(hours);
        Play(3);
        AssertSame();
        Use();
        AssertSame();
        CondiMan.BroadCast(ConditionKind.kill, 0, null, CondiInfo.ValueType.add, 7);
        // There is no Flush before this comparison: eleven seconds must be enough for the progress
        // to be saved by itself.
        Play(11);
        Assert.Equal(Record.quests.GetProgress("daily_kill"), Saved().quests.GetProgress("daily_kill"));

        World.Clock.UtcNow += TimeSpan.FromDays(2);
        var later = TimeSvr.NowJs;
        Play(3);
        Assert.True(DailyLogin.IsClaimable(Record.gifts, TimeSvr.NowJs));
        Assert.Equal(0, Record.quests.GetProgress("daily_kill"));
        AssertSame();

        Use();
        MailMan.In.SyncMail();
        Play(0.3);
        // Only letters sent since the jump count, for an older letter could have the same title.
        var letters = MailMan.In.GetMails().Values.Where(letter => letter.sent >= later && letter.sent <= TimeSvr.NowJs);
        Assert.Contains("Today's list", letters.Select(letter => letter.GetBody()!.GetTitle()));
    }

    /// <summary>Whatever counts by the clock.</summary>
    void Use()
    {
        if (Requests.RequestPvpEnter()) Requests.RequestPvpResult(nameof(PvpResultType.win), () => { });
        Play(0.3);
        Client.In.DunReward();
        Requests.RequestBuyTicket(nameof(TicketKind.pvp), 1);
        if (ShopLocks.IsBuyable(Record, Tables.Shop.Get("own_DK")!, TimeSvr.NowJs)) Requests.RequestBuyBox("own_DK");
        Client.In.ClaimGift(Kind.dailyLogin);
        Client.In.ClaimGift(Kind.present);
        Play(0.3);
    }

    /// <summary>
    /// Flush comes first, since requests still under way would show up as differences. Errors
    /// logged meanwhile fail the test as well.
    /// </summary>
    void AssertSame()
    {
        ServerMan.In.Flush();
        Assert.Empty(Mirror.FindDifferences(Record, Saved(), TimeSvr.NowJs).Concat(TakeErrors()));
    }
}

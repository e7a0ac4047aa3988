/*
 * Buys tickets through their popups and watches the countdown to the next free one. Each purchase
 * is a click on the price shown, so a wrong price already fails at the click. The jewels handed
 * out are exactly what the purchases cost, which makes both the sum charged and the end of the
 * purse visible.
 */
using LanternMarch.UI;

namespace LanternMarch.Services.Tests;

/// <summary>Tickets, bought as a player buys them.</summary>
public sealed class TicketTests : ClientTest
{
    public TicketTests()
    {
        _ = new SceneObject("Camera").Add<Camera>();
        UICanvas.Make();
    }

    [Fact]
    public void Keys_get_dearer_with_each_until_none_is_left_or_the_jewels_are_gone()
    {
        // Five keys cost 500 in all. The first two take 50 and 75 and leave 375, which is also the
        // price of the remaining three together: 100, 125 and 150.
        Receive(new RewardBox().AddItem(RewardBox.Kind.asset, "jewel", 50 + 75 + 100 + 125 + 150));
        UIID.Pop_DunTicketBuy.Open();
        Play(0.3);
        Buy("50");
        Buy("75");
        Assert.Equal((2, 375), (Record.tickets[TicketKind.dun].bc, Record.asset.jewel));
        Buy("375");
        Assert.Equal((5, 0), (Record.tickets[TicketKind.dun].bc, Record.asset.jewel));
        // With five keys bought and no jewels left, another press must change neither count.
        Buy("150");
        Assert.Equal((5, 0), (Record.tickets[TicketKind.dun].bc, Record.asset.jewel));
        World.Input.PressBack();
        Assert.False(UIID.Pop_DunTicketBuy.IsOpened());
    }

    [Theory]
    [InlineData(UIID.Pop_PvpTicketBuy, TicketKind.pvp, 300)]
    [InlineData(UIID.Pop_DunDropTicketBuy, TicketKind.dundrop, 295)]
    public void Tickets_are_sold_by_the_ten(UIID popup, TicketKind kind, int price)
    {
        // Hands out just the price, so after buying there must be ten tickets more and no jewels
        // at all.
        Receive(new RewardBox().AddItem(RewardBox.Kind.asset, "jewel", price));
        var before = Record.tickets[kind].CalcTotalCount(TimeSvr.NowJs);
        popup.Open();
        Play(0.3);
        Buy($"{price}");
        Assert.Equal((before + 10, 0), (Record.tickets[kind].CalcTotalCount(TimeSvr.NowJs), Record.asset.jewel));
    }

    [Fact]
    public void The_time_until_the_next_ticket_is_right_again_after_an_absence()
    {
        // Using a ticket makes room for a new one and starts the countdown of an hour, which shows
        // 59:50 after ten seconds.
        Record.tickets[TicketKind.pvp].UseTicket(TimeSvr.NowJs);
        var counter = (TicketCycle)Kit.TicketCounter(TicketKind.pvp, Theme.Number);
        UICanvas.main!.With(counter);
        Play(10);
        Assert.Equal("59:50", counter.txtTime.Text);
        // The clock jumps without the game being played. The counter has to work from the time
        // itself: 59:50 less 20 minutes and one played second is 39:49.
        World.Clock.UtcNow += TimeSpan.FromMinutes(20);
        Play(1);
        Assert.Equal("39:49", counter.txtTime.Text);
    }

    void Buy(string price)
    {
        World.Input.Click(price);
        Play(0.3);
    }
}

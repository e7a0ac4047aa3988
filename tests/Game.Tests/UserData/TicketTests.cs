/*
 * Checks tickets that have a free part, tc, which refills with time, and an added part, ac, which
 * a refill leaves alone. CalcFreeCount brings a ticket up to the time it is given and moves the
 * base ts, so it has to run before the fields are compared. The kind pvp gains one in 30 minutes
 * while there is room below five; dun goes back to three at 15:00.
 */
namespace LanternMarch.Tests;

public class TicketTests : RecordTest
{
    const long Minute = TimeTools.ONE_MIN_MIL;

    [Theory]
    [InlineData(0, 0, 75, 2, 60)]
    [InlineData(0, 0, 9999, 5, 9990)]
    [InlineData(3, 1, 9999, 2, 9990)]
    [InlineData(7, 1, 75, 1, 60)]
    [InlineData(0, 1, -5, 1, -5)]
    public void Free_tickets_recharge_into_the_room_that_added_ones_leave(int added, int free, int minutes, int left, int based)
    {
        var start = At("2026-03-04 12:00");
        var ticket = new Ticket { kind = "pvp", ts = start, ac = added, tc = free };
        // With 3 added and 1 free, 9999 minutes hold 333 steps of 30, but there is room for 5 - 3
        // = 2 free ones. The base still moves all 333 steps, to minute 9990. A read five minutes
        // before the base keeps the count and pulls the base back.
        Assert.Equal(left, ticket.CalcFreeCount(start + minutes * Minute));
        Assert.Equal(based, (ticket.ts - start) / Minute);
    }

    [Fact]
    public void A_late_reply_does_not_turn_a_ticket_back()
    {
        var start = At("2026-03-04 12:00");
        var ticket = new Ticket { kind = "pvp", ts = start };
        Assert.Equal(1, ticket.CalcFreeCount(start + 30 * Minute));
        Assert.True(ticket.UseTicket(start + 29 * Minute));
        // The base has stayed at minute 30. Had the use at minute 29 pulled it back, a ticket
        // would be due at 59.
        Assert.Equal(0, ticket.CalcFreeCount(start + 59 * Minute));
    }

    [Fact]
    public void A_daily_kind_refills_at_its_hour_and_keeps_what_was_added()
    {
        var ticket = Record.tickets[TicketKind.dun];
        Assert.Equal(3, ticket.CalcFreeCount(At("2026-03-04 14:00")));
        ticket.BuyTicket(1, TimeSvr.NowJs);
        for (var i = 0; i < 4; i++)
            Assert.True(Record.tickets.Use(TicketKind.dun, TimeSvr.NowJs));
        Assert.False(Record.tickets.Use(TicketKind.dun, At("2026-03-04 14:59:59")));

        ticket.AddTicket(1, TimeSvr.NowJs);
        Assert.Equal((4, 0), (ticket.CalcTotalCount(At("2026-03-04 15:00")), ticket.bc));
        Assert.True(ticket.UseTicket(TimeSvr.NowJs));
        // The added ticket is spent before the free ones.
        Assert.Equal((0, 3), (ticket.ac, ticket.tc));

        // The time base is the last reset, whenever the ticket is first read after it.
        ticket.CalcFreeCount(At("2026-03-07 09:00"));
        Assert.Equal(At("2026-03-06 15:00"), ticket.ts);
    }

    [Fact]
    public void What_a_late_reply_tells_of_the_day_before_takes_nothing_from_the_new_one()
    {
        var key = Record.tickets[TicketKind.dun];
        Assert.Equal(3, key.CalcFreeCount(At("2026-03-04 15:00")));
        Assert.True(key.UseTicket(At("2026-03-04 14:59:59")));
        // At has set the clock back to 14:59:59, so this purchase too is of the day before: its
        // ticket is kept, but bc, the new day's count of purchases, stays 0.
        key.BuyTicket(1, TimeSvr.NowJs);
        Assert.Equal((3, 1, 0), (key.tc, key.ac, key.bc));
        // Still at 14:59:59, a late use does take an added ticket, as those outlast the day.
        Assert.True(key.UseTicket(TimeSvr.NowJs));
        Assert.Equal((3, 0), (key.tc, key.ac));
    }

    /// <summary>The backend's copy of a ticket isn't read for days, as it is never shown.</summary>
    [Fact]
    public void Recharged_tickets_count_before_others_are_added()
    {
        var start = At("2026-03-04 12:00");
        var duel = new Ticket { kind = "pvp", ts = start };
        duel.AddTicket(5, start + 999 * Minute);
        // The recharge comes first and finds room for five. After the addition there would be
        // none.
        Assert.Equal((5, 5), (duel.tc, duel.ac));

        var key = Record.tickets[TicketKind.dun];
        key.BuyTicket(4, start);
        key.BuyTicket(1, At("2026-03-05 16:00"));
        Assert.Equal((1, 3), (key.bc, key.CalcFreeCount(TimeSvr.NowJs)));
        Assert.Equal(10, key.CalcBuyPrice(1, At("2026-03-06 16:00")));
    }
}

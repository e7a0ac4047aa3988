/*
 * Turns each ticket kind in Balance into a row keyed by the kind's name.
 */
using LanternMarch.Tables;

namespace LanternMarch.Content;

static class TicketsTable
{
    public static void Fill(TableBook book)
    {
        // Free is both the amount added and the maximum, so a single refill is as large as the
        // whole free stock.
        foreach (var (kind, t) in Balance.Tickets)
            book.Get<Tickets.DataSet>().data.Add(kind.ToString(), new()
            {
                kind = kind.ToString(), incAmount = t.Free, incMax = t.Free, incCycle = t.Minutes, resetTime = TimeTools.UTC_MIDNIGHT_KR,
                buyPriceA = t.Price, buyPriceInc = t.PriceStep, buyPriceMax = t.HighestPrice, buyCountLimit = t.BuyLimit,
            });
    }
}

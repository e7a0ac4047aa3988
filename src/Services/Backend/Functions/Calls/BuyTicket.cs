using LanternMarch.Network.Packet;

namespace LanternMarch.Services;

/// <summary>More tickets for jewels, up to the day's limit.</summary>
static class BuyTicket
{
    internal static BuyTicketRes Run(FunctionCall call, BuyTicketReq req)
    {
        var ticket = call.Record.tickets[PrimTools.ToEnum<TicketKind>(req.kind, ignoreCase: false)];
        ticket.CalcFreeCount(call.Now); // a new day begins a new count
        var limit = ticket.tbl.buyCountLimit > 0 ? ticket.tbl.buyCountLimit - ticket.bc : int.MaxValue;
        var count = Math.Clamp(req.count, 0, Math.Max(limit, 0));
        FunctionCall.Compare("the number of tickets for sale", req.count, count);

        call.Record.Pay(AssetKind.jewel, ticket.CalcBuyPrice(count, call.Now));
        ticket.BuyTicket(count, call.Now);
        return new() { kind = req.kind, count = count };
    }
}

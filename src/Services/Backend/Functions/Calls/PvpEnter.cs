using LanternMarch.Network.Packet;
using LanternMarch.PVP;

namespace LanternMarch.Services;

/// <summary>Takes a ticket, and finds somebody to fight.</summary>
static class PvpEnter
{
    internal static PvpEnterRes Run(Visit visit, PvpEnterReq req)
    {
        visit.UseTicket(TicketKind.pvp);
        var all = visit.Company.At(visit.Now);
        return new() { data = Rival.Arm(all[Rands.RangeEx(0, all.Length)].At(visit.Now), req.data) };
    }
}

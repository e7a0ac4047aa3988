using LanternMarch.Network.Packet;

namespace LanternMarch.Services;

/// <summary>Takes a ticket, and finds somebody to fight: as far on the road as the player, and nobody whom he met just now.</summary>
static class PvpEnter
{
    const int Near = 12;

    internal static PvpEnterRes Run(FunctionCall call, PvpEnterReq req)
    {
        call.UseTicket(TicketKind.pvp);
        var week = call.BeginDuels();
        var points = call.LeagueRow?.point ?? Standing.FirstDuelPoints;
        // Not from his league: that holds those who were near him on Sunday, and a beginner's have marched far ahead since.
        Standing[] near =
        [
            .. call.Processions.ListActiveAt(call.Now).Where(who => !week.met.Contains(who.Id)).Select(who => who.At(call.Now))
                .OrderBy(other => Math.Abs(other.Rank - req.data.rank)).ThenBy(other => Math.Abs(other.DuelPoints - points)).Take(Near),
        ];
        var rival = Rands.PickOne(near);
        week.Remember(rival.Who.Id);
        call.DuelWeek = week;
        return new() { data = Rival.Arm(rival, req.data, call.Record.playInfo.pvpWinStack) };
    }
}

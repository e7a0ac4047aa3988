using LanternMarch.Network.Packet;

namespace LanternMarch.Services;

/// <summary>Takes a ticket, and finds somebody to fight: as far on the road as the player, and nobody whom he met just now.</summary>
static class PvpEnter
{
    const int Near = 12;

    internal static PvpEnterRes Run(Visit visit, PvpEnterReq req)
    {
        visit.UseTicket(TicketKind.pvp);
        var week = visit.BeginDuels();
        var points = visit.LeagueRow?.point ?? Standing.FirstDuelPoints;
        // His league stands as it was on Sunday, and a beginner's has long since walked on.
        Standing[] near =
        [
            .. visit.Company.ListActiveAt(visit.Now).Where(who => !week.met.Contains(who.Id)).Select(who => who.At(visit.Now))
                .OrderBy(other => Math.Abs(other.Rank - req.data.rank)).ThenBy(other => Math.Abs(other.DuelPoints - points)).Take(Near),
        ];
        var rival = Rands.PickOne(near);
        week.Remember(rival.Who.Id);
        visit.DuelWeek = week;
        return new() { data = Rival.Arm(rival, req.data, visit.Record.playInfo.pvpWinStack) };
    }
}

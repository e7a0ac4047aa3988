using LanternMarch.Network.Packet;

namespace LanternMarch.Services;

/// <summary>Takes a ticket, and finds somebody to fight: near in the league, and nobody whom the player met just now.</summary>
static class PvpEnter
{
    const int Near = 12;

    internal static PvpEnterRes Run(Visit visit, PvpEnterReq req)
    {
        visit.UseTicket(TicketKind.pvp);
        var week = visit.BeginDuels();
        var points = visit.LeagueRow?.point ?? Standing.FirstDuelPoints;
        Standing[] near =
        [
            .. new League(week.group).At(visit.Now, visit.Company)
                .Where(other => !week.met.Contains(other.Who.Id))
                .OrderBy(other => Math.Abs(other.DuelPoints - points)).Take(Near),
        ];
        var rival = Rands.PickOne(near);
        week.Remember(rival.Who.Id);
        visit.DuelWeek = week;
        return new() { data = Rival.Arm(rival, req.data, visit.Record.playInfo.pvpWinStack) };
    }
}

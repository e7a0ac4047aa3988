using LanternMarch.Network.Packet;

namespace LanternMarch.Services;

/// <summary>Draws anew what waits in the dungeon's next level, for a ticket.</summary>
static class DunReward
{
    internal static DunRewardRes Run(Visit visit, DunRewardReq req)
    {
        visit.UseTicket(TicketKind.dundrop);
        visit.Record.dungeon.RollingRewards(visit.Fighters);
        return new() { rewards = visit.Record.dungeon.rewards };
    }
}

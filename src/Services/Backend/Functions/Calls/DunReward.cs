using LanternMarch.Network.Packet;

namespace LanternMarch.Services;

/// <summary>Draws anew what waits in the dungeon's next level, for a ticket.</summary>
static class DunReward
{
    internal static DunRewardRes Run(FunctionCall call, DunRewardReq req)
    {
        call.UseTicket(TicketKind.dundrop);
        call.Record.dungeon.RollingRewards(call.Fighters);
        return new() { rewards = call.Record.dungeon.rewards };
    }
}

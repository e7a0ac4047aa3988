using LanternMarch.Network.Packet;

namespace LanternMarch.Services;

/// <summary>Puts an emblem on the team's banner.</summary>
static class SetEmblem
{
    internal static SetEmblemRes Run(FunctionCall call, SetEmblemReq req)
    {
        call.Record.teamInfo.emblem = req.emblem;
        return new();
    }
}

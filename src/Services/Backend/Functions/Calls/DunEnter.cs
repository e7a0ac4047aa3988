using LanternMarch.Network.Packet;
using LanternMarch.Tables;

namespace LanternMarch.Services;

/// <summary>Enters the dungeon; going on after a defeat costs jewels.</summary>
static class DunEnter
{
    internal static DunEnterRes Run(FunctionCall call, DunEnterReq req)
    {
        if (req.relay) call.Record.Pay(AssetKind.jewel, Rules.Db.data.dunRelayCost);
        return new();
    }
}

using LanternMarch.Network.Packet;

namespace LanternMarch.Services;

/// <summary>Deletes all that is kept of the player. How he signs in stays: his next login makes him a new one.</summary>
static class ResetData
{
    internal static ResetDataRes Run(FunctionCall call, ResetDataReq req)
    {
        call.DeleteAll();
        return new();
    }
}

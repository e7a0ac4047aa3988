using LanternMarch.Network.Packet;

namespace LanternMarch.Services;

/// <summary>Names the team, if it may be called that and nobody else is.</summary>
static class SetNickname
{
    const int Done = 0, Refused = 1;

    internal static SetNicknameRes Run(FunctionCall call, SetNicknameReq req)
    {
        if (!TeamNames.IsAllowed(req.title) || call.Processions.IsNameTaken(req.title)) return new() { res = Refused };
        TeamNames.Rename(call.Record, req.title);
        call.RenameRows();
        return new() { res = Done };
    }
}

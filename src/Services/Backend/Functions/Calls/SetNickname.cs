using LanternMarch.Network.Packet;

namespace LanternMarch.Services;

/// <summary>Names the team, if it may be called that and nobody else is.</summary>
static class SetNickname
{
    const int Done = 0, Refused = 1;

    internal static SetNicknameRes Run(Visit visit, SetNicknameReq req)
    {
        if (!TeamNames.IsAllowed(req.title) || visit.Company.Bears(req.title)) return new() { res = Refused };
        TeamNames.Rename(visit.Record, req.title);
        visit.RenameRows();
        return new() { res = Done };
    }
}

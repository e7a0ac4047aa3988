using LanternMarch.Network.Packet;
using LanternMarch.UserData;

namespace LanternMarch.Services;

/// <summary>Hands over the whole record, and makes it for a player who is new.</summary>
static class Login
{
    internal static LoginRes Run(Visit visit, LoginReq req)
    {
        var isNew = !visit.IsKnown;
        if (isNew)
        {
            visit.Record.InitDatas();
            visit.Record.SetStartData();
            visit.Account = new() { created = visit.Now, shortId = Ids.Make(10) };
        }
        FutureTimes.BringBack(visit);
        return new() { shortId = visit.Account!.shortId, newPlayer = isNew ? true : null, db = visit.Record.Export() };
    }
}

using LanternMarch.Network.Packet;
using LanternMarch.UserData;

namespace LanternMarch.Services;

/// <summary>Hands over the whole record, and makes it for a player who is new.</summary>
static class Login
{
    internal static LoginRes Run(FunctionCall call, LoginReq req)
    {
        var isNew = !call.IsKnown;
        if (isNew)
        {
            call.Record.InitDatas();
            call.Record.SetStartData();
            call.Account = new() { created = call.Now, shortId = Ids.Make(10) };
        }
        FutureTimes.BringBack(call);
        return new() { shortId = call.Account!.shortId, newPlayer = isNew ? true : null, db = call.Record.Export() };
    }
}

using System.Text.Json;
using LanternMarch.Network;
using LanternMarch.Network.Packet;

namespace LanternMarch.Services;

/// <summary>
/// Runs the functions inside the call, each as one transaction. They have a world and a record of their own, so that only
/// JSON passes between them and the game, as with a backend far away.
/// </summary>
sealed class Functions(Store store, SignIn signIn, Lazy<Processions> processions, int seed) : IFunctions
{
    FunctionWorld? world;
    Player? player;

    public void Settle() => store.Settle();

    public Task<JsonElement> Call(string name, IReadOnlyDictionary<string, object> body)
    {
        try
        {
            store.CheckWorks();
            var changes = new Changes(store);
            var answer = Run(name, PacketJson.ToElement(body), changes);
            return AnswerAfter(changes.Save(), answer);
        }
        catch (Exception e)
        {
            player = null; // the record in memory may be half changed: the next call reads the stored one
            // A refusal is for the caller, and no crash.
            if (e is BackendException) return Task.FromException<JsonElement>(e);
            Journal.Failed(e);
            return Task.FromException<JsonElement>(new BackendException(BackendError.Broken, $"{name} failed: {e.Message}", e));
        }
    }

    static async Task<JsonElement> AnswerAfter(Task saved, object answer)
    {
        await saved.ConfigureAwait(false);
        return PacketJson.ToElement(answer);
    }

    object Run(string name, JsonElement body, Changes changes)
    {
        var data = body.GetProperty("data").GetString()!;
        if (name == "OnCallFindAccount") return signIn.Find(PacketJson.Read<FindAccountReq>(data));
        if (!FunctionTable.All.TryGetValue(name, out var function))
            throw new BackendException(BackendError.Missing, $"There is no function {name}.");
        var res = Run(function, data, body.GetProperty("ext").GetProperty("ts").GetInt64(), changes);
        return new { code = 0, data = PacketJson.Write(res) };
    }

    ResData Run(Function function, string data, long now, Changes changes)
    {
        var user = signIn.User?.Id ?? throw new BackendException(BackendError.SignedOut, "Nobody is signed in.");
        if (player?.User != user) player = new(user, store);
        player.Read();
        var call = new FunctionCall(user, now, player.Record, changes, processions);
        // After a player has deleted everything, the game may still send older changes: they count for nothing until he logs in again.
        if (!call.IsKnown && function != FunctionTable.Login) return new();
        var res = (world ??= new(seed)).Do(now, () =>
        {
            LeaguePay.CatchUp(call);
            return function(call, data);
        });
        if (call.IsKnown) player.Write(changes);
        else player = null;
        return res;
    }
}

using System.Text.Json;
using LanternMarch.Network;
using LanternMarch.Network.Packet;

namespace LanternMarch.Services.Tests;

/// <summary>A game whose functions answer when the test says so, and what it says.</summary>
public abstract class PipelineTest : TestWorld, IFunctions, INetNotices
{
    /// <summary>
    /// Serves all faces but the functions, which the test itself answers.
    /// </summary>
    readonly EmbeddedBackend backend = EmbeddedBackend.Open(folder: null, seed: 1);
    /// <summary>
    /// A list and not a queue, since a test may answer calls in another order than they came.
    /// </summary>
    readonly List<(string Name, TaskCompletionSource<JsonElement> Task)> open = [];

    protected PipelineTest()
    {
        GameStart.Run(backend: backend.Faces with { Functions = this });
        // Signing in takes some frames and must be complete before the server is created.
        NetAuth.In.StartAuth(AuthKind.NoAuth, link: false, null);
        while (!NetAuth.isCompleted) Play();
        ServerMan.In.CreateServer(SvrKind.Local, new TestClient(), new("1.0", log_level: 1));
        ServerMan.In.Notices = this;
    }

    /// <summary>What was called and is not answered, in its order.</summary>
    protected string[] Open => [.. open.Select(call => call.Name)];

    /// <summary>What the player was told.</summary>
    protected List<string> Told { get; } = [];

    /// <summary>The last call's body.</summary>
    protected JsonElement Body { get; private set; }

    /// <summary>
    /// Gets the kind from the type's name by cutting off "Req": BuyBoxReq becomes PID.BuyBox. A
    /// name without such a kind throws.
    /// </summary>
    protected static SentPacket Send(ReqData req, SvrResponseCB? onRes = null) =>
        ServerMan.In.SendReq(Enum.Parse<PID>(req.GetType().Name[..^3]), req, onRes)!;

    /// <summary>Ends the oldest open call of a kind, and plays a frame.</summary>
    protected void Answer(string name, int code = 0, string? data = "{}")
    {
        // The data goes in as text within the reply, as in the requests. The frame played
        // afterwards lets the game take the answer in.
        Take(name).SetResult(JsonSerializer.SerializeToElement(new { code, data }));
        Play();
    }

    /// <summary>
    /// Gives the reply as it stands, for answers that do not have the usual form.
    /// </summary>
    protected void Answer(string name, JsonElement reply)
    {
        Take(name).SetResult(reply);
        Play();
    }

    /// <summary>
    /// Lets the call end with an exception instead of a reply.
    /// </summary>
    protected void Fail(string name, Exception why)
    {
        Take(name).SetException(why);
        Play();
    }

    /// <summary>
    /// Only notes the call and returns a task that stays open until Answer or Fail. The body is
    /// written out at once, so later changes to the dictionary do not show in it. "OnCallBuyBox" is
    /// noted as "BuyBox".
    /// </summary>
    public Task<JsonElement> Call(string name, IReadOnlyDictionary<string, object> body)
    {
        Body = JsonSerializer.SerializeToElement(body);
        open.Add((name["OnCall".Length..], new()));
        return open[^1].Task.Task;
    }

    public void Settle() { }

    /// <summary>
    /// The notices end up as short lines in Told, in the order in which they were given.
    /// </summary>
    void INetNotices.Wait(bool isOn) => Told.Add(isOn ? "wait" : "go on");
    void INetNotices.TellLate(Network.Monitor.NetStatus reason) => Told.Add($"{reason}");
    void INetNotices.End(NetEnding why, string details) => Told.Add($"end: {why} {details}".Trim());
    void INetNotices.Say(string title, string text) => Told.Add($"{title}: {text}");
    void INetNotices.SayServerCheck() => Told.Add("server check");

    /// <summary>
    /// The world is taken down first, while its backend still exists.
    /// </summary>
    public override void Dispose()
    {
        base.Dispose();
        backend.Dispose();
    }

    /// <summary>
    /// Removes the oldest call of that name before it is answered, so that Open no longer lists it.
    /// If there is none, Find returns an empty tuple, and the caller fails on its null task.
    /// </summary>
    TaskCompletionSource<JsonElement> Take(string name)
    {
        var call = open.Find(call => call.Name == name);
        open.Remove(call);
        return call.Task;
    }
}

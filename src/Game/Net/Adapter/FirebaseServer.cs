/*
 * Init keeps the handler, watches the service status and looks for the signed-in user; AuthChanged
 * looks again. Setting UserId moves the chat and the status watch from one user to the next, and
 * the id is part of many document paths. Send offers each request to RunProcedure and calls a
 * backend function for those it turns down. Outcomes leave through packetHandler, which the base
 * class sets to null in Finish, so later ones are dropped.
 */
using System.Text.Json;
using LanternMarch.Network.Packet;
using LanternMarch.UserData;

namespace LanternMarch.Network;

/// <summary>
/// Brings requests to the backend. Most call a function there; some the game does itself, with the backend's documents.
/// </summary>
public sealed partial class FirebaseServer : GameServer
{
    const string Function = "OnCall", EmptyRes = "{}";

    /// <summary>
    /// What goes along with every function call: the version, and the log level if it is above 0.
    /// </summary>
    readonly Dictionary<string, object> _packetExt = [];
    string _userId = "";
    IDisposable? serviceStatus, userStatus;

    /// <summary>The id of the signed-in user; empty for nobody.</summary>
    public string UserId
    {
        get => _userId;
        private set
        {
            // The same user again leaves chat and watch running. From A to B, A is finished before
            // B is set up; from A to nobody, A is only finished.
            if (_userId == value) return;
            if (_userId != "") FinishUser();
            _userId = value;
            if (value != "") InitUser(value);
        }
    }

    public bool signedIn => Backend.In.SignIn.User != null;

    public override string LogPrefix() => Dbg.Prefix("Svr", "Firebase");

    public override void Init(IPacketHandler packetHandler, Config config)
    {
        // Comes first, so that the handler is in place before a watch can report. The callbacks
        // read packetHandler when a value arrives, not now.
        base.Init(packetHandler, config);
        _packetExt["ver"] = config.ver;
        if (config.log_level > 0) _packetExt["dbg"] = config.log_level;
        serviceStatus = FirebaseRtdb.In.Watch("svr/status", json => this.packetHandler?.HandleServiceStatus($"{json}"));
        initialized = true;
        FindUser();
    }

    public override void Finish()
    {
        base.Finish();
        serviceStatus?.Dispose();
        userStatus?.Dispose();
        initialized = false;
    }

    protected override void OnDestroy()
    {
        // Finish clears the flag, so a component that was finished before isn't finished twice.
        if (initialized) Finish();
    }

    public override void AuthChanged(Auth newAuth)
    {
        this.L("AuthChanged to {0}", newAuth.authKind);
        FindUser();
    }

    void FindUser() => UserId = Backend.In.SignIn.User?.Id ?? "";

    void InitUser(string userId)
    {
        ChatMan.In.Init(userId);
        userStatus = FirebaseRtdb.In.Watch($"user/{userId}/status", json => packetHandler?.HandleUserStatus($"{json}"));
    }

    void FinishUser()
    {
        ChatMan.In.Finish();
        userStatus?.Dispose();
        userStatus = null;
    }

    public override bool IsConnected() => initialized;
    public override bool IsAvailable() => initialized && signedIn;
    public override void Flush() => Backend.In.Functions.Settle();
    public override void Logout() { }

    public override void Send(SentPacket packet)
    {
        if (!RunProcedure(packet)) SendToFirebase(packet);
    }

    /// <summary>Calls any function of the backend, without a packet around it.</summary>
    public void SendInternal(string eventKey, string json, Action<JsonElement>? onRes, Action<TaskMan.FailRes>? onRej) =>
        Backend.In.Functions.Call(eventKey, new Dictionary<string, object> { ["data"] = json })
            .WaitForResult(res => onRes?.Invoke(res), onRej);

    public override void WriteRecentTs(long ts) => FirebaseRtdb.In.Set($"ts/{UserId}/{TimeStamps.Kind.recent}", ts);

    /// <summary>
    /// No packet belongs to this write, so its failure is reported with number 0 and PID.None.
    /// </summary>
    public override void WriteSid(long sid, Action onSucceeded) =>
        FirebaseRtdb.In.Set($"user/{UserId}/status/sid", sid).WaitForResult(
            onSucceeded, failed => packetHandler?.HandleServerError(0, PID.None, failed));

    void SendToFirebase(SentPacket packet)
    {
        // The shared ext is copied for each packet, so that its ts doesn't stay behind in
        // _packetExt.
        var body = new Dictionary<string, object>
        {
            ["pid"] = packet.pid.ToString(),
            ["pn"] = packet.pn,
            ["data"] = SerializePacket(packet.data),
            ["ext"] = new Dictionary<string, object>(_packetExt) { ["ts"] = packet.ts },
        };
        // Each pid has its own function, named "OnCall" followed by the pid.
        Backend.In.Functions.Call(Function + packet.pid, body)
            .WaitForResult(res => OnCallResolved(packet, res), failed => Fail(packet, failed));
    }

    void OnCallResolved(SentPacket packet, JsonElement rcvData)
    {
        // Only a reply without a usable code counts as a failure here; an error code goes through
        // Answer like a success, for the handler to judge. Data may be an object or a string that
        // holds JSON: its text is the raw JSON of the first and the content of the second.
        if (rcvData.ValueKind == JsonValueKind.Object && rcvData.TryGetProperty("code", out var code) && code.TryGetInt32(out var number))
            Answer(packet, number, rcvData.TryGetProperty("data", out var data) ? $"{data}" : null);
        else
            Fail(packet, new(new InvalidDataException("No result sent!"), packet.pid.ToString()));
    }

    /// <summary>
    /// The defaults answer a plain write: code 0 and an empty object.
    /// </summary>
    void Answer(SentPacket packet, int code = 0, string? resJson = EmptyRes) =>
        packetHandler?.HandleResponse(packet.pn, packet.pid, code, resJson);
    void Fail(SentPacket packet, TaskMan.FailRes failed) => packetHandler?.HandleServerError(packet.pn, packet.pid, failed);
}

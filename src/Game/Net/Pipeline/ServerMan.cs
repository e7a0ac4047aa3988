using LanternMarch.Network.Packet;

namespace LanternMarch.Network;

/// <summary>
/// Sends all requests to the backend. Each is issued, waits its turn, leaves, and ends with exactly one reply or failure.
/// </summary>
public sealed partial class ServerMan : SingletonMono<ServerMan>, IPacketHandler, ILoggable
{
    readonly Dictionary<PID, PacketInfo> packetInfo = PacketDef.Init();
    DateTime timeLoggedIn;

    public SvrKind svrKind { get; private set; }
    public bool onlineSvrKind => svrKind > SvrKind.Local;

    public GameServer? server { get; private set; }
    public IClient? client { get; private set; }
    public Monitor monitor { get; private set; } = null!;

    /// <summary>Shows problems to the player. <see cref="GameStart.Run"/> sets this.</summary>
    public INetNotices? Notices { get; set; }

    public bool serverCreated => server != null;
    public bool serverReady => !isOver && server is { } connection && connection.IsConnected() && connection.IsAvailable();

    public string LogPrefix() => Dbg.Prefix("Svr");

    protected override void OnAwake()
    {
        monitor = Object.Find<Monitor>() ?? Object.Add<Monitor>();
        // Nothing leaves before there is a connection.
        Enabled = false;
    }

    /// <summary>Connects to the backend that the start-up chose.</summary>
    public void StartProcess(IClient client) =>
        CreateServer(NetInit.In.svrKind, client, new(AppSettings.In.version, log_level: NetInit.isLiveAds ? 0 : 1));

    public void CreateServer(SvrKind svrKind, IClient client, GameServer.Config config)
    {
        (this.svrKind, this.client, isOver) = (svrKind, client, false);
        server = Object.Add<FirebaseServer>();
        server.Init(this, config);
        Enabled = true;
    }

    /// <summary>Ends when somebody is signed in and requests can leave.</summary>
    public Routine WaitForServerReady()
    {
        // On the monitor, since this component is disabled until there is a connection.
        return monitor.StartRoutine(Steps());

        IEnumerator<Wait> Steps()
        {
            if (!NetAuth.isAllReady) yield return Wait.For(() => NetAuth.isAllReady);
            if (!serverReady) yield return Wait.For(() => serverReady);
        }
    }

    public void OnLoginGameServer(LoginRes loginRes)
    {
        if (loginRes.code == 0) timeLoggedIn = Time.LocalNow;
    }

    /// <summary>Another user signed in.</summary>
    public void AuthChanged(Auth newAuth) => server?.AuthChanged(newAuth);

    /// <summary>Stops requests from leaving, or lets them go again.</summary>
    public void PauseServer(bool isOn) => Enabled = !isOn;

    public void Shutdown()
    {
        ResetStatus();
        if (server == null) return;
        server.Logout();
        DestroyServer();
    }

    void ResetStatus()
    {
        Flush();
        client?.Logout();
        ClearWaiting();
    }

    void DestroyServer()
    {
        Enabled = false;
        svrKind = SvrKind.None;
        server?.Finish();
        server?.Destroy();
        (server, currentSessionId) = (null, null);
    }

    protected override void Update()
    {
        if (serverReady && TakeNext() is { } next) Send(next);
        // A reply that is late because the game was in the background is no problem of the network.
        if (!AppMan.isAppSleepingOut) monitor.CheckServerResponse(HasLateReply());
    }

    protected override void OnBackground(bool isHidden)
    {
        if (isHidden) Flush();
    }

    protected override void OnQuit()
    {
        base.OnQuit();
        Flush();
    }
}

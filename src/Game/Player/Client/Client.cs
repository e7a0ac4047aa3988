using LanternMarch.Network;
using LanternMarch.Network.Packet;
using LanternMarch.UserData;

namespace LanternMarch;

/// <summary>
/// Holds the record of the player who is logged in, changes it, and reports every change to the backend. Its operations stand in the
/// folders of what they are about. Screens don't call them, but <see cref="Logic_Network"/>.
/// </summary>
public sealed partial class Client : SingletonMono<Client>, IClient, ILoggable
{
    enum State { Idle, LoggingIn, HasRecord, Ready }

    readonly SafeCoroutine login;
    State state;

    public Client() => login = new(this);

    /// <summary>The login is complete, and play can begin.</summary>
    public static bool AllReady => HasInstance && In.allReady;

    public bool allReady => state == State.Ready;
    public bool userDataReady => state >= State.HasRecord;

    public bool isActivated => state != State.Idle;
    public bool inProgressLogin => login.isRunning;

    /// <summary>Why the backend refused the last login; 0 if it didn't.</summary>
    public int loginResCode { get; private set; }

    /// <summary>Names the account's files on this device.</summary>
    public string? shortId { get; private set; }

    /// <summary>Null while nobody is logged in.</summary>
    public UserDataCore? userData { get; private set; }

    static UserDataCore Record => UserDataMan.data;

    public string LogPrefix() => Dbg.Prefix("Svr", "Client");

    /// <summary>Saves everything, on this device and on the backend.</summary>
    public void Flush()
    {
        if (!allReady) return;
        PackMan.In.Flush(fasttrack: true);
        if (!isAway)
        {
            var now = TimeSvr.NowJs;
            LocalData.data.loginCache.SaveTimeOff(now);
            ServerMan.In.RefreshRecentTs(now);
        }
        LocalData.In.SaveAll();
        Settings.Current.Flush();
    }

    /// <summary>Issues a request that leaves in its turn.</summary>
    public SentPacket? SendReq(PID pid, ReqData req, SvrResponseCB? onRes = null) =>
        pid == PID.None ? null : ServerMan.In.SendReq(pid, req, onRes);

    /// <summary>Sends a request at once, before all that wait.</summary>
    public SentPacket? SendReqDirect(PID pid, ReqData req, SvrResponseCB? onRes = null) =>
        pid == PID.None ? null : ServerMan.In.SendReqDirect(pid, req, onRes);

    static void Receive(RewardBox rewards, long now)
    {
        rewards.ToUserData(Record, now);
        Logic_UserTeam.In.ChangedByReward();
        NotiMan.In.CheckNotiCondition(NotiConKind.inventory);
        NotiMan.In.CheckNotiCondition(NotiConKind.weapon);
    }

    /// <summary>beforeSend runs when the request leaves, to fill in values that earlier replies may still change.</summary>
    SentPacket? Send<T>(PID pid, ReqData req, Action<T> apply, Action? beforeSend = null) where T : ResData =>
        ServerMan.In.SendReq(pid, req, (_, _, res) => apply((T)res!), beforeSend: beforeSend);
}

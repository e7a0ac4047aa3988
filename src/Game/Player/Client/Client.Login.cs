/*
 * Takes the player from signing in to being ready to play. Login starts the routine _Login, which
 * waits for the server and a session id, requests the record, and goes on when OnUserInfo has set
 * the state to HasRecord. It then waits for the last visit's time and interrupted purchases before
 * the state becomes Ready. A refusal sets the state back to Idle, so that Login can be called
 * again.
 */
using LanternMarch.Network;
using LanternMarch.Network.Packet;
using LanternMarch.UserData;

namespace LanternMarch;

public sealed partial class Client
{
    protected override void Start() => Login();

    /// <summary>Fetches the player's record as soon as somebody is signed in. Does nothing if it is here or under way already.</summary>
    public void Login()
    {
        if (isActivated) return;
        (loginResCode, state) = (0, State.LoggingIn);
        login.Start(_Login());
    }

    protected override void OnQuit()
    {
        base.OnQuit();
        StopLoggingIn();
    }

    public void StopLoggingIn()
    {
        login.Stop();
        // A record that has arrived stays usable: only a login still waiting for it falls back to
        // Idle.
        if (state == State.LoggingIn) state = State.Idle;
    }

    public void Logout()
    {
        login.Stop();
        PackStageClear.Follow(null);
        (userData, state) = (null, State.Idle);
    }

    /// <summary>Has the backend delete all that it keeps of the player: his next login makes him a new one.</summary>
    public SentPacket? ResetData() => SendReq(PID.ResetData, new ResetDataReq());

    IEnumerator<Wait> _Login()
    {
        yield return ServerMan.In.WaitForServerReady();
        ServerMan.In.RefreshSessionId(0);
        yield return Wait.For(() => ServerMan.In.currentSessionId != null);
        this.I("RequestUserInfo...");
        RequestUserInfo();
        // A refusal never gets past this wait, because StopLoggingIn stops the routine.
        yield return Wait.For(() => userDataReady);
        this.I("User data ready.");
        yield return Wait.For(_InitRefreshables());
        state = State.Ready;
    }

    void RequestUserInfo() => Send<LoginRes>(PID.Login, MakeLoginReq(), OnUserInfo);

    /// <summary>
    /// Also used by CorrectDates, which logs in again during play to fetch the dated sections.
    /// </summary>
    static LoginReq MakeLoginReq() => NetInit.In.connectSettings is not { } target ? new() { market = "Local" } : new()
    {
        ver = AppSettings.In.version,
        market = target.market.ToString(),
        stage = target.stage.ToString(),
        quon = QuonMan.In.targetSignature,
        token = QuonMan.In.accessToken,
    };

    void OnUserInfo(LoginRes res)
    {
        if (res.code == 0)
        {
            InitUserInfo(res);
            return;
        }
        loginResCode = res.code;
        StopLoggingIn();
        ServerMan.In.Notices?.End(NetEnding.LoginRefused, $"{res.code}");
    }

    void InitUserInfo(LoginRes res)
    {
        shortId = res.shortId;
        ServerMan.In.OnLoginGameServer(res);
        // A reply without newPlayer counts as a known player, whose files are kept.
        OpenFiles(StringTools.GetSafe(shortId, "Local"), isNew: res.newPlayer == true);
        userData = new();
        // A section that an older backend doesn't know begins as a new player's.
        userData.InitDatas();
        userData.Import(res.db);
        UserDataMan.ConnectData(userData);
        PackStageClear.Follow(userData);
        AppMan.In.CollectUserInfomation(userData.teamInfo.curTitle, shortId ?? "");
        // Comes last, since it makes userDataReady true: whoever waits for that finds the files
        // open and the record connected.
        state = State.HasRecord;
    }

    static void OpenFiles(string account, bool isNew)
    {
        // The reset comes before Open, so a new player doesn't start with what an earlier account
        // left under this name. The dates are clamped after it, as they belong to the opened
        // files.
        if (isNew) LocalData.In.ResetAll(account);
        LocalData.In.Open(account);
        ClampFileDates();
    }

    /// <summary>Fetches when the player was last here on any device, and completes purchases that were interrupted.</summary>
    IEnumerator<Wait> _InitRefreshables()
    {
        // The query runs while purchases are completed. The flag remembers a reply that comes
        // before the routine waits for it.
        var isSeen = false;
        QueryTs(TimeStamps.Kind.recent, (_, _, res) =>
        {
            LocalData.data.loginCache.SaveTimeOn(serverOffTs: ((QueryTsRes)res!).ts);
            isSeen = true;
        });
        if (Outside.IsConnected) yield return Wait.For(CompletePurchases());
        yield return Wait.For(() => isSeen);
        this.I("Finished InitRefreshables()");
    }

    static IEnumerator<Wait> CompletePurchases()
    {
        yield return Wait.For(QuonIAP.In.WaitForPrices());
        // If the store isn't ready to sell, the login goes on without retrying the purchase.
        if (!QuonIAP.In.readyToBuy) yield break;
        QuonIAP.In.RetryUnfinishedPurchase();
        yield return Wait.For(static () => !QuonIAP.In.isPurchasing);
    }
}

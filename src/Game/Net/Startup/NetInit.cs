namespace LanternMarch.Network;

/// <summary>
/// Prepares all that is online before anyone signs in: finds the network, the time and the backend to play on, and starts the publisher's
/// services. Whatever fails keeps the player in a dialog that tries again.
/// </summary>
public sealed partial class NetInit : SingletonMono<NetInit>, ILoggable
{
    public enum Status { NotInitialized = 0, WaitForStart = 1, InProgress = 2, Stopped = 3, Completed = 4 }

    public enum Result { NoError = 0, NeedMarket = 4, NeedLanguage = 8 }

    bool? _isLiveAds;

    /// <summary>Tools and tests choose Local, which skips all steps.</summary>
    public SvrKind svrKind { get; set; } = SvrKind.Firebase;

    public event Action? onComplete;

    /// <summary>Null until the service's configuration is loaded.</summary>
    public ConnectSettings? connectSettings { get; private set; }

    public Status status { get; private set; }
    public Result result { get; private set; }

    /// <summary>The player's country by his address; null until the web has answered.</summary>
    public TimeQuery.Country? country { get; private set; }

    public S3Route.Region selectedS3Region { get; private set; }
    public InternetReachabilityVerifier? internetReachabilityVerifier { get; private set; }
    public SeqProc seqProc { get; private set; } = null!;

    public ConnectSettings.Market market => connectSettings?.market ?? ConnectSettings.Market.None;
    public ConnectSettings.Stage stage => connectSettings?.stage ?? ConnectSettings.Stage.None;

    public Reach? internetStatus => internetReachabilityVerifier?.status;
    public bool isInternetConnected => internetStatus != Reach.Offline;
    public bool isInternetVerifying => internetStatus == Reach.PendingVerification;

    public event Action<Reach>? onInternetStatusChanged
    {
        add { if (internetReachabilityVerifier is { } verifier) verifier.statusChangedDelegate += value; }
        remove { if (internetReachabilityVerifier is { } verifier) verifier.statusChangedDelegate -= value; }
    }

    public static bool isCompleted => HasInstance && In.IsStatus(Status.Completed);
    public static bool isAllReady => isCompleted && In.result == Result.NoError;

    /// <summary>Players see real ads, not test ads.</summary>
    public static bool isLiveAds => HasInstance && In._isLiveAds == true;

    /// <summary>Real players play, and no test runs.</summary>
    public static bool IsRealLiveService() => AppMan.IS_FINAL_BUILD && isAllReady && In.stage == ConnectSettings.Stage.live;

    public string LogPrefix() => Dbg.Prefix("Svr", "NetInit");

    public bool IsStatus(Status status) => this.status == status;

    public void SetStatus(Status? status, Result? result)
    {
        (this.status, this.result) = (status ?? this.status, result ?? this.result);
        if (IsStatus(Status.Completed)) onComplete?.Invoke();
    }

    /// <summary>Starts, or starts again from the first step.</summary>
    public void Ignite()
    {
        (_isLiveAds, connectSettings) = (null, null);
        if (svrKind == SvrKind.Local) SetStatus(Status.Completed, Result.NoError);
        else if (svrKind == SvrKind.Firebase) StartProcess();
    }

    public void StartProcess()
    {
        this.L("NetInit StartProcess...");
        SetStatus(Status.InProgress, Result.NoError);
        connectSettings = null;
        seqProc.Play(onEnd: () => SetStatus(Status.Completed, Result.NoError));
    }

    public void StartProcess(ConnectSettings.Market market)
    {
        SaveMarket(market);
        StartProcess();
    }

    public void StopProcess(Result result) => SetStatus(Status.Stopped, result);

    /// <summary>The backend's name in the player's account; empty without a hosted one.</summary>
    public string MakeServerIdentifier() => (connectSettings as FirebaseConnectSettings)?.projectId ?? "";

    /// <summary>For the corner of the title: the market's code and, except in the live game, the stage.</summary>
    public string MakeServerDisplayStr() =>
        ConnectSettings.MakeMarketCode(market) + (stage == ConnectSettings.Stage.live ? "" : $"({stage})");

    protected override void OnAwake()
    {
        if (Outside.IsConnected) FindWeb();
        seqProc = Object.GetAdd<SeqProc>();
        AddSteps();
        SetStatus(Status.WaitForStart, Result.NoError);
    }

    /// <summary>The services for time and country are settings of the device: the game brings no address and no key.</summary>
    void FindWeb()
    {
        internetReachabilityVerifier = Object.GetAdd<InternetReachabilityVerifier>();
        TimeQuery.Services = new()
        {
            Zones = Settings.Current.GetText("time.zones", "https://time.invalid"),
            Key = Settings.Current.GetText("time.key"),
            Echo = Settings.Current.GetText("time.echo", "https://echo.invalid"),
            Get = ResourceLoader.In.RequestWebStr,
        };
    }
}

namespace LanternMarch;

/// <summary>The device's own game service, which signs the player in without asking him for an account.</summary>
public sealed class GameServiceMan : SingletonMono<GameServiceMan>, ILoggable
{
    const float SecondsAfterReturn = 0.15f, SecondsToAnswer = 10;

    public enum Status { None = 0, InProgress = 1, Failed = 2, SignedIn = 3 }

    Status _status;
    GameService? _gameService;

    public static Status status { get => In._status; set => In._status = value; }
    public static GameService? gameService { get => In._gameService; set => In._gameService = value; }

    public static bool isInProgress => status == Status.InProgress;
    public static bool isStandby => CheckSignedIn();
    public static bool CheckSignedIn() => gameService?.CheckSignedIn() == true;

    public string LogPrefix() => Dbg.Prefix("GameService");

    protected override void OnAwake()
    {
        _gameService = new GooglePlayNative();
        _gameService.Init();
        AppMan.AddSleepOutHandler(_ => AppMan.In.DelayedCall(() => CheckSignOutExternal(), SecondsAfterReturn));
    }

    /// <summary>The player may have to answer something.</summary>
    public void Login(Action<bool>? onLogin)
    {
        if (SkipLogin())
        {
            onLogin?.Invoke(true);
            return;
        }
        _status = Status.InProgress;
        _gameService!.Login(res =>
        {
            OnLoginCompleted(res);
            onLogin?.Invoke(res);
        });
    }

    /// <summary>The game's start waits for this, so no answer in time counts as a failure.</summary>
    public void LoginSilent()
    {
        if (SkipLogin()) return;
        _status = Status.InProgress;
        _gameService!.LoginSilent(this.InTime(SecondsToAnswer, false, OnLoginCompleted));
    }

    public void Logout(Action<bool>? onRes)
    {
        if (!CheckSignedIn()) onRes?.Invoke(true);
        else
            _gameService!.Logout(succeeded =>
            {
                if (succeeded) _status = Status.None;
                onRes?.Invoke(succeeded);
            });
    }

    /// <summary>Answers with what proves the player to the backend; null while he is signed out.</summary>
    public void RequestCredentials(Action<object?> onCredential)
    {
        if (CheckSignedIn()) _gameService!.RequestCredentials(onCredential);
        else onCredential(null);
    }

    public static void ShowAchievements() => gameService?.ShowAchievements();

    /// <summary>The player may have signed out while the game was in the background.</summary>
    public bool CheckSignOutExternal()
    {
        if (_status != Status.SignedIn || CheckSignedIn()) return false;
        Network.NetAuth.In.OnSignOutExternal(_gameService!.authKind);
        return true;
    }

    bool SkipLogin()
    {
        if (!CheckSignedIn()) return false;
        this.L("Login skipped! - Already Logged in.");
        return true;
    }

    void OnLoginCompleted(bool res) => _status = res ? Status.SignedIn : Status.Failed;
}

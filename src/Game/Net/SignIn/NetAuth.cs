using LanternMarch.UI;
using static LanternMarch.StringTools;

namespace LanternMarch.Network;

/// <summary>Signs the player in with the platform, the backend and the publisher, one after the other.</summary>
public sealed partial class NetAuth : SingletonMono<NetAuth>, ILoggable
{
    public enum Status { NotInitialized = 0, WaitForStart = 1, InProgress = 2, Completed = 3 }

    const string RECENT_AUTH_SAVEKEY = "Auth.Recent";

    SeqProc seqProc = null!;

    /// <summary>The sign-in in effect; null before the first one.</summary>
    public Auth? currentAuth { get; private set; }

    public AuthKind currentAuthKind => currentAuth?.authKind ?? AuthKind.NoAuth;
    public Status status { get; private set; }

    /// <summary>An attempt has ended, whatever its result, and none is under way.</summary>
    public static bool isCompleted => HasInstance && In.IsStatus(Status.Completed);

    public static bool isAuthenticated => HasInstance && In.currentAuth is { isAuthenticated: true };
    public static bool isAllReady => isCompleted && isAuthenticated;

    public string LogPrefix() => Dbg.Prefix("Svr", "Auth");

    protected override void OnAwake()
    {
        seqProc = Object.GetAdd<SeqProc>();
        SetStatus(Status.WaitForStart);
    }

    public bool IsStatus(Status status) => this.status == status;
    public void SetStatus(Status status) => this.status = status;

    public bool IsAuth(AuthKind kind) => isAuthenticated && currentAuthKind == kind;
    public AuthFirebase? GetAuthFirebase() => currentAuth as AuthFirebase;
    public bool? HasLinked(AuthKind kind) => GetAuthFirebase()?.HasLinked(kind);
    public int LinkedCount() => GetAuthFirebase()?.LinkedCount() ?? 0;

    /// <summary>Begins an attempt to sign in; only one may run at a time. With link, the signed-in user gets the account instead.</summary>
    public void StartAuth(AuthKind authKind, bool link, Action<TryRes>? onCompleted) =>
        new TryAuth(this, authKind, link, onCompleted).StartAuth();

    /// <summary>Signs in with the kind used last. False if none is known: always, as <see cref="LoadRecentAuthKind"/> says.</summary>
    public bool StartRecentAuth()
    {
        if (LoadRecentAuthKind() is not { } kind || kind == AuthKind.NoAuth) return false;
        StartAuth(kind, link: false, null);
        return true;
    }

    /// <summary>Only logs the kind used last, and returns null: each start finds out again who plays.</summary>
    public static AuthKind? LoadRecentAuthKind()
    {
        var stored = Settings.Current.GetText(RECENT_AUTH_SAVEKEY);
        In.L("Loaded Recent Auth: {0}", stored == "" ? "" : $"{Auth.GetAuthKind(stored)}");
        return null;
    }

    /// <summary>Null forgets it.</summary>
    public static void SaveRecentAuthKind(AuthKind? kind)
    {
        if (kind == null) Settings.Current.Remove(RECENT_AUTH_SAVEKEY);
        else Settings.Current.Set(RECENT_AUTH_SAVEKEY, $"{kind}");
        In.L("Saved Recent Auth: {0}", kind);
    }

    public void SetCurrentAuth(Auth newAuth)
    {
        if (newAuth.authKind != AuthKind.NoAuth) SaveRecentAuthKind(newAuth.authKind);
        currentAuth = newAuth;
    }

    public static void LockScreen(bool isOn, string? text) => WebLoading.Show(isOn).StatusText(text);

    public static void ShowLoginSuccess() => ShortMsg.Show(ToLangSys(501210));

    public static void ShowLoginFailed(AuthKind kind, bool shortMsg)
    {
        var text = string.Format(ToLangSys(502160), Auth.GetAuthLang(kind));
        if (shortMsg) ShortMsg.Show(text);
        else PopupMsg.Notice(text);
    }
}

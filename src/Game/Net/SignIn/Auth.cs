using static LanternMarch.StringTools;

namespace LanternMarch.Network;

public enum AuthKind { NoAuth = 0, Guest = 1, GameCenter = 2, GooglePlay = 3, Facebook = 4, Email = 5, Max = 6 }

public enum AuthStatus { None = 0, InProgress = 1, Failed = 2, Authenticated = 3 }

public enum AuthRes
{
    Success = 0,
    Failed = 1,

    /// <summary>The identity belongs to another user already.</summary>
    NeedSwitching = 2,
}

/// <summary>Signs in to the backend with one kind of account. An object serves one attempt.</summary>
public abstract partial class Auth : ILoggable
{
    public delegate void ResultCB(AuthRes authRes);

    /// <summary>param is what the kind needs, if anything. With link, the present user gets the account instead of a sign-in.</summary>
    public sealed record AuthParam(object? param, bool link, ResultCB? onCompleted);

    public virtual string userId { get; protected set; } = "";
    public abstract AuthKind authKind { get; }

    public AuthStatus status { get; private set; }
    public AuthRes authRes { get; private set; }
    public object? lastAuthError { get; protected set; }
    protected AuthParam? initParam { get; private set; }

    public bool isAuthenticated => status == AuthStatus.Authenticated;
    public bool isAuthenticatedGuest => isAuthenticated && authKind == AuthKind.Guest;
    public bool isStoreAuth => IsStoreAuth(authKind);
    public bool isSocialAuth => IsSocialAuth(authKind);
    public string authKindName => GetAuthLang(authKind);
    public string authKindCode => GetAuthCode(authKind);

    public virtual string LogPrefix() => Dbg.Prefix("Auth");

    /// <summary>Null for a value that is no kind of sign-in.</summary>
    public static Auth? Create(AuthKind kind) => kind switch
    {
        AuthKind.NoAuth => new AuthLocal(),
        AuthKind.Guest => new AuthGuest(),
        AuthKind.GooglePlay => new AuthGooglePlay(),
        AuthKind.GameCenter => new AuthGameCenter(),
        AuthKind.Facebook => new AuthFacebook(),
        AuthKind.Email => new AuthEmail(),
        _ => null,
    };

    public void StartAuth(AuthParam param)
    {
        (initParam, lastAuthError, status) = (param, null, AuthStatus.InProgress);
        StartAuth();
    }

    protected abstract void StartAuth();

    public virtual void Logout() { }

    public void NotifyResult(AuthRes authRes)
    {
        this.authRes = authRes;
        status = authRes == AuthRes.Success ? AuthStatus.Authenticated : AuthStatus.Failed;
        var tell = initParam?.onCompleted;
        initParam = null;
        tell?.Invoke(authRes);
    }
}

/*
 * Gives callers one way to log in, log out and fetch credentials, whatever the platform's game
 * service. The public methods log and pass the work to the underscored virtual ones, which a
 * subclass such as GooglePlayNative overrides and which answer through a callback. The base
 * versions answer at once, so a login without a real service fails instead of hanging.
 * GameServiceMan holds the instance and keeps the login status.
 */
using LanternMarch.Network;

namespace LanternMarch;

/// <summary>Base of a platform's game service. By itself it signs nobody in.</summary>
public class GameService(GameService.Kind serviceKind) : ILoggable
{
    public enum Kind { None = 0, GooglePlay = 1, GameCenter = 2 }

    /// <summary>Gets whether the operation succeeded, and if not, why.</summary>
    protected delegate void ResponseHandler(bool success, string error);

    /// <summary>
    /// Has to fit the service that GameServiceMan creates in OnAwake(), because NetAuth.Logout()
    /// and Auth.IsSupported() go by this value.
    /// </summary>
    public static Kind BuiltInKind => Kind.GooglePlay;
    public static AuthKind BuiltInAuthKind => ConvAuthKind(BuiltInKind);
    public static string BuiltInAuthKindLang => Auth.GetAuthLang(BuiltInAuthKind);

    public Kind serviceKind { get; } = serviceKind;
    public AuthKind authKind => ConvAuthKind(serviceKind);

    public virtual string localUserId => "";
    public virtual string localUserName => "";

    public virtual string LogPrefix() => Dbg.Prefix("GameService", $"{serviceKind}");

    public static AuthKind ConvAuthKind(Kind kind) => kind switch
    {
        Kind.GooglePlay => AuthKind.GooglePlay,
        Kind.GameCenter => AuthKind.GameCenter,
        _ => AuthKind.NoAuth,
    };

    public virtual void Init() { }
    public virtual void Finish() { }
    public virtual bool CheckSignedIn() => false;
    public virtual void ShowAchievements() { }
    public virtual void SubmitAchievement(string id, int addCount, int curStep, int totalStep) { }
    public virtual void ShowLeaderboard(string? lbId) { }
    public virtual void SubmitScore(string lbId, long point) { }

    /// <summary>
    /// An override has to call onRes on success and failure alike: the game service step of a
    /// sign-in goes on only from that answer.
    /// </summary>
    protected virtual void _SignIn(ResponseHandler onRes) => onRes(false, "");
    protected virtual void _SignInSilent(ResponseHandler onRes) => onRes(false, "");
    protected virtual void _SignOut(ResponseHandler onRes) => onRes(true, "");
    /// <summary>
    /// Null stands for no credential, which AuthFirebase.Enter() turns into a failed sign-in.
    /// </summary>
    protected virtual void _RequestCredentials(Action<object?> onRes) => onRes(null);

    public void Login(Action<bool> onLogin)
    {
        if (CheckSignedIn())
        {
            this.L("Skip login - Already logged in '{0}'.", serviceKind);
            onLogin(true);
            return;
        }
        this.L("Login to '{0}'...", serviceKind);
        _SignIn((success, error) => OnLoginRes(success, error, onLogin));
    }

    /// <summary>
    /// Unlike Login(), this doesn't check whether the player is signed in already;
    /// GameServiceMan.LoginSilent() does so before calling.
    /// </summary>
    public void LoginSilent(Action<bool> onLogin) => _SignInSilent((success, error) => OnLoginRes(success, error, onLogin));

    public void Logout(Action<bool> onRes)
    {
        this.L("Logout...");
        _SignOut((success, error) =>
        {
            this.L("Logout finished - res:{0}, error:{1}", success, error);
            onRes(success);
        });
    }

    public void RequestCredentials(Action<object?> onCredential)
    {
        this.L("Sending request to Load External Auth Credentials.");
        _RequestCredentials(onCredential);
    }

    public void LogUserInfo() => this.L("Signed in User - Id: {0}, Name: {1}", localUserId, localUserName);

    /// <summary>
    /// The error text ends in the log; the caller learns only whether the login worked.
    /// </summary>
    void OnLoginRes(bool success, string error, Action<bool> onLogin)
    {
        if (success) LogUserInfo();
        else this.L("Connection Failed! - error : {0}", error);
        onLogin(success);
    }
}

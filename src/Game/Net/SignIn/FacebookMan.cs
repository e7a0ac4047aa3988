using LanternMarch.Network;

namespace LanternMarch;

/// <summary>The social network that a player may sign in with.</summary>
public sealed class FacebookMan : SingletonMono<FacebookMan>, ILoggable
{
    const float SecondsAfterReturn = 0.15f;

    /// <summary>The player signed in from the game, and didn't sign out in it.</summary>
    public bool hasSignedIn { get; private set; }

    static ISocialNetwork Sdk => Outside.In.Social;

    public string LogPrefix() => Dbg.Prefix("Facebook");

    protected override void OnAwake()
    {
        if (Sdk.IsInitialized) Sdk.Activate();
        else
        {
            this.L("Initialize the Facebook SDK");
            Sdk.Init(OnInitialized, OnGameShown);
        }
        AppMan.AddSleepOutHandler(_ =>
        {
            if (Sdk.IsInitialized) Sdk.Activate();
            AppMan.In.DelayedCall(() => CheckSignOutExternal(), SecondsAfterReturn);
        });
    }

    public bool IsLoggedIn() => Sdk.AccessToken != null;
    public string? GetAccessToken() => Sdk.AccessToken;

    public void LoginWithReadPermissions(Action<bool> onResult) => Sdk.SignIn(["public_profile", "email"], () =>
    {
        hasSignedIn = IsLoggedIn();
        onResult(hasSignedIn);
    });

    /// <summary>Does nothing while the player isn't signed in.</summary>
    public void LogAppEvent(string eventName, DicStr? eventVals)
    {
        if (IsLoggedIn()) Outside.In.Events.Write("facebook", eventName, eventVals);
    }

    public void LogOut()
    {
        if (!IsLoggedIn()) return;
        Sdk.SignOut();
        hasSignedIn = false;
    }

    /// <summary>The player may have signed out elsewhere while the game was in the background.</summary>
    public bool CheckSignOutExternal()
    {
        if (!hasSignedIn || IsLoggedIn()) return false;
        NetAuth.In.OnSignOutExternal(AuthKind.Facebook);
        return true;
    }

    void OnInitialized()
    {
        if (!Sdk.IsInitialized)
        {
            this.L("Failed to Initialize the Facebook SDK");
            return;
        }
        Sdk.Activate();
        Analy.In.OnReadyFacebook();
    }

    static void OnGameShown(bool isShown)
    {
        AppMan.SetIgnoreSleep(!isShown);
        Time.Scale = isShown ? 1 : 0;
    }
}

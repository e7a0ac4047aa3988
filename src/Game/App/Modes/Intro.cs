using System.Globalization;
using LanternMarch.Network;
using LanternMarch.UI;

namespace LanternMarch.GM;

/// <summary>
/// Starts the network and signs the player in, without a question if the device's game service knows him. Guests are asked once a day
/// whether they want an account.
/// </summary>
public sealed class Intro : GameMode
{
    const string ASKLOGIN_PREFKEY = "Account.lastAskedTime";

    protected override void Awake() => Title.Open();
    protected override void Start() => StartRoutine(Begin());

    IEnumerator<Wait> Begin()
    {
        WebLoading.Show(true);
        NetInit.In.Ignite();
        Title.In.Follow(NetInit.In.seqProc, Kit.Say("Looking for the way down", "내려가는 길을 찾는 중"), 0, 0.5f);
        yield return Wait.For(static () => NetInit.isCompleted && !GameServiceMan.isInProgress);
        Title.In.SetVersionInfo();
        Analy.In.LogFirstLogin();
        if (StartAuth()) yield return Wait.For(static () => NetAuth.isCompleted);
        Title.In.SetAuthInfo();
        WebLoading.Show(false);
        CheckFinal();
    }

    /// <summary>False if the player must choose an account first.</summary>
    static bool StartAuth()
    {
        if (NetAuth.In.StartRecentAuth()) return true;
        if (!GameServiceMan.CheckSignedIn()) return false;
        NetAuth.In.StartAuth(GameServiceMan.gameService!.authKind, link: false, null);
        return true;
    }

    /// <summary>Goes on to the login, or opens the choice of accounts, and comes back here when that closes.</summary>
    public void CheckFinal()
    {
        // The player left the game, and the popup closed with it.
        if (IsDestroyed) return;
        var isGuest = NetAuth.In.IsAuth(AuthKind.Guest);
        if (isGuest ? !CheckAskLogin() : NetAuth.isAllReady)
        {
            GoPlay();
            return;
        }
        SaveAskLogin();
        if (UIID.Pop_Account.Open(isGuest) is { } popup) popup.onCloseOnce += CheckFinal;
        else GoPlay();
    }

    /// <summary>At most once a day.</summary>
    public static bool CheckAskLogin() =>
        !long.TryParse(Settings.Current.GetText(ASKLOGIN_PREFKEY), CultureInfo.InvariantCulture, out var last)
        || Now - last >= TimeTools.ONE_DAY_MIL;

    public static void SaveAskLogin() => Settings.Current.Set(ASKLOGIN_PREFKEY, $"{Now}");

    static long Now => ConvertJsTime.ToJsTime(Time.UtcNow);

    public static void GoPlay()
    {
        Analy.In.LogFirstLoginSucc();
        AdsMan.In.Init();
        SceneMan.In.ChangeScene(SceneKind.Login, new Login.Param(Login.StartMode.Initial));
    }

    /// <summary>Logs in again, for a scene that needs a record.</summary>
    public static IEnumerator<Wait> PreLogin()
    {
        if (Client.In.isActivated)
        {
            Client.In.Logout();
            yield return Wait.NextFrame;
        }
        yield return ServerMan.In.WaitForServerReady();
        Client.In.Login();
    }
}

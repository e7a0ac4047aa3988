using LanternMarch.UI;
using static LanternMarch.StringTools;

namespace LanternMarch.Network;

// Signing out ends the game: the next start finds out who plays.
public sealed partial class NetAuth
{
    /// <summary>For when the player was signed out outside the game: tells him, and ends the game.</summary>
    public void OnSignOutExternal(AuthKind kind)
    {
        this.L("OnSignOutExternal: {0}", kind);
        SignOut();
        LockScreen(true, null);
        AppMan.In.PauseGamePlay(true);
        PopupMsg.Confirm(PopupMsg.NOTICE, $"{string.Format(ToLang(23600), Auth.GetAuthLang(kind))}\n{ToLang(23610)}", Quit);
    }

    /// <summary>Asks the player first.</summary>
    public void Logout(AuthKind kind) => PopupMsg.ConfirmCancel(PopupMsg.NOTICE, $"{ToLang(23130)}\n{ToLang(23140)}", () =>
    {
        this.L("User Selected Logout: {0}", kind);
        AppMan.In.PauseGamePlay(true);
        LockScreen(true, null);
        if (kind == GameService.BuiltInAuthKind) GameServiceMan.In.Logout(_ => SignOutAndQuit());
        else SignOutAndQuit();
    });

    public void SignOutAndQuit()
    {
        SignOut();
        Quit();
    }

    static void SignOut()
    {
        // Before the sign-out, as nothing can be saved after it.
        ServerMan.In.Flush();
        SaveRecentAuthKind(AuthKind.NoAuth);
        AuthFirebase.firebaseAuth.Out();
    }

    static void Quit() => AppMan.In.FinishGame(GM.Logout.Mode.Quit);
}

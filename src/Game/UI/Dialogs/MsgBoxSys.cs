/*
 * Puts together the translated texts of each dialog and hands the caller's action on, either to
 * PopupMsg or to an alert of Native.In. For the notices through PopupMsg, the action also decides
 * how they behave: with one, only the button closes them and later dialogs can't replace them;
 * with null, a click beside them or the back key is enough.
 */
using static LanternMarch.StringTools;

namespace LanternMarch.UI;

/// <summary>The dialogs about network and accounts.</summary>
public static class MsgBoxSys
{
    public static void InternetDisconnected(Action? onClickRetry) =>
        PopupMsg.Notice($"{ToLangSys(13110)}\n{ToLangSys(13120)}", ToLangSys(1130), onClickRetry);

    public static void ServiceDisconnected(Action? onComplete) =>
        PopupMsg.Notice($"{ToLangSys(502150)}\n{ToLangSys(503120)}", onComplete);

    public static void AlreadyLoggedIn(Action? onComplete) => PopupMsg.Notice(ToLangSys(502145), ToLangSys(1140), onComplete);

    public static void LoginFailed(string authKindStr, Action? onComplete) => Native.In.Alert(
        ToLangSys(501110), $"{string.Format(ToLangSys(502160), authKindStr)} {ToLangSys(503130)}", ToLangSys(1130), onComplete);

    public static void ServerCheck(Action? onComplete) => Native.In.AlertConfirm(ToLangSys(12110), ToLangSys(12130), onComplete);

    public static void GameIsUpdated(Action? onComplete) => Native.In.Alert(PopupMsg.NOTICE, ToLang(23010), ToLang(23020), onComplete);

    /// <summary>
    /// The cancel button is lit. onCancel also runs if another dialog takes this one's place, not
    /// only on a press.
    /// </summary>
    public static void ConfirmSwitchAuth(Action? onConfirm, Action? onCancel = null) =>
        PopupMsg.ConfirmCancel(PopupMsg.NOTICE, $"{ToLangSys(502170)}\n{ToLangSys(504130)}", onConfirm, onCancel);

    /// <summary>The account has a saved game of its own: the game restarts to go on with that.</summary>
    public static void OtherProcessionWaits() => PopupMsg.Notice(ToLang(23620), static () => AppMan.In.FinishGame(GM.Logout.Mode.Restart));

    public static void CannotLinkAuth() => PopupMsg.Notice($"{ToLangSys(502170)}\n{ToLangSys(502190)}");
}

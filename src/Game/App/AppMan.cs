using LanternMarch.Network;
using LanternMarch.UI;

namespace LanternMarch;

/// <summary>Manages what concerns the whole program: pauses, locks, the background, the back key and the end.</summary>
public sealed partial class AppMan : SingletonMono<AppMan>, ILoggable
{
    /// <summary>Fixed, as there is no editor and one kind of build: code that asks behaves as in the released game.</summary>
    public const bool IS_VAKT_EDITOR = false, IS_DEVICE = true, IS_FINAL_BUILD = true;

    /// <summary>A developer plays: see <see cref="GM.Logo"/>.</summary>
    public bool devMode { get; private set; }

    public bool? isFirstPlay { get; set; }

    /// <summary>Null for tools and tests.</summary>
    public CrashReporter? crashReporter { get; private set; }

    public string LogPrefix() => Dbg.Prefix("App");

    public void SetDevMode(bool isOn) => devMode = isOn;

    protected override void OnAwake()
    {
        this.L("Build ver {0}", AppSettings.In.version);
        World.Current.Input.Back += OnBack;
    }

    /// <summary>The topmost thing answers: a dialog, a popup, or a page with a way back. On the field it asks whether to end the game.</summary>
    void OnBack()
    {
        if (AdsMan.In.isShowing) return;
        // Dialogs first, as the store may ask something while the game waits for it.
        if (PopupMsg.activated) PopupMsg.In.OnClickBlind();
        else if (WebLoading.activated) return;
        else if (UICanvas.main?.GetLastToStay() is not { } screen) return;
        else if (screen.uiOpt.HasVal(UIOpt.Popup)) screen.Close();
        else if (screen.Object.FindAllDown<AndroidBackReceiver>() is [.., var receiver]) receiver.OnClickBack();
        else if (screen.uiName == UIDef.GetName(UIID.Pan_Stage)) ReallyQuit();
    }

    void ReallyQuit() =>
        PopupMsg.DialogYesNo(PopupMsg.NOTICE, StringTools.ToLang(22200), () => FinishGame(GM.Logout.Mode.Quit));

    /// <summary>Only for the game that players play, as a crash report ends it. Tools and tests want to go on after a failure.</summary>
    public void StartCrashReports()
    {
        crashReporter = CrashReporter.StartCrashReporter(
            Object, AppSettings.In.appTitle, CrashReporter.eCrashWriteType.EWRITEFILE, AppSettings.In.version, "", "", "",
            CrashReporter.eExceptionType.Exception);
        // Who gets the reports is a setting of the device: the game brings no address.
        if (Settings.Current.GetText("crashreporter") is { Length: > 0 } config) crashReporter!.SetCrashReporter(config);
        crashReporter!.SendUnreportedCrashReport();
    }

    /// <summary>Names the player for crash reports.</summary>
    public void CollectUserInfomation(string displayName, string shortId) => crashReporter?.SetUserInfomation(
        shortId, NetAuth.isAllReady ? NetAuth.In.currentAuth!.userId : "", displayName, "");

    /// <summary>Ends play, saves, and goes on as the mode says: to the login, or out.</summary>
    public void FinishGame(GM.Logout.Mode logoutMode)
    {
        PauseGamePlay(true);
        Tweens.PauseAll();
        Logic_Dialog.In.StopDialog();
        Logic_Fever.In.StopFever();
        TAssetMan.In.Flush(sync: false);
        World.Current.Scenes.Find<GM.GameMode>()?.Finish();
        SceneMan.In.ChangeScene(SceneKind.Logout, logoutMode);
    }

    public void DelayedCall(Action? callback, float delaySec) => StartRoutine(CallAfter(Wait.Seconds(delaySec), 1, callback));
    public void DelayedCall(Action? callback, int frame) => StartRoutine(CallAfter(Wait.NextFrame, frame, callback));

    static IEnumerator<Wait> CallAfter(Wait wait, int times, Action? callback)
    {
        for (; times > 0; times--) yield return wait;
        callback?.Invoke();
    }
}

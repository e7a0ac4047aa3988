using LanternMarch.UI;

namespace LanternMarch;

/// <summary>What holds for the whole program: pauses, locks, and the back key, which nothing else watches.</summary>
public sealed partial class AppMan : SingletonMono<AppMan>, ILoggable
{
    public string LogPrefix() => Dbg.Prefix("App");

    protected override void OnAwake() => World.Current.Input.Back += OnBack;

    /// <summary>The topmost thing answers: a dialog, a popup, or a page with a way back. On the field it asks whether to end the game.</summary>
    void OnBack()
    {
        if (WebLoading.activated) return;
        if (PopupMsg.activated) PopupMsg.In.OnClickBlind();
        else if (UICanvas.main?.GetLastOpened() is not { } screen) return;
        else if (screen.uiOpt.HasVal(UIOpt.Popup)) screen.Close();
        else if (screen.Object.FindDown<AndroidBackReceiver>() is { } receiver) receiver.OnClickBack();
        else if (screen.uiName == UIDef.GetName(UIID.Pan_Stage)) ReallyQuit();
    }

    void ReallyQuit() => PopupMsg.DialogYesNo(PopupMsg.NOTICE, StringTools.ToLang(22200), World.Current.Quit).SetModal(false, 0);
}

using LanternMarch.UI;

namespace LanternMarch;

/// <summary>What differs from platform to platform. Here its alerts are the game's own dialogs.</summary>
public abstract class Native : ILoggable
{
    public const int SYSLANG_CONFIRM = 1110, SYSLANG_CANCEL = 1120, SYSLANG_YES = 1150, SYSLANG_NO = 1160;

    static readonly WorldLocal<Native> instance = new(static () => new NativeVakt());

    public static Native In => instance.Value;

    public virtual string LogPrefix() => Dbg.Prefix(GetType().Name);

    public abstract void Alert(string title, string content, string button, Action? onClick);
    public abstract void Dialog(string title, string content, Action<int>? onComplete, params string[] buttons);

    public void AlertConfirm(string title, string content, Action? onComplete) =>
        Alert(title, content, StringTools.ToLangSys(SYSLANG_CONFIRM), onComplete);

    public void DialogConfirmCancel(string title, string content, Action? onConfirm, Action? onCancel) =>
        Dialog(title, content, idx => (idx == 0 ? onConfirm : onCancel)?.Invoke(),
            StringTools.ToLangSys(SYSLANG_CONFIRM), StringTools.ToLangSys(SYSLANG_CANCEL));
}

sealed class NativeVakt : Native
{
    public override void Alert(string title, string content, string button, Action? onClick) =>
        PopupMsg.DialogOne(title, content, button, onClick);

    public override void Dialog(string title, string content, Action<int>? onComplete, params string[] buttons) =>
        PopupMsg.Dialog(title, content, onComplete, buttons);
}

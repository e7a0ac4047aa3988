namespace LanternMarch.UI;

// The usual dialogs.
public sealed partial class PopupMsg
{
    public static string NOTICE => StringTools.ToLang(21090);
    public static string WARRNING => StringTools.ToLang(21100);
    public static string CONFIRM => StringTools.ToLang(21000);
    public static string CANCEL => StringTools.ToLang(21010);
    public static string YES => StringTools.ToLang(21020);
    public static string NO => StringTools.ToLang(21030);

    public static Param Set(string title, string msg, Action<int>? onClick, params string[] buttons) => new(title, msg, onClick, buttons);

    public static PopupMsg Dialog(string title, string msg, Action<int>? onClick, params string[] buttons) =>
        In.Open(Set(title, msg, onClick, buttons));

    /// <summary>Without onClick, it can also be closed by a click beside it or with the back key.</summary>
    public static PopupMsg DialogOne(string title, string msg, string button, Action? onClick) =>
        In.Open(Set(title, msg, onClick == null ? null : _ => onClick(), button) with { isModal = onClick != null });

    public static PopupMsg Confirm(string title, string msg, Action? onClick = null) => DialogOne(title, msg, CONFIRM, onClick);
    public static PopupMsg Notice(string msg, string button, Action? onClick = null) => DialogOne(NOTICE, msg, button, onClick);
    public static PopupMsg Notice(string msg, Action? onClick = null) => Notice(msg, CONFIRM, onClick);

    public static PopupMsg DialogYesNo(string title, string msg, Action? onClickYes, Action? onClickNo = null) =>
        Ask(title, msg, NO, YES, onClickYes, onClickNo);

    public static PopupMsg ConfirmCancel(string title, string msg, Action? onConfirm, Action? onCancel = null) =>
        Ask(title, msg, CANCEL, CONFIRM, onConfirm, onCancel);

    /// <summary>The "no" stands first, is lit, and is also what the back key and a click beside the question answer.</summary>
    internal static PopupMsg Ask(string title, string msg, string no, string yes, Action? agreed, Action? refused) =>
        In.Open(Set(title, msg, idx => (idx == 1 ? agreed : refused)?.Invoke(), no, yes) with { isModal = false });
}

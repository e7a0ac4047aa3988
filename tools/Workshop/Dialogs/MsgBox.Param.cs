/*
 * Describes a message box before it is opened: its texts, icon, buttons, animations and the way it
 * closes. The static methods each return a filled Param, which the caller may still change and
 * then opens. Those that take separate actions for the answers go through Ask, which folds them
 * into the single buttonCB that the box calls.
 */
namespace LanternMarch.UI;

public sealed partial class MsgBox
{
    public enum AniType { Default = 0, None = 1, Fade = 2, Elastic = 3 }

    public enum IconType { None = 0, Warning = 1, Confirm = 2 }

    /// <summary>
    /// The low digit holds the buttons that agree, the next one those that refuse. ConfirmCancel is
    /// 0x01 | 0x10 = 0x11 and YesNo is 0x02 | 0x20 = 0x22, so ShowButtons can test each button by
    /// its flag.
    /// </summary>
    [Flags]
    public enum ButtonType { None = 0, Confirm = 1, Yes = 2, Cancel = 0x10, No = 0x20, ConfirmCancel = 0x11, YesNo = 0x22 }

    /// <summary>What a box says and asks. It opens the box, too.</summary>
    public sealed class Param : AParam<MsgBox>
    {
        public string? title, msg;
        public IconType icon;
        public ButtonType button;
        public Action<ButtonType>? buttonCB;
        public AniType openAni = AniType.Elastic, closeAni = AniType.Fade;
        public bool holdGamePlay, ignoreClickBlind;

        /// <summary>Whether the box closes by itself, after autoCloseTime in seconds.</summary>
        public bool autoClose;
        public float autoCloseTime;

        /// <summary>Doesn't open the box while another one is open.</summary>
        public bool onlyOnce;

        /// <summary>
        /// Gives null without a canvas, or when onlyOnce finds a box already open, so callers must
        /// expect to get no box.
        /// </summary>
        public override MsgBox? Open(UICanvas? canvas) =>
            canvas == null || onlyOnce && canvas.IsOpened(UIID.MsgBox) ? null : canvas.Open(UIID.MsgBox, this) as MsgBox;
    }

    public static Param Set(string? title, string? msg, ButtonType buttonType, Action<ButtonType>? buttonCB, IconType iconType) =>
        new() { title = title, msg = msg, button = buttonType, buttonCB = buttonCB, icon = iconType };

    public static Param SetOkConfirm(string? title, string? msg, Action? onConfirm = null) =>
        Ask(title, msg, ButtonType.Confirm, IconType.Confirm, onConfirm);

    public static Param SetOkConfirmCancel(string? title, string? msg, Action? onConfirm = null, Action? onCancel = null) =>
        Ask(title, msg, ButtonType.ConfirmCancel, IconType.Confirm, onConfirm, onCancel);

    public static Param SetWarnConfirm(string? title, string? msg, Action? onConfirm = null) =>
        Ask(title, msg, ButtonType.Confirm, IconType.Warning, onConfirm);

    public static Param SetWarnConfirmCancel(string? title, string? msg, Action? onConfirm = null, Action? onCancel = null) =>
        Ask(title, msg, ButtonType.ConfirmCancel, IconType.Warning, onConfirm, onCancel);

    public static Param SetYesNo(string? title, string? msg, Action? onClickYes = null, Action? onClickNo = null) =>
        Ask(title, msg, ButtonType.YesNo, IconType.Confirm, onClickYes, onClickNo);

    public static Param SetModal(string? title, string? msg, ButtonType buttonType, Action<ButtonType>? buttonCB, IconType iconType)
    {
        var param = Set(title, msg, buttonType, buttonCB, iconType);
        param.holdGamePlay = true;
        return param;
    }

    public static Param SetAutoClose(float duration, string? title, string? msg, IconType iconType, bool onlyOnce)
    {
        // There are no buttons and no callback here, so nobody is told when the time is up. A
        // click beside the box can still close it earlier.
        var param = Set(title, msg, ButtonType.None, null, iconType);
        (param.autoClose, param.autoCloseTime, param.onlyOnce) = (true, duration, onlyOnce);
        return param;
    }

    /// <summary>
    /// Whatever isn't Confirm or Yes counts as a refusal. A click beside a yes-or-no box sends
    /// Cancel, which it has no button for, and still runs the action for "no". With one button,
    /// refused is null and such a click just closes the box.
    /// </summary>
    static Param Ask(string? title, string? msg, ButtonType buttons, IconType icon, Action? agreed, Action? refused = null) =>
        Set(title, msg, buttons, pressed => (pressed is ButtonType.Confirm or ButtonType.Yes ? agreed : refused)?.Invoke(), icon);
}

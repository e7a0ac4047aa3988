/*
 * Runs a message box from opening to closing. OnOpen fills the parts from the parameter, and
 * CloseWithButton records the answer, calls back and closes. The object can be opened again, so
 * OnClose removes what was added for one message.
 */
using System.Numerics;

namespace LanternMarch.UI;

/// <summary>A message among the screens: with an icon, rows of things, and the buttons that its parameter asks for.</summary>
public sealed partial class MsgBox : UIObject
{
    readonly Dictionary<ButtonType, TextButton> _buttonMap = [];
    Param? _param;

    /// <summary>The button that closed the box; none while it is open, or when it closed by itself.</summary>
    public ButtonType buttonClicked { get; private set; }

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        // Opened without a parameter, it shows an empty box with no icon and no buttons.
        _param = (Param?)param ?? new();
        title.Text = _param.title ?? "";
        title.Object.SetActive(title.Text != "");
        ShowMessage(_param.msg ?? "");
        ShowIcon(_param.icon);
        ShowButtons(_param.button);
        buttonClicked = ButtonType.None;
        if (_param.autoClose) CloseDelay(_param.autoCloseTime);
    }

    public override void OnClose()
    {
        base.OnClose();
        itemListRoot.Object.DestroyChildren();
        buttonRow.Object.DestroyChildren();
        _buttonMap.Clear();
        _param = null;
        Tweens.Kill(cg, complete: true);
    }

    void ShowButtons(ButtonType wanted)
    {
        buttonRow.Object.SetActive(wanted != ButtonType.None);
        // Refusing buttons are added before agreeing ones. For YesNo, 0x22, only No and Yes match.
        foreach (var (type, caption) in (ReadOnlySpan<(ButtonType, int)>)
            [(ButtonType.Cancel, 1120), (ButtonType.Confirm, 1110), (ButtonType.No, 1160), (ButtonType.Yes, 1150)])
            if (wanted.HasFlag(type)) AddButton(type, StringTools.ToLangSys(caption));
    }

    /// <summary>
    /// Takes a single button that the box shows now; another type, even ConfirmCancel, throws
    /// because the map has no such key.
    /// </summary>
    public void SetButton(ButtonType btnType, string str) => _buttonMap[btnType].Text = str;

    public void CloseWithButton(ButtonType btn)
    {
        buttonClicked = btn;
        // Runs after buttonClicked is set and before Close, so the callback can already read the
        // answer.
        _param?.buttonCB?.Invoke(btn);
        Close();
    }

    public void OnClickBlind()
    {
        if (_param is { ignoreClickBlind: false }) CloseWithButton(ButtonType.Cancel);
    }

    public void OnAndroidBack() => CloseWithButton(ButtonType.Cancel);

    public override void PlayOpenAni()
    {
        // An earlier fade may have left the box transparent, and only the Fade case sets the
        // opacity again.
        cg.Value = 1;
        Tweens.Kill(Object, complete: true);
        if (_param?.openAni == AniType.Fade) cg.FadeTo(1, 0.3f).From(0);
        else if (_param?.openAni != AniType.None) Object.ScaleTo(1, 0.3f).From(new Vector3(0.1f)).Ease(Ease.OutElastic);
    }
}

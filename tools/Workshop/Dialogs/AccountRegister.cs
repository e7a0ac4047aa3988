/*
 * Asks for a last confirmation of an id and password, and leaves the making of the account to the
 * caller's callback. OnOpen keeps the Param that OnConfirm needs, and OnClose drops it.
 */
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UI;

/// <summary>Shows a wished id once more before an account is made of it.</summary>
public sealed class AccountRegister : UIObject
{
    public sealed record Param(string hopeId, string hopePw, Action? onConfirm);

    Label textId, textPw;
    Param? _param;

    protected override void Build() => this.With(PopupFrame(Say("A new account", "새 계정"), "mail").With(
        Column(gap: 12).With(textId = Label("", Theme.Number), textPw = Label("", Theme.Number)),
        Row(gap: 16).Padding(0, 12, 0, 0).With(
            SecondaryButton(StringTools.ToLangSys(1120), OnCancel).Size(202, 56),
            PrimaryButton(StringTools.ToLangSys(1110), OnConfirm).Size(202, 56))));

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        // Param is required: another type fails at the cast, and null on the next line.
        _param = (Param)param!;
        textId.Text = $"<color=grey>ID:</color>  {_param.hopeId}";
        // One dot for each character, so only the password's length is shown.
        textPw.Text = $"<color=grey>Pw:</color>  {new string('•', _param.hopePw.Length)}";
    }

    public override void OnClose()
    {
        base.OnClose();
        _param = null;
    }

    public void OnConfirm()
    {
        // Called before Close, because OnClose clears _param and the callback with it.
        _param?.onConfirm?.Invoke();
        Close();
    }

    public void OnCancel() => Close();
}

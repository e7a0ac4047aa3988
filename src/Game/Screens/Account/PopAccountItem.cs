/*
 * Draws one sign-in button: SetData stores an account kind with a callback, and a press hands that
 * kind back through it.
 */
using LanternMarch.Network;

namespace LanternMarch.UI;

/// <summary>One kind of account to sign in with.</summary>
public sealed class PopAccountItem : Component
{
    TextButton button;
    Action<AuthKind>? action;
    AuthKind _kind;

    protected override void Build() => this.Size(420, 60).With(button = Kit.PrimaryButton("", OnFunc).Fill());

    public void SetData(AuthKind kind, Action<AuthKind> action)
    {
        (_kind, this.action) = (kind, action);
        var name = kind switch { AuthKind.Facebook => 23070, AuthKind.GooglePlay => 23080, AuthKind.GameCenter => 23110, _ => 0 };
        // A kind outside the three leaves the label as it was, empty on a new button.
        if (name != 0) button.Text = $"{Kit.Say(name)} {Kit.Say(21250)}";
    }

    void OnFunc() => action?.Invoke(_kind);
}

/*
 * Lays out the form for address and password, whose two fields the other half of the class reads
 * and writes through _id and _pw. The buttons lead to OnClickRegister and OnClickLogin there.
 */
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UI;

partial class EmailLogin
{
    PopupFrame frame;
    InputField inputId, inputPw;

    protected override void Build()
    {
        this.With(frame = PopupFrame("", "mail", Close).With(
            inputId = TextField(Say("E-mail", "이메일")).Width(420),
            inputPw = TextField(Say("Password", "비밀번호")).Width(420),
            Row(gap: 16).Padding(0, 12, 0, 0).With(
                SecondaryButton(Say("New account", "새로 만들기"), OnClickRegister).Size(202, 56),
                PrimaryButton(Say("Sign in", "로그인"), OnClickLogin).Size(202, 56))));
        inputPw.IsMasked = true;
    }
}

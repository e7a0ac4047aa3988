/*
 * Lays out the sign-in popup and keeps the two parts that OnOpen fills: the question's title,
 * empty until then, and the choices. The guest button stands outside choices, apart from the
 * supported kinds listed there.
 */
using LanternMarch.Network;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UI;

partial class PopAccount
{
    QuestionFrame question;
    Column choices;

    protected override void Build() => this.With(
        Veil(),
        question = QuestionFrame("", Say(
            "With an account your procession is safe, and can be led from elsewhere.",
            "행렬을 계정에 맡기면 안전하고, 어디서든 이끌 수 있어요.")).At(Align.Centre).With(
            Column(gap: 16).With(
                choices = Column(gap: 16),
                SecondaryButton(Say("Go on as a guest", "손님으로 계속하기"), () => OnClickAuthKind(AuthKind.Guest)).Size(420, 60))));
}

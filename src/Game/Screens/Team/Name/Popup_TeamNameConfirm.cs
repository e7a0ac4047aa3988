/*
 * Asks about the name it was opened with and requests the change if the player confirms. OnOpen
 * keeps the name, which must come as a string, for the question, the request and the final notice.
 * The popup closes without waiting for the result; OnRequestTeamNameChange handles the reply with
 * other popups only.
 */
using LanternMarch.Network.Packet;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UITeam;

/// <summary>Asks once more before the procession gets the name that the popup was opened with.</summary>
public sealed class Popup_TeamNameConfirm : UIObject
{
    const int Done = 0, Refused = 1;

    string inputName = "";
    QuestionFrame question;

    string displayStr => StringTools.AddColorTag(inputName, "yellow");

    protected override void Build() => this.With(
        question = QuestionFrame(Say("The procession's name", "행렬의 이름"), "").At(Align.Centre).With(
            Row(gap: 16).With(
                SecondaryButton(PopupMsg.CANCEL, Close).Size(180, 56),
                PrimaryButton(PopupMsg.CONFIRM, OnButtonConfirm).Size(180, 56))));

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        inputName = (string)param!;
        question.Text = Say(50200, displayStr);
    }

    void OnButtonConfirm()
    {
        Logic_Network.In.RequestTeamNameChange(inputName, (_, _, reply) => OnRequestTeamNameChange(((SetNicknameRes)reply!).res));
        Close();
    }

    void OnRequestTeamNameChange(int? result)
    {
        // Runs for every result, so earlier notices are gone before a new one opens.
        UIID.Pop_NoticeAlert.CloseAll();
        if (result == Refused) PopupMsg.Notice(Say(50250));
        // Any other result, null included, ends here without a message of its own.
        if (result != Done) return;
        Logic_Network.Tell(Constant.EVENT.REFRESH_UI);
        UIID.Pop_NoticeAlert.Open(Say(50260, displayStr));
    }
}

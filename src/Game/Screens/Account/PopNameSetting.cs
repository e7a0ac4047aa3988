/*
 * Tells the player that a name is needed and offers two ways out. "Later" only closes the popup,
 * while the other button runs OnClickMove, which opens the team window, then the name input, and
 * closes this popup last.
 */
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UI;

/// <summary>Leads a player whose procession has no name yet to where he gives it one.</summary>
public sealed class PopNameSetting : UIObject
{
    protected override void Build() => this.With(
        QuestionFrame(PopupMsg.NOTICE, Say(
            "Whoever talks, duels or is ranked needs a name. Your procession has none yet.",
            "행렬에 아직 이름이 없어요. 말을 걸고 결투하고 순위에 오르려면 이름이 필요해요."))
            .At(Align.Centre).With(Row(gap: 16).With(
                SecondaryButton(Say("Later", "나중에"), Close).Size(208, 56),
                PrimaryButton(Say("Name it", "이름 짓기"), OnClickMove).Size(208, 56))));

    public void OnClickMove()
    {
        UIID.Pop_TeamInfo.Open();
        UIID.Pop_TeamNameInput.Open();
        Close();
    }
}

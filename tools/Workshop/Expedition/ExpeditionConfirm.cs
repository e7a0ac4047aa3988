/*
 * Asks whether a team shall leave, in one of two wordings chosen by isBoost, and runs the caller's
 * onStart when the player agrees. Cancelling only closes it.
 */
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;
using static LanternMarch.UIData.SoulExpeditionReady.Data;

namespace LanternMarch.UIExpedition;

/// <summary>The last question before a team leaves.</summary>
public sealed class ExpeditionConfirm : UIObject
{
    QuestionFrame question;
    TextButton start;
    SeConfirmOpenData? _param;

    protected override void Build() => this.With(Veil(), question = QuestionFrame("", "").At(Align.Centre).With(
        Row(gap: 16).With(
            SecondaryButton(PopupMsg.CANCEL, Close).Size(208, 56),
            start = PrimaryButton("", OnClickStart).Size(208, 56))));

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        // A missing parameter, or one of another type, becomes null: the question then has the
        // plain wording, and agreeing starts nothing.
        _param = param as SeConfirmOpenData;
        var isBoost = _param?.isBoost == true;
        question.Title = Say(isBoost ? 1014170 : 1014230);
        question.Text = isBoost
            ? Say("With provisions they find more. The hells do not refund.", "채비를 챙기면 더 많이 찾아요. 지옥은 환불하지 않습니다.")
            : Say("They will be gone for some hours.", "몇 시간은 돌아오지 않습니다.");
        (start.Text, start.Icon) = (Say("Set out", "출발"), isBoost ? Sprite("icon_jewel") : null);
    }

    void OnClickStart()
    {
        Close();
        // Still works after Close because this class doesn't clear _param when it closes.
        _param?.onStart?.Invoke();
    }
}

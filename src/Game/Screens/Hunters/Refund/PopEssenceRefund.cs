/*
 * Two popups that follow one another: the first offers a refund for jewels, the second tells what
 * came back. The first follows the EssenceRefund model, whose data brings the amount, the fee and
 * the delegate that asks for the refund. When the request's waiter runs, OnCompleteRefund opens
 * the second popup with the amount and closes the first.
 */
using LanternMarch.Network;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIHunters;

/// <summary>Gives back the essence of a hunter's levels, for jewels. Opened with the hunter.</summary>
public sealed class PopEssenceRefund : UIObject
{
    /// <summary>
    /// The data last given to RefreshUI. The button calls its refund delegate, so RefreshUI must
    /// have run before a press.
    /// </summary>
    UIData.EssenceRefund.Data _esData;

    CurrencyPill jewelCount;
    HunterFace face;
    Label refundAmount;
    DealButton btnRefund;

    protected override void Build() => this.With(PopupFrame(Say("Refund", "환급"), "essence", Close).With(
        Row(gap: 24).Padding(0, 8, 0, 0).With(
            face = Part<HunterFace>(f => f.HasNoti = false).Size(96, 96),
            Ornament("chevron"),
            Row(gap: 12).With(Icon("essence", 72), refundAmount = Label("", Theme.Moment))),
        Label(Say(
            "Rebirth levels and skills begin anew, and their essence comes back.", "환생 레벨과 기술이 처음으로 돌아가고, 쓴 정수를 돌려받습니다."), Theme.Body).Width(500).Aligned(Align.Centre),
        Row(gap: 30).Padding(0, 8, 0, 0).With(
            jewelCount = CurrencyPill("jewel"),
            btnRefund = DealButton(ButtonKind.Primary, Say("Take it back", "돌려받기"), "jewel", clicked: OnButtonRefund))));

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        // The backend must know all that was bought before it gives anything back.
        PackHunterCombo.Flush();
        // The model's SetData takes the hunter from a GetDataSet; with any other parameter it
        // keeps the hunter it had.
        Follow(UIData.EssenceRefund.In, RefreshUI, param);
    }

    void RefreshUI(UIData.EssenceRefund.Data data)
    {
        _esData = data;
        face.Show(data.hunterID);
        jewelCount.Show(data.curJewel);
        refundAmount.Text = data.refundAmount.InFull();
        btnRefund.Amount = $"{data.cost}";
        // There must be something to give back, and the jewels must cover the fee. An exact match
        // is enough: with a fee of 100, 100 jewels turn the button on and 99 leave it off.
        btnRefund.Interactable = data.refundAmount > 0 && data.curJewel >= data.cost;
    }

    void OnButtonRefund() => _esData.refund(OnCompleteRefund);

    /// <summary>
    /// The amount is the total that OnRefund worked out before it sent the request.
    /// </summary>
    void OnCompleteRefund(BigNum essence)
    {
        UIID.Pop_EssenceRefundResult.Open(essence);
        Close();
    }
}

/// <summary>Says how much essence came back. Opened with the amount.</summary>
public sealed class PopEssenceRefundResult : UIObject
{
    Label txtEssense;

    protected override void Build() => this.With(PopupFrame(Say("Back in your hands", "돌려받은 정수"), "essence", Close).With(
        Row(gap: 12).With(Icon("essence", 72), txtEssense = Label("", Theme.Moment)),
        PrimaryButton(Say(21000), Close).Width(208)));

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        // The parameter must be a BigNum, as OnCompleteRefund passes it; another type fails at the
        // cast.
        txtEssense.Text = ((BigNum)param!).InFull();
    }
}

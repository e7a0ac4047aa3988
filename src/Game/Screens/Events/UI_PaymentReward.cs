/*
 * Shows the sum paid, the way to the next gift and a grid of all gifts, with a popup for what each
 * one holds. Show fills the tab from PaybackReward's data and gives each UI_PaymentElement its
 * slot. A press on one opens the popup with that slot's ID and price, from which PaybackRewardPop
 * prepares the contents. Nothing is claimed here, as the gifts come by mail.
 */
using LanternMarch.UI;
using LanternMarch.UIData;
using LanternMarch.UIShop;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIEvent;

/// <summary>How much the player has paid, and the gifts for it.</summary>
public sealed class UI_PaymentReward() : PackageTab<PaybackReward.Data>(UIDataKind.PaybackReward)
{
    Label txtCurStackPoint;
    Bar way;
    Grid _content;

    /// <summary>
    /// Four cells of 176 and three gaps of 8 make 728, the length of the bar above; change them
    /// together.
    /// </summary>
    protected override void Build() => this.With(
        txtCurStackPoint = Label("", Theme.Text).At(Align.TopLeft, 16, 18),
        way = Bar("progress", 0, 728, thin: false).At(Align.TopLeft, 16, 48),
        _content = Part<Grid>(g => (g.Columns, g.Cell, g.Gap) = (4, new(176, 188), new(8, 8))).Fit().At(Align.TopLeft, 16, 88));

    protected override void Show(PaybackReward.Data data)
    {
        txtCurStackPoint.Text = data.paymentLeft > 0
            ? Say($"Paid so far: ₩ {data.paymentStack:N0}. Next gift: ₩ {data.paymentLeft:N0} more",
                $"지금까지 {data.paymentStack:N0}원, 다음 선물까지 {data.paymentLeft:N0}원")
            : Say($"Paid so far: ₩ {data.paymentStack:N0}. Every gift is yours.", $"지금까지 {data.paymentStack:N0}원. 선물을 모두 받으셨어요.");
        // The bar counts from zero, not from the last gift: 7,000 paid and 3,000 left fill 0.7 of
        // it. With nothing left it is full. The 1f keeps the division fractional, and prevents 0 /
        // 0 when both sums are 0.
        way.Value = data.paymentStack / Math.Max(1f, data.paymentStack + data.paymentLeft);
        _content.Show(data.slots, (UI_PaymentElement element, PaybackReward.Slot slot) => element.SetData(slot));
    }
}

/// <summary>A gift; pressed, it shows what it holds.</summary>
public sealed class UI_PaymentElement : Button
{
    /// <summary>
    /// The press handler is attached once in Build and reads this field only when pressed, so it
    /// opens the gift that SetData stored last. Until then there is no slot to open.
    /// </summary>
    PaybackReward.Slot slot;
    Image imgIcon, _objComplete;
    Label txtPrice;

    protected override void Build()
    {
        Object.Add<ButtonSfx>();
        Face = RowFrame().Fill();
        this.With(
            Face,
            imgIcon = Picture(null, 96).At(Align.Top, 0, 20),
            txtPrice = Label("", Theme.Number).At(Align.Bottom, 0, 18),
            _objComplete = Ornament("checkbox_on").At(Align.TopRight, 12, 12));
        Clicked += () => UIID.Pop_PaymentReward.Open(new PaybackRewardPop.GetDataSet(slot.itemboxId, slot.reqPoint));
    }

    public void SetData(PaybackReward.Slot slot)
    {
        this.slot = slot;
        (imgIcon.Sprite, txtPrice.Text) = (slot.sprite, $"₩ {slot.reqPoint:N0}");
        // Both states are set each time, so an element that showed a received gift before returns
        // to full strength and loses its mark.
        imgIcon.SetAlpha(slot.isReceived ? 0.5f : 1);
        _objComplete.Object.SetActive(slot.isReceived);
    }
}

/// <summary>Shows what a gift holds.</summary>
public sealed class PopPaymentReward : UIObject
{
    Label txtPrice;
    Row objParent;

    protected override void Build() => this.With(PopupFrame(Say("With thanks", "감사의 뜻으로"), "gift", Close).With(
        txtPrice = Label("", Theme.Body),
        objParent = Row(gap: 12)));

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        // The parameter has to reach the model, whose SetData learns from it which gift is meant.
        Follow(PaybackRewardPop.In, Show, param);
    }

    void Show(PaybackRewardPop.Data data)
    {
        txtPrice.Text = data.isReceived
            ? Say($"Came by mail, for ₩ {data.price:N0}.", $"{data.price:N0}원을 쓰셔서 우편으로 보내 드렸어요.")
            : Say($"Comes by mail once you have paid ₩ {data.price:N0}.", $"{data.price:N0}원을 쓰시면 우편으로 보내 드려요.");
        objParent.Show(data.slots, (PopRewardElement element, UIItemInfo info) => element.Size(128, 136).SetData(info));
    }
}

/*
 * Lays out a box with a button for one, a button for ten and a way to its details. Build attaches
 * the handlers once, and Setting swaps the slot they act on.
 */
using LanternMarch.UI;
using LanternMarch.UIData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIShop;

/// <summary>One of the merchant's own boxes, sold singly and by the ten.</summary>
public sealed class HellDomElement : Component
{
    HelldomPack.Slot _data;
    Label title, best;
    Image chest;
    BuyButton one, ten;

    protected override void Build()
    {
        this.Size(424, 516).With(
            Panel().Fill(),
            Ornament("halo").Size(460, 460).At(Align.Top, 0, -14),
            Column(gap: 2, Align.Top).At(Align.Top, 0, 24).With(
                title = Label("", Theme.PopupTitle), best = Label("", Theme.Text.In(Theme.Bone))),
            chest = Picture(null, 232).At(Align.Top, 0, 102),
            SecondaryButton(Say("What may come out", "무엇이 나올까"), () => _data.OnDetail()).Size(256, 48).At(Align.Bottom, 0, 102),
            Row(gap: 16).At(Align.Bottom, 0, 22).With(
                one = Part<BuyButton>(b => b.Does = Say("One box", "한 상자")).Size(184, 64),
                ten = Part<BuyButton>(b => b.Does = Say("Ten boxes", "열 상자")).Size(184, 64)));
        // The lambdas read _data at the press, not now, when it is still unset; so they sell from
        // the slot last given to Setting.
        one.Bought += () => _data.x1.Buy();
        ten.Bought += () => _data.x10.Buy();
    }

    public void Setting(HelldomPack.Slot slot, Product? lit)
    {
        _data = slot;
        title.Text = slot.x1.name;
        best.Text = Say($"At best: {slot.best}", $"운이 좋으면 {slot.best}");
        chest.Sprite = slot.icon;
        // At most one of the tab's products is passed as lit, so both buttons compare themselves
        // with it, and null lights neither.
        one.Show(slot.x1.offer, slot.x1 == lit);
        ten.Show(slot.x10.offer, slot.x10 == lit);
    }
}

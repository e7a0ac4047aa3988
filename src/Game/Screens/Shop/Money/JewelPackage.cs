/*
 * Lays out the jewel offers in a grid, each in a JewelPackageElement that Setting fills from a
 * slot. A press on a price goes straight to the product's Buy.
 */
using System.Numerics;
using LanternMarch.UI;
using LanternMarch.UIData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIShop;

/// <summary>Six heaps of jewels, each larger than the last.</summary>
public sealed class JewelPackage() : PackageTab<JewelPack.Data>(UIDataKind.JewelPack)
{
    Grid slots;

    /// <summary>
    /// Three cells of 280 with two gaps of 12 are 864 wide.
    /// </summary>
    protected override void Build() => this.With(
        slots = Part<Grid>(g => (g.Columns, g.Cell, g.Gap) = (3, new Vector2(280, 252), new Vector2(12))).Fill(Shelves.Edge));

    /// <summary>
    /// The first slot is lit whether or not its offer is open. slots[0] is read only while an
    /// element is being filled, so an empty list doesn't fail on it.
    /// </summary>
    protected override void Show(JewelPack.Data data) =>
        slots.Show(data.slots, (JewelPackageElement element, JewelPack.Slot slot) => element.Setting(slot, isLit: slot == data.slots[0]));
}

/// <summary>
/// One heap with its price. Unlike a box for coins it is no button itself, so only the price
/// reacts.
/// </summary>
public sealed class JewelPackageElement : Component
{
    JewelPack.Slot _slot;
    Label txtTitle, fakeAmount, amount;
    Image imgIcon;
    BuyButton buy;

    protected override void Build()
    {
        this.With(
            RowFrame().Fill(),
            txtTitle = Label("", Theme.Number).At(Align.Top, 0, 12),
            imgIcon = Picture(null, 104).At(Align.Top, 0, 40),
            Row(gap: 12).At(Align.Top, 0, 148).With(
                fakeAmount = Label("", Theme.Text.In(Theme.Mist)).With(Plain(Theme.Blood).Dock(Align.Bottom, 2, bottom: 9)),
                amount = Label("", Theme.Name.In(Theme.Lantern))),
            buy = Part<BuyButton>().Size(180, 52).At(Align.Bottom, 0, 14));
        buy.Bought += () => _slot.product.Buy();
    }

    /// <summary>
    /// The struck-out amount is a whole-number half: a quantity of 2500 gives 1250, and 25 gives
    /// 12.
    /// </summary>
    public void Setting(JewelPack.Slot slot, bool isLit)
    {
        _slot = slot;
        (txtTitle.Text, imgIcon.Sprite) = (slot.product.name, slot.icon);
        (fakeAmount.Text, amount.Text) = ($"x {slot.fakeAmount:N0}", $"x {slot.amount:N0}");
        buy.Show(slot.product.offer, isLit);
    }
}

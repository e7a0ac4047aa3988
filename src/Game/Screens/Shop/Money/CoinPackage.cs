/*
 * Lays out the boxes sold for coins in a grid. Show gives each slot to a CoinPackageElement and
 * lights the price of one. A press on the element or its price calls the slot's OnBuy, which buys
 * nothing yet but opens the popup where the purchase is made.
 */
using System.Numerics;
using LanternMarch.UI;
using LanternMarch.UIData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIShop;

/// <summary>What coins buy: an urn, and a weapon case for each hunter. All are in view.</summary>
public sealed class CoinPackage() : PackageTab<CoinPack.Data>(UIDataKind.CoinPack)
{
    Grid slots;

    /// <summary>
    /// Five cells of 166 take 830 in width, plus four gaps.
    /// </summary>
    protected override void Build() => this.With(
        slots = Part<Grid>(g => (g.Columns, g.Cell, g.Gap) = (5, new Vector2(166, 166), new Vector2(Shelves.Gap))).Fill(Shelves.Edge));

    protected override void Show(CoinPack.Data data)
    {
        // Lights the first open offer: if the first is closed and the next two are open, that is
        // the second. If none is open, none is lit.
        var lit = data.slots.Find(slot => slot.product.offer.isOpen);
        slots.Show(data.slots, (CoinPackageElement element, CoinPack.Slot slot) => element.Setting(slot, isLit: slot == lit));
    }
}

/// <summary>A box that coins buy. Pressed anywhere, it opens the popup that sells it.</summary>
public sealed class CoinPackageElement : Button
{
    CoinPack.Slot _slot;
    Image imgIcon, imgHunterIcon;
    Label txtTitle;
    BuyButton buy;

    protected override void Build()
    {
        this.Still().With(
            RowFrame().Fill(),
            imgIcon = Picture(null, 60).At(Align.Top, 0, 6),
            imgHunterIcon = Picture(null, 40).At(Align.TopLeft, 10, 8),
            txtTitle = Label("", Theme.Text).Aligned(Align.Centre).Dock(Align.Top, 40, top: 64),
            buy = Part<BuyButton>().Size(150, 52).At(Align.Bottom, 0, 6));
        Clicked += () => _slot.OnBuy();
        buy.Bought += () => _slot.OnBuy();
    }

    public void Setting(CoinPack.Slot slot, bool isLit)
    {
        _slot = slot;
        (txtTitle.Text, imgIcon.Sprite, imgHunterIcon.Sprite) = (slot.product.name, slot.icon, slot.hunterIcon);
        // Set both ways, so an element that is given another slot gets the face back.
        imgHunterIcon.Object.SetActive(slot.hunterIcon != null);
        buy.Show(slot.product.offer, isLit);
    }
}

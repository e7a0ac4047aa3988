/*
 * Shows one bundle as a row of the shelf. Build lays out the parts and wires two presses, one on
 * the row and one on the price button, to the pack in _slot. Setting stores that pack and fills
 * the parts from it, so it must run before a press.
 */
using LanternMarch.UI;
using LanternMarch.UIData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIShop;

/// <summary>A bundle; pressed anywhere but on its price, it tells more.</summary>
public sealed class SpecialPackElement : Button
{
    Pack _slot;
    Image frame;
    ItemSlot first;
    Label txtPackageTitle, buyCount;
    Row contents;
    BuyButton buy;

    protected override void Build()
    {
        this.Still().Height(Shelves.RowHeight).With(
            frame = RowFrame().Fill(),
            first = ItemSlot(92).At(Align.Left, 16),
            txtPackageTitle = Label("", Theme.Heading).At(Align.TopLeft, 126, 12),
            contents = Contents.Row().At(Align.TopLeft, 124, 48),
            buyCount = Label("", Theme.Small).At(Align.TopRight, 18, 14),
            buy = Part<BuyButton>().Size(164, 60).At(Align.BottomRight, 16, 18));
        // Reads _slot at the press, so a row that is given another pack acts on the new one.
        Clicked += () => _slot.onDetail();
        buy.Bought += () => _slot.onBuy();
    }

    public void Setting(Pack slot, bool isLit)
    {
        _slot = slot;
        frame.Sprite = Sprite(isLit ? "list_row_on" : "list_row");
        // The pack must hold at least one thing: index 0 throws on an empty list.
        first.Show(slot.elems[0].sprite, isLit ? 5 : 4);
        txtPackageTitle.Text = slot.product.name;
        buyCount.Text = slot.product.limitText;
        contents.ShowContents(slot.elems);
        buy.Show(slot.product.offer, isLit);
    }
}

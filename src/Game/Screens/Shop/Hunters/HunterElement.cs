/*
 * Shows one Pack on a shelf. Build wires the two presses once, and Setting hands over the Pack
 * that they act on.
 */
using LanternMarch.UI;
using LanternMarch.UIData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIShop;

/// <summary>A hunter's package; pressed anywhere but on its price, it tells more.</summary>
public sealed class HunterElement : Button
{
    Pack _slot;
    Label txtPackageTitle, buyLimit;
    Row contents;
    BuyButton buy;

    protected override void Build()
    {
        this.Still().Size(524, 210).With(
            RowFrame().Fill(),
            txtPackageTitle = Label("", Theme.Heading).OneLine(smallest: 18).Width(370).At(Align.TopLeft, 20, 12),
            buyLimit = Label("", Theme.Small).At(Align.TopRight, 18, 14),
            buy = Part<BuyButton>(b => b.OpensPopup = true).Size(164, 60).At(Align.BottomRight, 16, 18),
            contents = Contents.Row().At(Align.TopLeft, 18, 54));
        // Both handlers read _slot when pressed, so they follow the Pack given last, and Setting
        // must come before a press. For a hunter's pack, onBuy buys at once only if the price is
        // cash; otherwise it opens the same popup as onDetail.
        Clicked += () => _slot.onDetail();
        buy.Bought += () => _slot.onBuy();
    }

    public void Setting(Pack slot, bool isLit)
    {
        _slot = slot;
        (txtPackageTitle.Text, buyLimit.Text) = (slot.product.name, slot.product.limitText);
        contents.ShowContents(slot.elems);
        buy.Show(slot.product.offer, isLit);
    }
}

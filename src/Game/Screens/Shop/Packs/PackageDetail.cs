/*
 * Shows a pack's contents and sells it, for any model derived from PackDetail. OnOpen follows the
 * model T, Refresh fills title, limit, contents and price, and OnBuy buys and closes. Each piece
 * is a PackDetailElement, which can open the popup on a box's contents.
 */
using LanternMarch.UI;
using LanternMarch.UIData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIShop;

/// <summary>Shows a package piece by piece, and sells it.</summary>
public abstract class PackageDetail<T> : UIObject where T : PackDetail<T>, new()
{
    PackDetailData _data;
    PopupFrame frame;
    Label buyLimit;
    Row contents;
    BuyButton buy;

    protected override void Build()
    {
        this.With(frame = PopupFrame("", "gift", Close).With(
            contents = Row(gap: 12),
            buyLimit = Label("", Theme.Small),
            buy = Part<BuyButton>().Size(232, 64)));
        buy.Bought += OnBuy;
    }

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        // In is reached through the base class, because C# doesn't allow it through the type
        // parameter T.
        Follow(UIDataBase<T, PackDetailData>.In, Refresh, param);
    }

    void Refresh(PackDetailData data)
    {
        _data = data;
        frame.Title.Text = data.product.name;
        buyLimit.Text = data.product.limitText;
        contents.Show(data.product.elems, (PackDetailElement element, PreviewBox.Data slot) => element.Setting(slot));
        buy.Show(data.product.offer, isLit: true);
    }

    void OnBuy()
    {
        _data.product.Buy();
        Close();
    }
}

/// <summary>
/// The prefix is needed, since the bare name would mean this class itself.
/// </summary>
public sealed class SpecialPackDetail : PackageDetail<UIData.SpecialPackDetail>;

public sealed class HunterPackageDetail : PackageDetail<HunterPackDetail>;

/// <summary>A thing in the package. A box with a question mark can be looked into.</summary>
public sealed class PackDetailElement : Component
{
    PreviewBox.Data slot;
    ItemSlot imgItem;
    Label txtName;

    protected override void Build()
    {
        this.Size(132, 134).With(
            imgItem = ItemSlot(104).At(Align.Top),
            txtName = Label("", Theme.Text).OneLine(smallest: 14).Size(132, 24).Aligned(Align.Top).At(Align.Top, 0, 110));
        // Reads slot at the press, so it opens the box given last to Setting. Setting makes the
        // item pressable only if hasDetail is true.
        imgItem.Clicked += () => UIID.Pop_ItemBoxDetail.Open(new UIData.ItemBoxDetail.GetDataSet(slot.id));
    }

    public void Setting(PreviewBox.Data slot)
    {
        this.slot = slot;
        // Show gets 1 whatever the count is; the real count goes into the corner below.
        imgItem.Show(slot.sprite, 1);
        (imgItem.Corner, imgItem.Mark, imgItem.Interactable) = ($"X {slot.GetCount()}", slot.hasDetail ? "?" : "", slot.hasDetail);
        txtName.Text = slot.name;
    }
}

/*
 * Lists what a box may give. OnOpen follows the model, and Refresh writes title, explanation and
 * one row per slot. The rows are ItemBoxDetailElements, which take ready texts, so HoldomDeatil
 * can use them for chances as well as this popup for amounts.
 */
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIShop;

/// <summary>Tells what a box of a package may give.</summary>
public sealed class ItemBoxDetail : UIObject
{
    PopupFrame frame;
    Label txtExplain;
    Column rows;

    protected override void Build() => this.With(
        frame = PopupFrame("", "chest_closed", Close).With(txtExplain = Label("", Theme.Body), rows = Column(gap: 8)));

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        Follow(UIData.ItemBoxDetail.In, Refresh, param);
    }

    void Refresh(UIData.ItemBoxDetail.Data data)
    {
        frame.Title.Text = data.itemBoxName;
        txtExplain.Text = Say(data.type == UIData.ItemBoxDetail.BoxType.sacrifice ? 1011171 : 1011170);
        // A max of 0 marks a fixed amount: 3 and 0 read "X 3", while 0 and 2 read "X 0~2". The
        // model leaves out weapon grades whose max is 0, so these aren't taken for fixed amounts.
        rows.Show(data.slots, (ItemBoxDetailElement element, UIData.ItemBoxDetail.Slot slot) => element.Show(
            slot.sprite, slot.name, slot.max == 0 ? $"X {slot.min}" : $"X {slot.min}~{slot.max}"));
    }
}

/// <summary>Something that may come out of a box, with how many or how likely.</summary>
public sealed class ItemBoxDetailElement : Component
{
    Image picture;
    Label name, value;

    protected override void Build() => this.Size(520, 52).With(
        RowFrame().Fill(),
        picture = Picture(null, 40).At(Align.Left, 14, 1),
        name = Label("", Theme.Number).At(Align.Left, 72, 1),
        value = Label("", Theme.Number.In(Theme.Lantern)).At(Align.Right, 20, 1));

    public void Show(Sprite? thing, string named, string worth) => (picture.Sprite, name.Text, value.Text) = (thing, named, worth);
}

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
        rows.Show(data.slots, (ItemBoxDetailElement element, UIData.ItemBoxDetail.Slot slot) => element.Setting(slot));
    }
}

public sealed class ItemBoxDetailElement : Component
{
    Image picture;
    Label name, count;

    protected override void Build() => this.Size(520, 64).With(
        RowFrame().Fill(),
        picture = Picture(null, 48).At(Align.Left, 12),
        name = Label("", Theme.Number).At(Align.Left, 76, 1),
        count = Label("", Theme.Number.In(Theme.Lantern)).At(Align.Right, 20, 1));

    public void Setting(UIData.ItemBoxDetail.Slot slot) => (picture.Sprite, name.Text, count.Text) =
        (slot.sprite, slot.name, slot.max == 0 ? $"X {slot.min}" : $"X {slot.min}~{slot.max}");
}

using LanternMarch.UI;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIShop;

/// <summary>Tells the odds of a box.</summary>
public sealed class HoldomDeatil : UIObject
{
    PopupFrame frame;
    Column rows;

    protected override void Build() => this.With(frame = PopupFrame("", "chest_closed", Close).With(rows = Table(600)));

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        Follow(UIData.HelldomPackDetail.In, Refresh, param);
    }

    void Refresh(UIData.HelldomPackDetail.Data data)
    {
        frame.Title.Text = data.productName + Say(1011890);
        rows.Show(data.slots, (Fact row, UIData.HelldomPackDetail.Slot slot) =>
            row.Show($"{slot.name} x{slot.count}{Say(1011900)}", $"{slot.chance:0.0} %"));
    }
}

/*
 * Lists a box's contents with their odds: OnOpen asks the model through Follow, and Refresh fills
 * the title and one row per slot.
 */
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIShop;

/// <summary>Tells the odds of a box.</summary>
public sealed class HoldomDeatil : UIObject
{
    PopupFrame frame;
    Column rows;

    protected override void Build() => this.With(frame = PopupFrame("", "chest_closed", Close).With(rows = Column(gap: 4)));

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        Follow(UIData.HelldomPackDetail.In, Refresh, param);
    }

    void Refresh(UIData.HelldomPackDetail.Data data)
    {
        frame.Title.Text = data.productName + Say(1011890);
        // The model has already scaled the table's rate by 0.1, so a rate of 125 arrives as 12.5
        // and reads "12.5 %".
        rows.Show(data.slots, (ItemBoxDetailElement row, UIData.HelldomPackDetail.Slot slot) =>
            row.Width(600).Show(slot.picture, $"{slot.name} x{slot.count}{Say(1011900)}", $"{slot.chance:0.0} %"));
    }
}

using LanternMarch.Tables;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIBoxes;

/// <summary>Shows what came out of opened boxes: what counts first, then weapons, the best ones first. They come one after the other.</summary>
public sealed class Pop_GetItems : UIObject
{
    const int Columns = 8;
    const float Cell = 92, Gap = 12, SecondsBetween = 0.05f, LongestWait = 1.2f;

    PopupFrame frame;
    ScrollView scroll_view;
    LongList list;

    protected override void Build() => this.With(
        frame = PopupFrame("", "chest_open", Close).Size(940, 600).With(
            Panel().Size(884, 480).With(
                scroll_view = Scroll(list = LongList(Cell, Gap, Columns).Padding(18, 18, 10, 18)).Fill(12, 2, 24, 2),
                ScrollBar(scroll_view).Dock(Align.Right, 12, top: 18, right: 14, bottom: 18))));

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        var items = UIItemInfo.ConvFromRewardBox(param as RewardBox ?? new());
        frame.Title.Text = $"{Say(41013)} : {items.Count}";
        list.Show(items.OrderBy(GetPlace), (GetItem_Slot slot, UIItemInfo item) => slot.SetData(item));
        foreach (var (i, slot) in list.Object.FindAllDown<GetItem_Slot>().Index()) slot.Appear(MathF.Min(i * SecondsBetween, LongestWait));
    }

    static int GetPlace(UIItemInfo item) => item.kind == RewardBox.Kind.weapon && Weapon.Get(item.id!) is { } weapon
        ? (WeaponGrade.MAX_GRADE + 1 - weapon.grade) * 10_000 + Actor.Get(weapon.hunter)!.index * 100 + weapon.gradeIndex
        : 0;
}

/*
 * Turns the RewardBox it is opened with into a sorted grid of slots. OnOpen picks a layout by the
 * number of items, sizes the panel through Fit, fills the list in the order of GetPlace, and then
 * starts the pop-up animation of each slot found.
 */
using LanternMarch.Tables;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIBoxes;

/// <summary>Shows what came out of opened boxes: weapons last, the best of them first. The items pop up one after the other.</summary>
public sealed class Pop_GetItems : UIObject
{
    const int MostNamed = 18;
    const float Gap = 12, SecondsBetween = 0.05f, LongestWait = 1.2f;

    PopupFrame frame;
    Image panel;
    ScrollView scroll_view;
    LongList list;

    protected override void Build() => this.With(
        frame = PopupFrame("", "chest_open", Close).With(
            panel = Panel().With(
                scroll_view = Scroll(list = LongList(0, Gap).Padding(18, 18, 10, 18)).Fill(12, 2, 24, 2),
                ScrollBar(scroll_view).Dock(Align.Right, 12, top: 18, right: 14, bottom: 18))));

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        // A missing or different parameter counts as an empty RewardBox.
        var items = UIItemInfo.ConvFromRewardBox(param as RewardBox ?? new());
        frame.Title.Text = $"{Say(41013)} : {items.Count}";
        var isNamed = items.Count <= MostNamed;
        if (isNamed) Fit(items.Count, columns: Math.Clamp(items.Count, 4, 6), width: 132, height: 138);
        else Fit(items.Count, columns: 8, width: 92, height: 92);
        list.Show(items.OrderBy(GetPlace), (GetItem_Slot slot, UIItemInfo item) => slot.SetData(item, isNamed));
        // Runs after Show, which fills the slots. Waits grow by 0.05 s up to 1.2 s, so from index
        // 24 on the slots appear together.
        foreach (var (i, slot) in list.Object.FindAllDown<GetItem_Slot>().Index()) slot.Appear(MathF.Min(i * SecondsBetween, LongestWait));
    }

    /// <summary>Fits the panel to its rows. Above a certain height they scroll.</summary>
    void Fit(int count, int columns, float width, float height)
    {
        (list.Columns, list.RowHeight) = (columns, height);
        // Rounds up: 13 items in 6 columns take (13 + 5) / 6 = 3 rows, and no items still take
        // one.
        var rows = Math.Max(1, (count + columns - 1) / columns);
        panel.Size(52 + columns * (width + Gap), Math.Min(28 + rows * (height + Gap), 490));
    }

    /// <summary>
    /// Lower comes first. Anything but a known weapon gets 0; a weapon of the highest grade starts
    /// at 100, one grade lower at 200.
    /// </summary>
    static int GetPlace(UIItemInfo item) => item.kind == RewardBox.Kind.weapon && Weapon.Get(item.id!) is { } weapon
        ? (WeaponGrade.MAX_GRADE + 1 - weapon.grade) * 100 + Actor.Get(weapon.hunter)!.index + weapon.gradeIndex
        : 0;
}

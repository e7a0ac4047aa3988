using LanternMarch.Tables;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIBoxes;

partial class Pop_Inventory
{
    const int Columns = 8, FewestRows = 2, MostRows = 4;
    const float Cell = 92, Gap = 12, Left = 62, Top = 118;

    Opacity opacity;
    PopupFrame frame;
    Image panel;
    ScrollView scroll_view;
    LongList list;
    Label total;
    TextButton openAll;
    OpenPop openPop;

    /// <summary>Only the slots in view: a LongList makes no others.</summary>
    List<Item_Slot> Slots => list.Object.FindAllDown<Item_Slot>();

    protected override void Build()
    {
        opacity = Object.Add<Opacity>();
        var outside = Part<Button>().Still().Also<Button, TouchArea>().Fill().Free();
        outside.Clicked += () => Choose(null);
        this.With(frame = PopupFrame(Say("Chests", "상자"), "chest_closed", Close).Width(940).With(outside.With(
            panel = Panel().Width(884).At(Align.Top, 0, 92).With(
                scroll_view = Scroll(list = LongList(Cell, Gap, Columns).Padding(Left - 28, Top - 106, 30, 12)).Fill(0, 14, 0, 14),
                ScrollBar(scroll_view).Dock(Align.Right, 12, top: 14, right: 8, bottom: 14)),
            total = Label("", Theme.Number.In(Theme.Bone)).At(Align.BottomLeft, 32, 48),
            openAll = PrimaryButton(Say("Open everything", "모두 열기"), () => OpenBoxes(null, null)).Size(280, 64)
                .At(Align.BottomRight, 28, 28),
            openPop = Part<OpenPop>().Hidden())));
        // The area that closes the menu reaches up to the title, so the close button must lie above it.
        frame.Close.Object.SiblingIndex = int.MaxValue;
        openPop.Opened += (id, count) => OpenBoxes(id, count);
    }

    /// <summary>The last row ends in empty places, so that the grid is whole. It grows with what there is, and then scrolls.</summary>
    void ShowBoxes()
    {
        var places = Math.Max(FewestRows, (boxes.Count + Columns - 1) / Columns) * Columns;
        var inView = Math.Min(places / Columns, MostRows) * (Cell + Gap);
        frame.Height(248 + inView);
        panel.Height(40 + inView);
        list.Show(Enumerable.Range(0, places), (Item_Slot slot, int place) =>
        {
            var box = place < boxes.Count ? boxes[place] : null;
            slot.SetData(box, () => Choose(box == chosen ? null : box));
            slot.IsChosen = box != null && box == chosen;
        });
        var (count, interval) = (Owned.Values.Sum(), ItemBoxDrop.Db.GetDropInterval(isElite: false));
        total.Text = count == 0
            ? Say($"None here. One hides every {interval} stages.", $"지금은 없어요. {interval}스테이지마다 하나씩 숨어 있어요.")
            : Say(count == 1 ? "1 chest" : $"{count:N0} chests", $"상자 {count:N0}개");
        openAll.Interactable = count > 0;
    }

    /// <summary>Opens the menu of a box and closes any other. Null only closes.</summary>
    void Choose(string? box)
    {
        chosen = box;
        foreach (var slot in Slots) slot.IsChosen = box != null && slot.itemBoxID == box;
        openPop.Object.SetActive(box != null);
        if (box == null) return;
        var (row, column) = Math.DivRem(boxes.IndexOf(box), Columns);
        var (x, y) = (Left + column * (Cell + Gap), Top + row * (Cell + Gap) - scroll_view.Scrolled);
        openPop.Show(box, x + Cell / 2, y + Cell);
    }
}

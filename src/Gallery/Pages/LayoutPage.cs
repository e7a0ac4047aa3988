/*
 * Shows how the layout parts share out room, using numbered blocks as children. Framed gives a row
 * a fixed size, so that spare room is left over, and List puts any number of rows behind a window
 * of one size.
 */
using LanternMarch.UI;
using static LanternMarch.Gallery.Sheet;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.Gallery;

/// <summary>Rows, columns, grids and lists, and what they do with too much and too little.</summary>
static class LayoutPage
{
    [Page("layout")]
    internal static void Build() => Show("배치 Layout",
        Section("A row leaves spare room behind its children, around them, before them, or to those that grow",
            Framed(Row(gap: 8, Align.Left).With(Blocks(3))),
            Framed(Row(gap: 8, Align.Centre).With(Blocks(3))),
            Framed(Row(gap: 8, Align.Right).With(Blocks(3))),
            Framed(Row(gap: 8).With(Block(1), Block(2).Grow(), Block(3)))),
        Section("A row as large as its children; a grid; a window on a long list, on a short one, and on none",
            Row(gap: 8).Padding(12).Also<Row, Image>(i => i.Sprite = Kit.Sprite("inner_panel")).With(Blocks(4)),
            Grid(columns: 4, cell: 40, gap: 8).With(Blocks(10)),
            List(3000), List(2), List(0)));

    /// <summary>
    /// Filling with a margin of 12 leaves 256 by 40. Three blocks and two gaps take 3 * 40 + 2 * 8
    /// = 136, so 120 are spare.
    /// </summary>
    static Component Framed(Row row) => Kit.Panel().Size(280, 64).With(row.Fill(12));

    static Component?[] Blocks(int count) => Enumerable.Range(1, count).Select(i => (Component?)Block(i)).ToArray();

    /// <summary>
    /// The colour goes round through grades 1 to 6: block 1 has grade 2, block 5 has 6, and block 6
    /// has 1.
    /// </summary>
    static Image Block(int number) =>
        Part<Image>(i => i.Colour = Theme.Grade(number % 6 + 1)).Size(40, 40).With(Label($"{number}", Theme.Text.In(Theme.Ink)));

    static Component List(int rows)
    {
        ScrollView view;
        var list = LongList(rowHeight: 40, gap: 4).Padding(8);
        // With zero rows the range is empty, which is the list's empty case.
        list.Show(Enumerable.Range(1, rows), (ValueRow row, int number) => row.Show($"Row {number}", $"{number * 137}"));
        // The view is assigned within the first argument, which is evaluated before the scroll bar
        // in the second needs it.
        return Kit.Panel().Size(230, 320).With(
            view = Scroll(list).Fill(4, 4, 28, 4),
            Kit.ScrollBar(view).Dock(Align.Right, 12, top: 12, right: 12, bottom: 12));
    }
}

/*
 * Checks where anchors, rows, columns, grids and docking put their parts, and that the places
 * follow when sizes, order or activity change. The tests build a small tree on Canvas, change
 * something and read the result through Place, mostly without playing a frame, so a rectangle has
 * to be up to date whenever it is asked for. The remaining tests look at the cost of a frame
 * without changes, at rounding errors over a long time and at content that fails to be measured.
 */
using System.Numerics;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.Engine.Tests;

public sealed class LayoutTests : TestScreen
{
    /// <summary>Left, upper edge from above, width and height on the screen, as the design's pictures give them.</summary>
    static (float X, float Y, float Width, float Height) Place(Component part)
    {
        // Size is in pixels, but Centre is in units of 80 pixels from the middle of the screen
        // with y upwards. A window of 1000 by 600 in the middle thus gives 640 - 500 = 140 and 360
        // - 300 = 60. Rounding to two digits hides float noise from the exact comparisons.
        var (size, middle) = (part.Object.Rect.Size, part.Object.Rect.Centre * 80);
        return (MathF.Round(640 + middle.X - size.X / 2, 2), MathF.Round(360 - middle.Y - size.Y / 2, 2), size.X, size.Y);
    }

    static Rect Block(float width, float height) => Area().Size(width, height);

    [Fact]
    public void Parts_follow_their_anchors()
    {
        // The window covers 140 to 1140 across and 60 to 660 down, and the expected numbers count
        // from those edges.
        Rect window, title, close, body, middle;
        Canvas.With(
            window = Block(1000, 600).With(
                title = Block(200, 40).At(Align.Top, 0, 10),
                close = Block(48, 48).At(Align.TopRight, -12, 8),
                body = Area().Fill(20, 84, 30, 24),
                middle = Block(10, 10).At(Align.Centre, 5, 7)));

        Assert.Equal((540, 70, 200, 40), Place(title));
        // At measures inwards from the edge it names, so -12 from the right hangs 12 outside: 1140
        // + 12 - 48 = 1104.
        Assert.Equal((1104, 68, 48, 48), Place(close));
        // Fill takes the margins as left, top, right and bottom: the width is 1000 - 20 - 30 = 950
        // and the height 600 - 84 - 24 = 492.
        Assert.Equal((160, 144, 950, 492), Place(body));
        // At the centre there is no inward direction and y counts upwards: 360 - 5 - 7 = 348.
        Assert.Equal((640, 348, 10, 10), Place(middle));

        window.Size = new Vector2(800, 400);
        // The window now begins at (240, 160) and ends at 1040 across; the margins stay and the
        // sizes follow.
        Assert.Equal((1004, 168, 48, 48), Place(close));
        Assert.Equal((260, 244, 750, 292), Place(body));
    }

    [Fact]
    public void What_others_moved_stays_moved()
    {
        Rect frame, part;
        Canvas.With(frame = Block(400, 400).With(part = Block(20, 20).At(Align.BottomLeft, 10, 10)));
        Play();
        // A move made directly on the object has to end up in Offset. Otherwise the next layout,
        // here the one caused by the new width, would put the part back.
        part.Object.LocalPosition += new Vector3(5, 0, 0);
        Assert.Equal(new Vector2(15, 10), part.Offset);
        frame.Width = 600;
        // The wider frame begins at 340 instead of 440, and the moved part keeps its 15 from that
        // edge.
        Assert.Equal((355, 530, 20, 20), Place(part));
        part.Offset = new Vector2(0, 10);
        Assert.Equal((340, 530, 20, 20), Place(part));

        // SetParent keeps the place on the screen unless told otherwise, so nothing may move here,
        // although the anchor now refers to another parent.
        part.Object.SetParent(Canvas.Object);
        Assert.Equal((340, 530, 20, 20), Place(part));
        part.Object.SetParent(frame.Object, keepWorld: false);
        part.Offset = new Vector2(1, 2);
        Assert.Equal((341, 538, 20, 20), Place(part));
    }

    [Fact]
    public void Rows_and_columns_follow_the_order_of_their_active_children()
    {
        Rect a, b, c, badge;
        Row row;
        Column column;
        Canvas.With(
            column = Column(gap: 10).Padding(5).At(Align.TopLeft).With(
                row = Row(gap: 4, Align.Left).With(a = Block(10, 30), b = Block(20, 10), badge = Block(6, 6).Free().At(Align.TopRight)),
                c = Block(50, 8)));

        // Width is the wider child plus padding, 50 + 10; height is 5 + 30 + 10 + 8 + 5 = 58.
        Assert.Equal((0, 0, 60, 58), Place(column));
        Assert.Equal((5, 5, 34, 30), Place(row));
        // The row centres its children across its direction: b is 20 lower than the row is high
        // and so begins 10 further down.
        Assert.Equal((19, 15, 20, 10), Place(b));
        Assert.Equal((5, 45, 50, 8), Place(c));
        // A free part takes no room, which is why the row is 34 wide, 10 + 4 + 20. It is anchored
        // to the row's corner instead: 5 + 34 - 6 = 33.
        Assert.Equal((33, 5, 6, 6), Place(badge));

        b.Object.SiblingIndex = 0;
        Assert.Equal((29, 5, 10, 30), Place(a));
        a.Object.SetActive(false);
        Assert.Equal((5, 5, 20, 10), Place(row));
        // With a gone the row is only as high as b, and c moves up to 5 + 10 + 10 = 25.
        Assert.Equal((5, 25, 50, 8), Place(c));
        row.Object.Destroy();
        // A destroyed child leaves the layout at once, together with its gap and without waiting
        // for the end of the frame.
        Assert.Equal((5, 5, 50, 8), Place(c));
    }

    [Fact]
    public void An_offset_leads_away_from_where_a_layout_places_a_part()
    {
        Rect a, b;
        Canvas.With(Row().At(Align.TopLeft).With(a = Block(10, 10), b = Block(10, 10)));
        b.Offset = new Vector2(3, -5);
        // The layout's place for b is 10; the offset is added to it with y upwards, so -5 leads
        // down.
        Assert.Equal((13, 5, 10, 10), Place(b));
        a.Width = 20;
        // The layout moves its own place for b to 20 and leaves the offset alone.
        Assert.Equal((23, 5, 10, 10), Place(b));
        Assert.Equal(new Vector2(3, -5), b.Offset);

        // What comes from elsewhere gets its place from the layout.
        var guest = Block(10, 10).At(Align.Right, 50);
        Canvas.With(guest);
        Play();
        guest.Object.SetParent(a.Object.Parent);
        // The guest's earlier offset of 50 is dropped as it enters the row; it stands right behind
        // the two others, at 20 + 10.
        Assert.Equal((30, 0, 10, 10), Place(guest));
    }

    [Fact]
    public void Spare_room_goes_to_those_that_grow_or_by_the_alignment()
    {
        Rect a, b, c;
        Row row;
        Canvas.With(row = Row(gap: 10, Align.Right).Size(300, 50).At(Align.TopLeft).With(
            a = Block(40, 20), b = Block(40, 20), c = Block(40, 20)));
        // The parts and gaps take 140 of 300, and aligned to the right the row leaves the spare
        // 160 in front.
        Assert.Equal((160, 15, 40, 20), Place(a));
        b.Grow();
        c.Grow(3);
        row.Stretch = true;
        // The spare 160 is shared by weight, 1 to 3: b gets 40 + 40 and c gets 40 + 120. Stretch
        // gives them the full height of 50.
        Assert.Equal((50, 0, 80, 50), Place(b));
        Assert.Equal((140, 0, 160, 50), Place(c));
    }

    [Fact]
    public void Grids_fill_row_by_row()
    {
        var cells = Enumerable.Range(0, 7).Select(_ => Block(1, 1)).ToArray();
        Grid grid;
        Canvas.With(grid = Grid(columns: 3, cell: 20, gap: 4).At(Align.TopLeft).With(cells));
        // Seven cells in three columns need three rows: 3 * 20 + 2 * 4 = 68 both ways. The cell
        // size replaces the children's own size of 1.
        Assert.Equal((0, 0, 68, 68), Place(grid));
        Assert.Equal((24, 24, 20, 20), Place(cells[4]));
        cells[0].Object.SetActive(false);
        // Hidden cells are skipped, so the fifth cell becomes the fourth and opens the second row.
        Assert.Equal((0, 24, 20, 20), Place(cells[4]));
        Assert.Equal(44, grid.Object.Rect.Height);
        // Zero columns means as many as the width holds: four cells take 92 of 100 and a fifth
        // would need 116. The fourth active cell thus ends the first row at 3 * 24 = 72.
        grid.Columns = 0;
        grid.Width(100);
        Assert.Equal((72, 0, 20, 20), Place(cells[4]));
    }

    [Fact]
    public void A_column_is_as_high_as_its_wrapped_text()
    {
        var style = new TextStyle(20);
        Label text;
        Rect below;
        Canvas.With(Column().Width(150).At(Align.TopLeft).With(
            text = Label("Words that need more than one line", style),
            below = Block(10, 10)));
        // Three lines of 25 at a width of 150; the shorter text needs one line, and the part below
        // moves up with it.
        Assert.Equal(75, Place(below).Y);
        text.Text = "Few words";
        Assert.Equal(25, Place(below).Y);
    }

    [Fact]
    public void Texts_that_may_be_cut_yield_in_a_full_row()
    {
        Label name;
        Rect value;
        Canvas.With(Row(gap: 10).Size(200, 30).At(Align.TopLeft).With(
            name = Label("A hunter with a very long name", new TextStyle(20)).OneLine(),
            value = Block(80, 30)));
        // The block keeps its 80 and the gap its 10, so the text is cut to the remaining 110 and
        // ends with an ellipsis.
        Assert.Equal((120, 0, 80, 30), Place(value));
        Assert.Equal(["A hunter…"], name.ShownLines);
    }

    [Theory]
    [InlineData(Align.Top, 140, 70, 930, 40)]
    [InlineData(Align.Bottom, 140, 580, 930, 40)]
    [InlineData(Align.Left, 140, 70, 40, 550)]
    [InlineData(Align.Right, 1030, 70, 40, 550)]
    public void Docked_parts_follow_an_edge(Align edge, float x, float y, float width, float height)
    {
        Rect part;
        Canvas.With(Block(1000, 600).With(part = Area().Dock(edge, 40, left: 0, top: 10, right: 70, bottom: 40)));
        // The margins apply to the free edges as well: docked at the top, the part is 1000 - 0 -
        // 70 = 930 wide, and docked at the right it begins at 1140 - 70 - 40 = 1030.
        Assert.Equal((x, y, width, height), Place(part));
    }

    [Fact]
    public void A_frame_without_changes_allocates_nothing()
    {
        Canvas.With(Row(gap: 4).With(Enumerable.Range(0, 50).Select(i => Label($"Text {i}", new TextStyle())).ToArray()));
        // The first frames may build and grow what later ones reuse, so they run before the
        // measurement.
        for (var i = 0; i < 30; i++) { Play(); Painter.Collect(); }
        Assert.Equal(0, Allocated.By(() => { Play(); Painter.Collect(); }));
    }

    [Fact]
    public void An_hour_of_moving_adds_up_to_nothing()
    {
        Rect bobbing, sliding;
        Canvas.With(bobbing = Block(20, 20).At(Align.TopLeft, 3.3f, 7.7f), sliding = Block(20, 20).At(Align.TopLeft, 3.3f, 7.7f));
        bobbing.ShiftTo(new Vector2(0, 8), 0.5f).Loop(yoyo: true);
        sliding.OffsetTo(new Vector2(3.3f, 8), 0.5f).Loop(yoyo: true);
        // An hour holds 3600 trips there and back. A tween that added small steps to the place
        // would gather rounding errors, since 3.3 and 7.7 have no exact binary form. Shift lies on
        // top of the place while Offset is the place itself, so both ways are tried.
        Play(3600);
        (bobbing.Shift, sliding.Offset) = (Vector2.Zero, new Vector2(3.3f, -7.7f));
        Assert.Equal((3.3f, 7.7f, 20, 20), Place(bobbing));
        Assert.Equal((3.3f, 7.7f, 20, 20), Place(sliding));
    }

    sealed class Immeasurable : Component, IContent
    {
        public float Measure(int axis) => throw new InvalidOperationException("no size");
    }

    [Fact]
    public void What_cannot_be_measured_takes_no_room_and_harms_no_other()
    {
        Rect beside;
        // The failing part comes first in the row, so any width given to it would push the block
        // away from 0. The exception has to end in the log with the object's name instead of
        // stopping the layout.
        Canvas.With(Row().At(Align.TopLeft).With(Part<Immeasurable>().Fit(), beside = Block(10, 10)));
        Assert.Equal((0, 0, 10, 10), Place(beside));
        Assert.All(TakeErrors(), e => Assert.Contains("no size (in 'Immeasurable')", e));
    }
}

/*
 * Checks a list that creates rows only for the items in or near the window and uses them again for
 * others as it scrolls. The constructor puts such a list into a scroll view and fills it through
 * Show, which hands the list a function that writes an item into a row. The tests then scroll by
 * code, finger or wheel, or call Show again, and look at which items have rows and whether a row
 * brings along something from an earlier item.
 */
using System.Numerics;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.Engine.Tests;

/// <summary>Three hundred rows of 50 in a window 300 high, in the middle of the screen.</summary>
public sealed class LongListTests : TestScreen
{
    static readonly Vector2 middle = new(640, 360);

    readonly List<string> clicked = [];
    readonly ScrollView view;
    readonly LongList list;

    public LongListTests()
    {
        Canvas.With(view = Scroll(list = LongList(rowHeight: 40, gap: 10)).Size(200, 300));
        Show(300);
    }

    sealed class ItemRow : Component
    {
        internal Label Text { get; private set; } = null!;
        internal Button Button { get; private set; } = null!;
        /// <summary>
        /// Replaced whenever the row gets an item. The button calls it through a lambda that reads
        /// the property at the time of the click, so a reused row reports its present item and
        /// gathers no handlers.
        /// </summary>
        internal Action Clicked { get; set; } = () => { };

        protected internal override void Build()
        {
            Button = Object.Add<Button>(b => b.Clicked += () => Clicked());
            Object.Add<Image>();
            this.With(Text = Label("", new TextStyle()));
        }
    }

    void Show(int count, string name = "Item") => list.Show(Enumerable.Range(0, count), (ItemRow row, int item) =>
    {
        row.Text.Text = $"{name} {item}";
        row.Clicked = () => clicked.Add($"{item}");
    });

    /// <summary>
    /// The labels come in the order of the tree. Tests read the first as the uppermost and the last
    /// as the lowest, so the list has to keep its rows in the order of the items.
    /// </summary>
    string[] Texts => [.. list.Object.FindAllDown<Label>().Select(l => l.Text)];

    /// <summary>
    /// Single fails as well when two rows show the same item.
    /// </summary>
    ItemRow Row(string text) => list.Object.FindAllDown<ItemRow>().Single(r => r.Text.Text == text);

    [Fact]
    public void Only_the_rows_in_view_exist_and_each_keeps_its_item()
    {
        // The range is 300 * 50 - 10 - 300 = 14,690, as the last row has no gap after it. Six rows
        // fill the window at the top, and one more is ready below.
        Assert.Equal((14_690, 7), (view.Range, Texts.Length));
        var fourth = Row("Item 3");
        for (var way = 0; way <= 150; way += 30)
        {
            view.Scrolled = way;
            Play();
            Assert.Same(fourth, Row("Item 3"));
        }
        // At 150 the window shows items 3 to 8; one more is ready at either end.
        Assert.Equal(Enumerable.Range(2, 8).Select(i => $"Item {i}"), Texts);
        // Half the row's height added to its centre gives its upper edge, which has to lie on the
        // window's, 150 above the middle.
        Assert.Equal(150, fourth.Object.Rect.Centre.Y * 80 + 20, 0.01f);
        view.Position = 0;
        Play();
        Assert.Equal("Item 299", Texts[^1]);
        // Rows are used again: after the jump to the end there are hardly more than the window
        // needs.
        Assert.InRange(list.Object.Children.Count, 7, 9);
    }

    [Fact]
    public void Another_list_begins_at_its_top_though_the_last_one_was_still_rolling()
    {
        foreach (var change in (Action[])[() => view.Position = 1, () => Show(0)])
        {
            World.Input.Move(middle);
            World.Input.Wheel(-5);
            // A tenth of a second leaves the wheel's glide unfinished. Whether the list is then
            // sent to its top or emptied, the rest of the glide must not move the next one.
            Play(0.1);
            change();
            Show(100, "Other");
            Play(1);
            Assert.Equal("Other 0", Texts[0]);
        }
    }

    [Fact]
    public void Rows_are_touched_and_dragged_like_any_others()
    {
        World.Input.Click("Item 2");
        World.Input.Press(middle);
        // The drag passes twenty rows, with a frame after each step, so the row that was first
        // touched leaves the window while the finger still holds it. The drag has to go on all the
        // same.
        for (var way = 10; way <= 1000; way += 10)
        {
            World.Input.Move(middle - new Vector2(0, way));
            Play();
        }
        Assert.Equal(1000, view.Scrolled, 0.01f);
        World.Input.Release(middle - new Vector2(0, 1000));
        World.Input.Click("Item 22");

        // The wheel takes the row away that a finger holds.
        World.Input.Press(middle);
        // The finger holds item 23 at this point. The wheel moves it out of the window, so the
        // release may click neither it nor the row that has come under the finger.
        World.Input.Wheel(-20);
        Play(1);
        World.Input.Release(middle);
        Assert.Equal(["2", "22"], clicked);
    }

    [Fact]
    public void A_tween_ends_with_the_item_that_it_belongs_to()
    {
        var row = Row("Item 1");
        row.Object.ScaleTo(2, 1);
        row.Object.Rect.ShiftTo(new Vector2(50, 0), 1);
        Play(0.5);
        Show(300, "New");
        Play(0.2);
        // The same item keeps its row through Show, and its tween runs on: after 0.7 of a second
        // on the way from 1 to 2 the scale is about 1.7.
        Assert.InRange(Row("New 1").Object.LocalScale.X, 1.6f, 1.8f);
        list.ScrollTo(100);
        // After the jump the rows belong to other items. Tweens have to end and scale and shift to
        // be reset, or a new item would appear enlarged or out of place.
        Assert.All(list.Object.FindAllDown<ItemRow>(), r => Assert.Equal((1, Vector2.Zero), (r.Object.LocalScale.X, r.Object.Rect.Shift)));
    }

    [Fact]
    public void It_shows_other_items_and_other_rows_without_leaving_its_place()
    {
        list.ScrollTo(100);
        // ScrollTo brings the item to the middle of the window.
        Assert.Equal("Item 100", Texts[Texts.Length / 2]);
        var row = Row("Item 100");
        Show(299, "New");
        Assert.Same(row, Row("New 100"));
        // Rows of another type can't reuse the old ones, yet the place in the list stays.
        list.Show(Enumerable.Range(0, 299), (Label label, int item) => label.Text = $"Other {item}");
        Assert.Contains("Other 100", Texts);
        Show(10);
        Assert.Equal("Item 9", Texts[^1]);
        // Ten items leave a range of 10 * 50 - 10 - 300 = 190, so the list is moved back to its
        // new end.
        Assert.Equal(190, view.Scrolled);
        Show(0);
        Assert.Empty(Texts);
        Show(300);
        list.ScrollTo(299, seconds: 0.2f);
        Play(0.3);
        Assert.Equal(("Item 299", 0), (Texts[^1], view.Position));
    }

    [Fact]
    public void Cells_fill_row_by_row()
    {
        list.Columns = 4;
        Assert.Equal(75 * 50 - 10, list.Object.Rect.Height);
        Show(300);
        Assert.Equal(28, Texts.Length);
        // Four columns share the width of 200 less three gaps: 170 / 4 = 42.5. Seven rows of them
        // make the 28 texts above.
        Assert.Equal(new Vector2(42.5f, 40), list.Object.Children[5].Rect.Size);
        Assert.Equal(Row("Item 1").Object.Rect.Centre.X, Row("Item 5").Object.Rect.Centre.X);
    }
}

/*
 * Checks how a scroll view answers to fingers, wheel, code and a scroll bar. The constructor fills
 * it with twenty buttons that write their number to clicked, so a test can tell a scroll from a
 * click. The tests send input, let frames pass with Play and compare Scrolled, the pixels from the
 * top, or Position, which runs from 1 at the top to 0 at the end. The content is 1000 high and the
 * window 300, which leaves a range of 700.
 */
using System.Numerics;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.Engine.Tests;

/// <summary>A list of twenty rows of 50 in a window 300 high, in the middle of the screen.</summary>
public sealed class ScrollTests : TestScreen
{
    static readonly Vector2 middle = new(640, 360);

    readonly List<string> clicked = [];
    readonly ScrollView view;

    public ScrollTests()
    {
        var rows = Enumerable.Range(0, 20).Select(i => Part<Button>(b => b.Clicked += () => clicked.Add($"{i}"))
            .Also<Button, Image>().Size(200, 50).With(Label($"Row {i}", new TextStyle()))).ToArray();
        Canvas.With(view = Scroll(Column().With(rows)).Size(200, 300));
    }

    /// <summary>
    /// Drags in five steps with a frame after each and then lets go. The frames are needed: the
    /// view can only gain a speed to run on with if time passes between the moves.
    /// </summary>
    void Flick(float way)
    {
        World.Input.Press(middle);
        for (var i = 1; i <= 5; i++)
        {
            World.Input.Move(middle + new Vector2(0, way * i / 5));
            Play();
        }
        World.Input.Release(middle + new Vector2(0, way));
    }

    [Fact]
    public void A_drag_moves_the_list_and_clicks_nothing()
    {
        Assert.Equal((700, 1), (view.Range, view.Position));
        World.Input.Press(middle);
        World.Input.Move(middle - new Vector2(0, 10));
        World.Input.Move(middle - new Vector2(0, 110));
        Assert.Equal(110, view.Scrolled, 0.01f);
        // Holding still before the release lets the speed fade, so the list stays where the finger
        // left it.
        Play(0.5);
        World.Input.Release(middle - new Vector2(0, 110));
        Play(0.5);
        Assert.Equal(110, view.Scrolled, 1f);
        Assert.Empty(clicked);
        // At 110 the middle of the window is 260 from the top, which is in row 5 with its 250 to
        // 300.
        World.Input.Click(middle);
        Assert.Equal(["5"], clicked);
    }

    /// <summary>A row of the list holds a list of its own, which goes across.</summary>
    [Theory]
    [InlineData(400, -80, 0, 80, 0)]
    [InlineData(400, -20, -80, 0, 80)]
    [InlineData(100, -80, 0, 0, 0)]
    [InlineData(100, 20, -80, 0, 80)]
    public void A_drag_goes_to_the_list_that_can_follow_it(float length, float x, float y, float across, float down)
    {
        // The inner list is 200 wide: a length of 400 gives it a range of 200, while one of 100
        // fits and leaves nothing to scroll. A drag across then moves neither list, since the
        // outer one only goes down.
        var inner = Scroll(Row().With(Area().Size(length, 50)), across: true).Size(200, 50);
        view.Content!.Object.Children[3].Find<Button>()!.With(inner);
        // Row 3 covers 360 to 410 on the screen, so 20 below the middle is well inside the inner
        // list.
        var at = middle + new Vector2(0, 20);
        World.Input.Press(at);
        World.Input.Move(at + new Vector2(x, y) / 2);
        World.Input.Move(at + new Vector2(x, y));
        Assert.Equal((across, down), (MathF.Round(inner.Scrolled), MathF.Round(view.Scrolled)));
        World.Input.Release(at + new Vector2(x, y));
        // The wheel over a list that goes across must leave it alone, so it starts from 0 to make
        // a move visible.
        inner.Scrolled = 0;
        World.Input.Wheel(-1);
        Play(1);
        Assert.Equal(0, inner.Scrolled);
    }

    [Fact]
    public void A_flick_runs_on_until_it_is_caught()
    {
        Flick(-60);
        var left = view.Scrolled;
        Play(0.3);
        Assert.True(view.Scrolled > left + 50, $"{left} to {view.Scrolled}");
        // A touch stops the list at once, and it stays still while the finger holds it.
        World.Input.Press(middle);
        left = view.Scrolled;
        Play(0.3);
        Assert.Equal(left, view.Scrolled);
    }

    [Theory]
    [InlineData(200, 0)]
    [InlineData(-3000, 700)]
    public void Beyond_an_end_it_gives_way_and_comes_back(float way, float end)
    {
        Flick(way);
        // Beyond the end the list follows with growing resistance: 200 too far and some 2300 too
        // far both end between 50 and 150 past it. A second later it stands exactly on the end.
        Assert.InRange(MathF.Abs(view.Scrolled - end), 50, 150);
        Play(1);
        Assert.Equal(end, view.Scrolled);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)] // as a chat does with every change
    public void A_list_that_gets_shorter_shows_its_end_at_once(bool isSentThere)
    {
        view.Position = 0;
        Play();
        // Eight of twenty rows remain, 400 high, so the range shrinks from 700 to 100 while the
        // list stands at 700.
        foreach (var row in view.Content!.Object.Children.Skip(8).ToArray()) row.SetActive(false);
        if (isSentThere) view.ScrollTo(0, 0.2f);
        Play();
        // One frame has to be enough. A slow return would show an empty window meanwhile, and a
        // ScrollTo with a duration, given in the same frame, must not bring that about either.
        Assert.Equal(100, view.Scrolled);
        Play(1);
        Assert.Equal(100, view.Scrolled);
        Painter.Collect();
        Assert.Contains(Painter.Seen(), s => s.Graphic.Shown == "Row 7");
    }

    [Fact]
    public void A_list_can_show_other_rows_and_keeps_the_old_ones()
    {
        Column list;
        Canvas.With(list = Column());
        list.Show([1, 2, 3], (Label label, int number) => label.Text = $"{number}");
        // Rows of another type are made beside the old ones, which are put out of use but not
        // destroyed.
        list.Show([1, 2], (Image image, int number) => image.Object.Name = $"Picture {number}");
        Assert.Equal(2, list.Object.FindAllDown<Widget>().Count(w => w is Image));
        list.Show([4, 5], (Label label, int number) => label.Text = $"{number}");
        Assert.Equal(["4", "5"], list.Object.FindAllDown<Widget>().Select(w => w.Shown));
        // Three labels and two pictures: the last call took two of the old labels again and made
        // nothing new.
        Assert.Equal(5, list.Object.Children.Count);
    }

    [Fact]
    public void The_wheel_glides_and_stops_at_the_end()
    {
        World.Input.Move(middle);
        World.Input.Wheel(-2);
        Play();
        // After a single frame the list is on its way but hasn't arrived.
        Assert.InRange(view.Scrolled, 1, 100);
        Play(1);
        // Two notches make 192, so one is 96 pixels. Fifty would lead far past the range and have
        // to stop exactly at the end.
        Assert.Equal(192, view.Scrolled);
        World.Input.Wheel(-50);
        Play(1);
        Assert.Equal(0, view.Position);
    }

    [Fact]
    public void It_scrolls_to_a_place_and_shows_only_what_is_in_the_window()
    {
        view.ScrollTo(0.5f, 0.2f);
        Play(0.3);
        Assert.Equal(350, view.Scrolled);
        Painter.Collect();
        var seen = Painter.Seen().Select(s => s.Graphic.Shown).Where(s => s.StartsWith("Row"));
        // Half the range is 350, exactly the upper edge of row 7; six rows of 50 fill the window,
        // and neighbours that only touch its edge aren't drawn.
        Assert.Equal(["Row 7", "Row 8", "Row 9", "Row 10", "Row 11", "Row 12"], seen);
        // A row outside the window can't be clicked, even though its object exists.
        Assert.Throws<InvalidOperationException>(() => World.Input.Click("Row 3"));
        World.Input.Click("Row 7");
        Assert.Equal(["7"], clicked);
    }

    [Fact]
    public void The_bar_follows_the_list_and_leads_it()
    {
        Rect thumb;
        var bar = Part<ScrollBar>(b => b.View = view).Also<ScrollBar, Image>().Size(10, 300).At(Align.Right);
        Canvas.With(bar.With(thumb = Area().Size(10, 20).At(Align.Top)));
        bar.Thumb = thumb;
        view.Position = 0;
        Play();
        // The thumb takes the share of the bar that the window has of the content: 300 * 300 /
        // 1000 = 90. That leaves it 210 to travel, all of it used at the end of the list.
        Assert.Equal((90, -210), (thumb.Height, thumb.Offset.Y));
        // Drag counts upwards here: 105 of the 210 brings the thumb from the lower end to the
        // half.
        World.Input.Drag(thumb, new Vector2(0, 105));
        Assert.Equal(0.5f, view.Position, 0.01f);
    }
}

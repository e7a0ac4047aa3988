/*
 * Checks the helpers that place and animate parts on a canvas: a bar that follows a world object,
 * sibling order, scale animations and scrolling to an item. Each test puts parts on the inherited
 * Canvas, calls a helper, lets time pass with Play where the effect needs it, and compares plain
 * numbers.
 */
using System.Numerics;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.Game.Tests.UI;

public class PlacementHelperTests : TestScreen
{
    sealed class Cameraman : Component
    {
        /// <summary>
        /// The camera ends a frame half a unit further on, so a bar placed from its earlier
        /// position would miss the fighter by far more than the tolerance of 0.001.
        /// </summary>
        protected override void LateUpdate() => Object.Position += new Vector3(0.5f, 0, 0);
    }

    [Fact]
    public void A_bar_stays_over_its_fighter_while_the_camera_moves()
    {
        Camera.Object.Add<Cameraman>();
        var fighter = new SceneObject("Fighter") { Position = new(3, 1, 0) };
        var bar = Part<Image>();
        Canvas.With(Area().At(Align.Top, 0, 50).With(bar));
        bar.Object.Add<UGUI_FollowTarget>().Target = fighter;
        for (var frame = 0; frame < 3; frame++)
        {
            Play();
            Assert.Equal(new Vector2(3, 1), bar.Rect.Centre, (a, b) => Vector2.Distance(a, b) < 0.001f);
        }
        fighter.Destroy();
        Play();
        Assert.True(bar.IsActive);
    }

    [Fact]
    public void Siblings_change_places()
    {
        Rect a, b, c, inner;
        Canvas.With(a = Area(), b = Area().With(Area(), inner = Area(), Area()), c = Area());
        UITools.BringToFront(inner.Object);
        Assert.Equal((2, 2), (inner.Object.SiblingIndex, b.Object.SiblingIndex));

        // The order is a, c, b now.
        UITools.BringBackOfSibling(c.Object, b.Object);
        // The second argument is the one that moves, to the place just before the first: here b
        // goes before c, and in the next call a does, which gives b, a, c.
        Assert.Equal((0, 1, 2), (a.Object.SiblingIndex, b.Object.SiblingIndex, c.Object.SiblingIndex));
        UITools.BringBackOfSibling(c.Object, a.Object);
        Assert.Equal((0, 1, 2), (b.Object.SiblingIndex, a.Object.SiblingIndex, c.Object.SiblingIndex));
    }

    [Fact]
    public void A_part_pops_when_its_layout_says_so()
    {
        var part = Area().Also<Rect, UIPlayPop>(p => p.onEnable += p.PlayScale);
        Canvas.With(part);
        Assert.Equal(0.1f, part.Object.LocalScale.X);
        Play(0.3);
        Assert.Equal(1, part.Object.LocalScale.X, 0.001f);
        part.Object.Find<UIPlayPop>()!.PlayPop();
        Play(0.1);
        Assert.NotEqual(1, part.Object.LocalScale.X);
        Play(0.2);
        Assert.Equal(1, part.Object.LocalScale.X, 0.001f);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_list_brings_an_item_into_its_middle_or_first(bool across)
    {
        Rect[] items = [.. Enumerable.Range(0, 10).Select(_ => Area().Size(100, 100))];
        var list = across ? Scroll(Row().With(items), across: true) : Scroll(Column().With(items));
        Canvas.With(list.Size(300, 300));
        Play();
        // Item 5 spans 500 to 600, so its middle at 550 less half the view, 150, gives 400.
        list.CenterOnItem(items[5], 0);
        Assert.Equal(400, list.Scrolled, 0.01f);
        list.TopOnItem(items[4], 0.2f);
        Play(0.3);
        Assert.Equal(400, list.Scrolled, 0.01f);
        // The middle of item 9 would ask for 950 - 150 = 800, but 1000 of content in a view of 300
        // scrolls no further than 700.
        list.CenterOnItem(items[9], 0);
        Assert.Equal(700, list.Scrolled, 0.01f);
    }
}

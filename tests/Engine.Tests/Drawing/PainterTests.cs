/*
 * Checks what the painter collects from the tree of objects: which graphics it visits, in what
 * order, how it clips them and how it joins them into stretches. Tests build a small tree, collect
 * a picture through the helpers of PaintedWorld and compare names, boxes or raw vertices. Nested
 * classes stand in for graphics that count, clip or fail.
 */
using System.Numerics;

namespace LanternMarch.Engine.Tests;

public class PainterTests : PaintedWorld
{
    sealed class Witness : Graphic
    {
        internal int Visits { get; private set; }
        protected internal override void Paint(Painter painter) => Visits++;
    }

    [Fact]
    public void What_is_wholly_clear_is_not_even_visited()
    {
        // An opacity of zero on the parent makes the painter skip everything below it, so Paint is
        // not called; at 0.5 the one further picture calls it once.
        var field = new SceneObject("field").Add<Opacity>(o => o.Value = 0);
        var witness = new SceneObject("witness", field.Object).Add<Witness>();
        Show("screen");
        Assert.Equal(("screen", 0), (Seen(), witness.Visits));
        field.Value = 0.5f;
        Seen();
        Assert.Equal(1, witness.Visits);
    }

    static SceneObject Sorted(string? layer, int order, SceneObject? parent = null, bool asOne = false)
    {
        var thing = new SceneObject("sorted", parent);
        thing.Add<Sorting>(s => (s.Layer, s.Order, s.AsOne) = (layer, order, asOne));
        return thing;
    }

    /// <summary>
    /// Orders add up along the tree: 10 - 1 = 9, 10, and 10 + 1 = 11. The front one is last in
    /// spite of its -5, because its layer is compared first. Both a and b have no order, so the
    /// sibling index puts b ahead.
    /// </summary>
    [Fact]
    public void Layer_decides_then_the_sum_of_orders_then_the_place_in_the_tree()
    {
        Show("front", Sorted("UI_0", -5));
        var ten = Sorted(null, 10);
        Show("eleven", Sorted(null, 1, ten));
        Show("ten", ten);
        Show("nine", Sorted(null, -1, ten));
        Show("a");
        Show("b").Object.SiblingIndex = 0;
        Assert.Equal("b a nine ten eleven front", Seen());
    }

    [Fact]
    public void Nothing_comes_between_the_parts_of_a_group()
    {
        // Layers and orders inside a group are compared within it alone: UI_9 does not lift its
        // sprite above the outsiders. To the outside the whole group is Object_3 at 5, which ties
        // with "before", and the later place in the tree wins.
        var group = Sorted("Object_3", 5, asOne: true);
        Show("over", Sorted("UI_9", 100, group));
        Show("under", Sorted("Default", -100, group));
        var inner = Sorted(null, 0, group, asOne: true);
        Show("inner2", Sorted(null, 2, inner));
        Show("inner1", Sorted(null, 1, inner));
        Show("behind", Sorted("Object_3", 4));
        Show("before", Sorted("Object_3", 5));
        Assert.Equal("behind under inner1 inner2 over before", Seen());
    }

    [Fact]
    public void Only_what_is_active_and_in_view_shows()
    {
        Show("far", x: 20);
        // The picture ends at 8, and this sprite starts at 8.4 - 0.5 = 7.9, so a sliver of it is
        // in view.
        Show("edge", x: 8.4f);
        Show("sleeping").Object.SetActive(false);
        Show("off").Enabled = false;
        Show("clear").Colour = Colour.Clear;
        var pale = Show("pale");
        pale.Object.Add<Opacity>().Value = 0.5f;
        Assert.Equal("edge pale", Seen());
        // White at half opacity: the colour is multiplied by its alpha, so all four bytes are
        // 0x80.
        Assert.Equal(0x80808080, Painter.Vertices[^1].Tint);

        var camera = new SceneObject("camera") { Position = new(20, 0, 0) };
        camera.Add<Camera>();
        Assert.Equal("far", Seen());
    }

    sealed class Window : Component, IPaintScope
    {
        public void Enter(Painter painter) => painter.State.Clip = painter.State.Clip.And(Box.Around(Vector2.Zero, Vector2.One));
    }

    [Fact]
    public void A_clip_cuts_upright_quads_themselves_and_is_left_to_the_card_for_turned_ones()
    {
        var window = new SceneObject("window");
        window.Add<Window>();
        var upright = Show("upright", window, 0.25f, 0.5f);
        Show("outside", window, 1.1f);
        // The sprite reaches from -0.25 to 0.75 and from 0 to 1; the window ends at 0.5 both ways.
        // Of its 80 pixels of width 60 remain, hence the texture place of the bottom right corner
        // below.
        Assert.Equal(new Box(new(-0.25f, 0), new(0.5f, 0.5f)), WhereIs(upright));
        Assert.Equal(new Vector2(60, 80) / 256, Painter.Vertices[2].Texture);
        // The quad was cut itself, so its stretch needs no clip. The turned one can't be cut that
        // way and gets a stretch that carries the window.
        Assert.Equal(Box.Everything, Painter.Stretches[0].Clip);

        var turned = Show("turned", window);
        turned.Object.LocalRotation = 45;
        Assert.Equal("upright turned", Seen());
        Assert.Equal(Box.Around(Vector2.Zero, Vector2.One), Painter.Stretches[1].Clip);
    }

    [Fact]
    public void Nothing_shows_in_a_window_that_is_out_of_sight()
    {
        var outer = new SceneObject("outer");
        outer.Add<Window>();
        // Beside the outer one, and above the picture's edge.
        foreach (var (x, y) in ((float, float)[])[(2, 0), (0, 6)])
        {
            var inner = new SceneObject("inner", x > 0 ? outer : null) { LocalPosition = new(x, y, 0) };
            inner.Add<Mask>();
            inner.Rect.Size = new(1);
            // The wheel is 5 units wide and turned, so it reaches about 3.5 units from its centre:
            // back into the outer window, or down into the picture. It is hidden just because its
            // own mask lies out of sight.
            var wheel = Show("wheel", inner);
            (wheel.Size, wheel.Object.LocalRotation) = (new(400), 45);
        }
        Assert.Equal("", Seen());
    }

    [Fact]
    public void Neighbours_on_one_page_make_one_stretch()
    {
        var other = new TexturePage(1, "", 256, 256);
        for (var i = 0; i < 5; i++) Show("a");
        // Blend, grey and fill travel in the vertex colours, so different looks still share a
        // stretch; a change of page begins a new one.
        Show("b", page: other).Look = new Look(Blend.Additive, Grey: 1);
        Show("b", page: other).Look = new Look(Fill: Colour.White);
        Painter.Collect();
        Assert.Equal([(0, 5), (5, 2)], Painter.Stretches.ToArray().Select(s => (s.First, s.Count)));
    }

    [Fact]
    public void Looks_become_two_colours_of_each_corner()
    {
        var red = new Colour(1, 0, 0);
        void Same(uint tint, uint add, Colour colour, Look look) => Assert.Equal((tint, add), Vertex.Shade(colour, look, 1));
        // Alpha is the highest byte and red the lowest. Additive keeps the colour but drops alpha
        // to zero; grey goes into the highest byte of the second colour. A fill of half red leaves
        // half the tint, 0x80, and adds 0x80 of red.
        Same(0xFF0000FF, 0, red, default);
        Same(0x80000080, 0, red.WithAlpha(0.5f), default);
        Same(0x000000FF, 0, red, new Look(Blend.Additive));
        Same(0xFFFFFFFF, 0xFF000000, Colour.White, new Look(Grey: 1));
        Same(0xFF000000, 0x00FFFFFF, red, new Look(Fill: Colour.White));
        Same(0xFF808080, 0x00000080, Colour.White, new Look(Fill: red.WithAlpha(0.5f)));
    }

    sealed class Broken : Graphic
    {
        protected internal override void Paint(Painter painter) => throw new InvalidOperationException("no paint");
    }

    [Fact]
    public void What_fails_to_paint_is_told_once_and_harms_no_other()
    {
        new SceneObject("broken").Add<Broken>();
        Show("sound");
        Assert.Equal("sound", Seen());
        // The second picture fails again, yet a single error may have been told.
        Assert.Equal("sound", Seen());
        Assert.Contains("no paint (in 'broken')", Assert.Single(TakeErrors()));
    }

    [Fact]
    public void A_warm_painter_allocates_nothing()
    {
        for (var i = 0; i < 2000; i++) Show("a", Sorted("UI_1", i * 7 % 100, asOne: i % 9 == 0), page: new TexturePage(i % 3, "", 256, 256));
        // The first pictures may let the buffers grow to the size of the scene; what is measured
        // comes after that.
        for (var i = 0; i < 3; i++) Painter.Collect();
        Assert.Equal(0, Allocated.By(() => Painter.Collect()));
    }
}

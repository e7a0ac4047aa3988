/*
 * Checks how labels break, shrink, cut and draw text, partly by the lines they report and partly
 * by the vertices that reach the painter. Show puts a label of fixed size on the canvas; tests
 * that need one as large as its words add it directly. ShownLines is read straight after a change,
 * but Painter.Collect has to run before Vertices, Stretches or the atlas pages are looked at.
 * Where the vertices of several texts are compared, the canvas's children are destroyed in
 * between, so that only one label is drawn.
 */
using System.Numerics;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.Engine.Tests;

public sealed class LabelTests : TestScreen
{
    static readonly TextStyle style = new(Size: 20);

    Label Show(string text, float width, float height, bool wrap = true, bool cut = false, float smallest = 0)
    {
        var label = Label(text, style).Size(width, height);
        (label.Wrap, label.Cut, label.SmallestSize) = (wrap, cut, smallest);
        Canvas.With(label);
        return label;
    }

    /// <summary>
    /// Bars stand for line ends, so an empty line gives two in a row. A word wider than the label
    /// is broken inside: 26 letters at width 130 fall into 12, 11 and 3. The i tag isn't known, so
    /// it stays in the text as written.
    /// </summary>
    [Theory]
    [InlineData("등불을 든 행렬이 간다", 110, "등불을 든|행렬이 간다")]
    [InlineData("The march goes on", 90, "The|march|goes on")]
    [InlineData("one\n\ntwo", 300, "one||two")]
    [InlineData("abcdefghijklmnopqrstuvwxyz", 130, "abcdefghijkl|mnopqrstuvw|xyz")]
    [InlineData("<color=red>5 < 6</color> <b>and</b> <i>so</i>", 300, "5 < 6 and <i>so</i>")]
    [InlineData("<size=40>big</size> words", 100, "big|words")]
    public void Breaks_between_words_and_shows_only_known_tags_as_style(string text, float width, string lines)
    {
        var label = Show(text, width, 200);
        Assert.Equal(lines, string.Join('|', label.ShownLines));
    }

    [Theory]
    [InlineData("<size=1e30>big</size> words")]
    [InlineData("<size=0.0001>small</size> words")]
    [InlineData("<size=NaN>none</size> words")]
    [InlineData("<size=-20>less</size> words")]
    [InlineData("<size=Infinity>end</size>less words")]
    public void A_hostile_size_harms_nothing(string text)
    {
        var label = Label(text, style with { Outline = 3 });
        Canvas.With(label);
        Painter.Collect();
        Assert.InRange(label.Rect.Width, 1, 10_000);
        Assert.InRange(label.Rect.Height, 1, 1000);
        // A negative size set from code only has to get through the next Collect without an
        // exception.
        label.Size = -1;
        Painter.Collect();
    }

    [Fact]
    public void Letters_that_the_typeface_lacks_show_as_boxes()
    {
        // The emoji is two chars but one letter, so it gives one box.
        Assert.Equal(Shown("Jos□ □□ □"), Shown("José かな 😀"));
        // A no-break space draws like a plain one, and a zero-width space leaves no trace.
        Assert.Equal(Shown("a b"), Shown("a\u00A0b\u200B"));

        List<(Vector2, Vector2)> Shown(string text)
        {
            Canvas.Object.DestroyChildren();
            Canvas.With(Label(text, style).At(Align.TopLeft));
            Painter.Collect();
            return [.. Painter.Vertices.ToArray().Select(v => (v.Position, v.Texture))];
        }
    }

    [Fact]
    public void What_does_not_fit_is_made_smaller_or_cut()
    {
        const string text = "A hunter with a very long name indeed";
        Assert.Equal(["A hunte…"], Show(text, 100, 30, cut: true).ShownLines);
        Assert.Equal(["A hunte…"], Show(text, 100, 30, wrap: false, cut: true).ShownLines);
        // With a smallest size the text shrinks until two lines fit into 160 by 40. With neither
        // that nor a cut, as in the next case, the whole text runs over the edge.
        Assert.Equal(["A hunter with a very", "long name indeed"], Show(text, 160, 40, smallest: 8).ShownLines);
        Assert.Equal([text], Show(text, 100, 30, wrap: false).ShownLines);
    }

    [Fact]
    public void Lines_in_the_middle_are_about_as_long_as_one_another()
    {
        const string text = "The spoils stay where they are, and so does your key";
        var line = Label(text, style);
        Canvas.With(line);
        // Ten units less than the whole line needs, so that just the last word falls over.
        var label = Show(text, line.Rect.Width - 10, 60);
        Assert.Equal(["The spoils stay where they are, and so does your", "key"], label.ShownLines);
        // Centring evens out the lines: the break moves from before "key" to before "are".
        label.Align = Align.Centre;
        Assert.Equal(["The spoils stay where they", "are, and so does your key"], label.ShownLines);
        label.Text = "A\nB";
        Assert.Equal(["A", "B"], label.ShownLines);
    }

    [Fact]
    public void Is_as_large_as_its_words_and_grows_with_them()
    {
        var label = Label("112", style);
        Canvas.With(label);
        var narrow = label.Rect.Size;
        label.Text = "112112";
        Assert.Equal(2 * narrow.X, label.Rect.Width, 1f);
        // At the width of three digits the six wrap into two lines, so the height doubles.
        label.Rect.Width = narrow.X;
        Assert.Equal(2 * narrow.Y, label.Rect.Height);
        // Three digits, each 0.55 to 0.65 of the size 20, are 33 to 39 wide.
        Assert.InRange(narrow.X, 3 * 0.55f * 20, 3 * 0.65f * 20);
    }

    [Theory]
    [InlineData(1280, 720)]
    [InlineData(1920, 1080)]
    public void Letters_stand_on_the_windows_own_pixels(int width, int height)
    {
        Screen.Size = new Vector2(width, height);
        Canvas.With(Label("달빛 Moon", style).At(Align.TopLeft, 13.3f, 7.7f));
        Play();

        Painter.Collect();
        // Six letters with four corners each; the space draws nothing.
        Assert.Equal(6, Painter.Vertices.Length / 4);
        foreach (var corner in Painter.Vertices)
        {
            var pixel = Camera.ToWindow(corner.Position);
            Assert.Equal(MathF.Round(pixel.X), pixel.X, 0.01f);
            Assert.Equal(MathF.Round(pixel.Y), pixel.Y, 0.01f);
        }
        // Drawn as large as it shows, not stretched.
        var texel = (Painter.Vertices[2].Texture - Painter.Vertices[0].Texture) * new Vector2(Painter.Stretches[0].Page.Width, Painter.Stretches[0].Page.Height);
        // Corners 0 and 2 lie opposite each other, so their difference holds the first letter's
        // width and height in pixels, to be matched with the texels it covers.
        var shown = Camera.ToWindow(Painter.Vertices[2].Position) - Camera.ToWindow(Painter.Vertices[0].Position);
        Assert.Equal(shown.X, texel.X, 0.01f);
        Assert.Equal(shown.Y, texel.Y, 0.01f);
    }

    [Theory]
    [InlineData("xzaeo")]
    [InlineData("HIS058")]
    [InlineData("달빛강이")]
    public void Letters_of_one_height_end_on_the_same_pixels(string letters)
    {
        for (var size = 12; size < 30; size++)
        {
            Canvas.Object.DestroyChildren();
            Canvas.With(Label(letters, style with { Size = size }));
            Painter.Collect();
            // Corners may stand at two heights only, one top and one bottom. Rounding keeps float
            // noise from counting as a third.
            var corners = Painter.Vertices.ToArray().Select(v => MathF.Round(v.Position.Y * 80, 2)).Distinct();
            Assert.Equal(2, corners.Count());
        }
    }

    [Fact]
    public void The_atlas_grows_with_the_letters_that_are_asked_for()
    {
        // Steps of 7 give 1500 different letters, the last 10,493 places after the first and still
        // a Hangul syllable.
        var hangul = string.Concat(Enumerable.Range(0, 1500).Select(i => (char)('가' + i * 7)));
        var label = Show(hangul, 1200, 700);
        label.Outline = 3;
        Painter.Collect();
        Assert.True(GlyphAtlas.Running.Pages.Count > 1);
        // The outline adds a second quad to each letter.
        Assert.Equal(3000, Painter.Vertices.Length / 4);
        Assert.Equal(GlyphAtlas.Running.Pages, Painter.Stretches.ToArray().Select(s => s.Page).Distinct());
    }

    [Fact]
    public void Letters_for_another_size_of_the_window_are_not_kept()
    {
        Show(string.Concat(Enumerable.Range(0, 300).Select(i => (char)('가' + i * 7))), 1200, 700);
        var pages = new HashSet<TexturePage>();
        for (var i = 0; i < 20; i++)
        {
            Screen.Size = new Vector2(1280 + 16 * i, 720 + 9 * i);
            Painter.Collect();
            // Gathered at every step, so a page that is gone by the end still counts.
            pages.UnionWith(GlyphAtlas.Running.Pages);
        }
        Assert.Single(pages);
    }

    [Fact]
    public void A_text_that_keeps_growing_and_shrinking_fills_no_memory()
    {
        var label = Show("달빛 사냥 12,345", 1200, 700);
        for (var i = 0; i < 2000; i++)
        {
            // Swings between 20 and 40 and hardly ever repeats a size, so keeping the letters of
            // each would fill page after page.
            label.Size = 30 + 10 * MathF.Sin(i * 0.37f);
            Painter.Collect();
        }
        Assert.InRange(GlyphAtlas.Running.Pages.Count, 1, 2);
    }

    [Theory]
    [InlineData(1280, 720)]
    [InlineData(1920, 1080)]
    public void The_screen_stands_still_while_the_camera_goes_and_comes_nearer(int width, int height)
    {
        Screen.Size = new Vector2(width, height);
        Canvas.With(Label("달빛 Moon", style).At(Align.TopLeft, 13, 7), Picture(null).Size(11, 21).At(Align.TopLeft, 31, 47));
        var before = Shown();
        var atlas = GlyphAtlas.Running;
        for (var i = 0; i < 100; i++)
        {
            (Camera.HalfHeight, Camera.Object.Position) = (3 + i % 4 * 0.5f, new Vector3(i * 0.37f, 2, 0));
            Play();
            Assert.All(Shown().Zip(before), p => Assert.True(Vector2.Distance(p.First, p.Second) < 0.01f, $"{p}"));
        }
        // The camera's zoom leaves the letters' size in the window alone, so it must not cause a
        // new atlas.
        Assert.Same(atlas, GlyphAtlas.Running);

        List<Vector2> Shown()
        {
            Painter.Collect();
            return [.. Painter.Vertices.ToArray().Select(v => Camera.ToWindow(v.Position))];
        }
    }
}

/*
 * Checks how pictures are laid out on a page and what is drawn around them. The first test packs
 * random sizes and compares the resulting rectangles; the second draws one tiny picture and reads
 * its margins back as letters.
 */
namespace LanternMarch.Content.Tests.Pictures;

public sealed class PageTests
{
    [Fact]
    public void Pictures_never_overlap_nor_leave_the_page()
    {
        // The fixed seed gives the same sizes on a given runtime, so a failure can be repeated.
        var random = new Random(7);
        var packer = new PagePacker(300, 400);
        var placed = new List<(int X, int Y, int W, int H)>();
        for (var i = 0; i < 300; i++)
        {
            var (w, h) = (random.Next(1, 60), random.Next(1, 60));
            // Place gives null when a picture finds no room; the loop goes on, as a smaller one
            // may still fit.
            if (packer.Place(w, h) is var (x, y))
                placed.Add((x, y, w, h));
        }

        Assert.True(placed.Count > 80, $"only {placed.Count} found room");
        Assert.True(packer.Height <= 400);
        Assert.All(placed, p => Assert.True(p.X >= 0 && p.Y >= 0 && p.X + p.W <= 300 && p.Y + p.H <= packer.Height));
        // The comparisons are strict, so pictures may touch.
        Assert.DoesNotContain(placed, a => placed.Any(b =>
            a != b && a.X < b.X + b.W && b.X < a.X + a.W && a.Y < b.Y + b.H && b.Y < a.Y + a.H));
    }

    /// <summary>A picture of two rows, "ab" and "cd", with its margins.</summary>
    [Theory]
    [InlineData(Edge.Clear, "......", "......", "..ab..", "..cd..", "......", "......")]
    [InlineData(Edge.Stretched, "aaabbb", "aaabbb", "aaabbb", "cccddd", "cccddd", "cccddd")]
    [InlineData(Edge.TiledAcross, "ababab", "ababab", "ababab", "cdcdcd", "cdcdcd", "cdcdcd")]
    public void The_margin_holds_what_would_lie_beside_the_picture(object edge, params string[] rows)
    {
        var page = new Page(6, 6);
        // Each letter fills the four bytes of one pixel, so every fourth byte of the page gives
        // one letter. Two pixels plus a margin of two on both sides make six.
        page.Place(new Raster(0, 0, 2, 2, [.. "abcd".SelectMany(c => Enumerable.Repeat((byte)c, 4))]), (Edge)edge);

        var letters = page.Draw().Where((_, i) => i % 4 == 0).Select(b => b == 0 ? '.' : (char)b);

        Assert.Equal(rows, letters.Chunk(6).Select(row => new string(row)));
    }
}

/*
 * Draws a red rectangle under various settings to check how a raster is cut, then runs the cache
 * over a temporary folder to check what it draws again. The expected numbers follow from the
 * rectangle, the density and the kind of edge.
 */
using System.Numerics;

namespace LanternMarch.Content.Tests.Pictures;

public sealed class RasteriserTests
{
    /// <summary>
    /// Half of it lies left of the canvas: x runs from -4 to 4, y from 6 to 10.
    /// </summary>
    const string Red = """<rect x="-4" y="6" width="8" height="4" fill="#FF0000"/>""";

    [Fact]
    public void A_picture_is_cut_to_what_shows_and_a_clear_pixel_around_it()
    {
        var raster = Rasteriser.Draw(new Picture("hat", "g", Red, new Vector2(20, 20), 2) { Room = 10 });

        // Room keeps the part left of the canvas. At density 2 the rectangle begins at (-8, 12)
        // and measures 16 by 8; one clear pixel all round gives (-9, 11) and 18 by 10.
        Assert.Equal((-9, 11, 18, 10), (raster.X, raster.Y, raster.Width, raster.Height));
        Assert.Equal([0, 0, 0, 0], raster.Pixels[..4]);
        // Pixel 18 + 1 is the second in the second row, the first one inside the clear border.
        Assert.Equal([255, 0, 0, 255], raster.Pixels[((18 + 1) * 4)..((18 + 2) * 4)]);
    }

    [Fact]
    public void Layers_keep_their_width_stretched_pieces_keep_all_and_nothing_shown_is_one_clear_pixel()
    {
        (int, int, int, int) Cut(Picture p) => Rasteriser.Draw(p) is var r ? (r.X, r.Y, r.Width, r.Height) : default;
        var picture = new Picture("layer", "g", Red, new Vector2(20, 20), 1);

        // Tiled across, the full width of 20 stays and only the rows are cut, without a clear
        // border.
        Assert.Equal((0, 6, 20, 4), Cut(picture with { Edge = Edge.TiledAcross }));
        Assert.Equal((0, 0, 20, 20), Cut(picture with { Edge = Edge.Stretched }));
        Assert.Equal((0, 0, 20, 8), Cut(picture with { Edge = Edge.Stretched, Bottom = 8 }));
        Assert.Equal((0, 0, 1, 1), Cut(picture with { Art = "" }));
    }

    [Fact]
    public void Only_what_changed_is_drawn_again()
    {
        var folder = Directory.CreateTempSubdirectory("rasters").FullName;
        try
        {
            var kept = new Picture("kept", "g", Red, new Vector2(20, 20), 1);
            var changed = kept with { Name = "changed", Density = 2 };
            new RasterCache(folder).DrawAll([kept, changed, kept with { Name = "twin" }]);
            var first = Directory.GetFiles(folder).ToDictionary(f => f, File.GetLastWriteTimeUtc);
            // The twin differs from the kept picture in name alone and shares its file, so three
            // pictures leave two files.
            Assert.Equal(2, first.Count);

            var rasters = new RasterCache(folder).DrawAll([kept, changed with { Density = 3 }]);

            var second = Directory.GetFiles(folder).ToDictionary(f => f, File.GetLastWriteTimeUtc);
            // Pairs of path and write time are compared, so just the untouched file is in both.
            // Two files in all means that the drawing at density 2 did not stay behind.
            Assert.Single(first.Intersect(second));
            Assert.Equal(2, second.Count);
            Assert.Equal(Rasteriser.Draw(kept).Pixels, rasters[0].Pixels);
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }
}

/*
 * Reserves room for rasters on one page and later copies them into a single RGBA buffer. Place
 * asks the packer for a rectangle with the margin on both sides and records where the picture
 * itself begins. Draw works from that record and belongs after the last Place, because Height
 * grows as pictures are added.
 */
namespace LanternMarch.Content;

/// <summary>One page being filled. Every picture has a margin of its own, so that no neighbour shows when it is drawn softly.</summary>
sealed class Page(int width, int maxHeight)
{
    const int Margin = 2;

    readonly PagePacker packer = new(width, maxHeight);
    readonly List<(Raster Raster, Edge Edge, int X, int Y)> placed = [];

    public int Width => width;
    public int Height => packer.Height;

    public static int WidthOf(Raster r) => r.Width + Margin * 2;

    public (int X, int Y)? Place(Raster raster, Edge edge)
    {
        if (packer.Place(raster.Width + Margin * 2, raster.Height + Margin * 2) is not { } corner)
            return null;
        var at = (X: corner.X + Margin, Y: corner.Y + Margin);
        placed.Add((raster, edge, at.X, at.Y));
        return at;
    }

    public byte[] Draw()
    {
        var pixels = new byte[Width * Height * 4];
        foreach (var (raster, edge, x, y) in placed)
        {
            // A clear picture's margin needs no drawing: the new array already holds zeros there.
            var margin = edge == Edge.Clear ? 0 : Margin;
            for (var row = -margin; row < raster.Height + margin; row++)
                DrawRow(pixels.AsSpan(((y + row) * Width + x) * 4 - margin * 4), raster, edge, row, margin);
        }
        return pixels;
    }

    static void DrawRow(Span<byte> target, Raster raster, Edge edge, int row, int margin)
    {
        // Margin rows repeat the nearest picture row: -2 and -1 both read row 0.
        var source = Math.Clamp(row, 0, raster.Height - 1) * raster.Width;
        raster.Pixels.AsSpan(source * 4, raster.Width * 4).CopyTo(target[(margin * 4)..]);
        for (var i = 0; i < margin; i++)
        {
            Copy(i - margin, target[(i * 4)..]);
            Copy(raster.Width + i, target[((margin + raster.Width + i) * 4)..]);
        }

        void Copy(int column, Span<byte> to) =>
            raster.Pixels.AsSpan((source + Wrap(column, raster.Width, edge != Edge.Stretched)) * 4, 4).CopyTo(to);
    }

    /// <summary>
    /// With length 10, column -2 becomes 8 when tiled and 0 when clamped; column 11 becomes 1 or 9.
    /// </summary>
    static int Wrap(int i, int length, bool tiled) => tiled ? (i + length) % length : Math.Clamp(i, 0, length - 1);
}

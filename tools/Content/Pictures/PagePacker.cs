namespace LanternMarch.Content;

/// <summary>
/// Lays rectangles into pages from the top down: each where it lies highest, then furthest left.
/// The skyline is how deep every stretch of the page is filled.
/// </summary>
sealed class PagePacker(int width, int maxHeight)
{
    readonly List<(int X, int Width, int Depth)> skyline = [(0, width, 0)];

    public int Height { get; private set; }

    public (int X, int Y)? Place(int w, int h)
    {
        (int Index, int Y) best = (-1, int.MaxValue);
        for (var i = 0; i < skyline.Count; i++)
            if (DepthUnder(i, w) is { } y && y + h <= maxHeight && y < best.Y)
                best = (i, y);
        if (best.Index < 0)
            return null;
        var x = skyline[best.Index].X;
        Fill(best.Index, w, best.Y + h);
        Height = Math.Max(Height, best.Y + h);
        return (x, best.Y);
    }

    int? DepthUnder(int i, int w)
    {
        if (skyline[i].X + w > width)
            return null;
        var depth = 0;
        for (var left = w; left > 0; left -= skyline[i++].Width)
            depth = Math.Max(depth, skyline[i].Depth);
        return depth;
    }

    void Fill(int i, int w, int depth)
    {
        var x = skyline[i].X;
        skyline.Insert(i, (x, w, depth));
        while (++i < skyline.Count && skyline[i].X < x + w)
        {
            var (start, length, old) = skyline[i];
            var covered = x + w - start;
            if (covered < length)
            {
                skyline[i] = (start + covered, length - covered, old);
                break;
            }
            skyline.RemoveAt(i--);
        }
    }
}

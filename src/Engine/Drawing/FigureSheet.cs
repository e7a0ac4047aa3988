using System.Numerics;
using System.Runtime.InteropServices;

namespace LanternMarch.Engine;

/// <summary>
/// Where figures that are half transparent or glow are drawn whole, before they go into the picture as one. It is as large as the window,
/// and all on it is in the window's pixels, y down.
/// </summary>
public sealed class FigureSheet
{
    readonly List<Vertex> vertices = [];
    readonly List<Stretch> stretches = [];
    int x, y, rowHeight;

    /// <summary>Stands for what is drawn here; the picture refers to it like to any page.</summary>
    public TexturePage Page { get; private set; } = new(-1, "", 0, 0);

    public ReadOnlySpan<Vertex> Vertices => CollectionsMarshal.AsSpan(vertices);
    public ReadOnlySpan<Stretch> Stretches => CollectionsMarshal.AsSpan(stretches);

    /// <summary>How many rows of pixels are in use, from the top.</summary>
    public int Height => y + rowHeight;

    internal void Clear()
    {
        vertices.Clear();
        stretches.Clear();
        (x, y, rowHeight) = (0, 0, 0);
        var (width, height) = ((int)Screen.Size.X, (int)Screen.Size.Y);
        if (Page.Width != width || Page.Height != height) Page = new TexturePage(-1, "", width, height);
    }

    /// <summary>Finds room for a figure; false if there is none left.</summary>
    internal bool MakeRoom(Vector2 size, out Vector2 corner)
    {
        var (width, height) = ((int)size.X, (int)size.Y);
        if (x + width > Page.Width) (x, y, rowHeight) = (0, Height, 0);
        corner = new Vector2(x, y);
        if (width > Page.Width || y + height > Page.Height) return false;
        x += width;
        rowHeight = Math.Max(rowHeight, height);
        return true;
    }

    /// <summary>Takes over quads from the picture of the world.</summary>
    internal void Add(ReadOnlySpan<Vertex> figure, ReadOnlySpan<Stretch> parts, in PixelGrid grid, Vector2 shift)
    {
        var first = vertices.Count / 4 - parts[0].First;
        foreach (var part in parts) stretches.Add(part with { First = first + part.First });
        foreach (var corner in figure) vertices.Add(corner with { Position = grid.FromWorld(corner.Position) + shift });
    }

    /// <summary>A quad that shows a part of the sheet at its place in the world.</summary>
    internal Quad Show(Vector2 corner, Vector2 size, Vector2 upperLeft, Vector2 lowerRight, in Colour colour, in Look look)
    {
        var page = new Vector2(Page.Width, Page.Height);
        var (from, to) = (corner / page, (corner + size) / page);
        return new Quad
        {
            Page = Page, Colour = colour, Look = look,
            P0 = upperLeft, P1 = new(lowerRight.X, upperLeft.Y), P2 = lowerRight, P3 = new(upperLeft.X, lowerRight.Y),
            T0 = from, T1 = new(to.X, from.Y), T2 = to, T3 = new(from.X, to.Y),
        };
    }
}

using System.Numerics;

namespace LanternMarch.Content;

/// <summary>What lies around a picture on its page, for the drawer's soft sampling.</summary>
enum Edge
{
    /// <summary>Nothing: the picture is cut down to what shows of it.</summary>
    Clear,
    /// <summary>Its own edge once more: the picture is kept whole, so that it can be stretched by its slices.</summary>
    Stretched,
    /// <summary>Its other side: copies laid next to each other show no seam.</summary>
    TiledAcross,
}

/// <summary>
/// One sprite to draw. Art is SVG markup in reference pixels, its corner at (0, 0); Room is how far it may reach beyond Size.
/// Pictures of one Group share pages: they should show together. Density is page pixels for a reference pixel.
/// </summary>
sealed record Picture(string Name, string Group, string Art, Vector2 Size, float Density)
{
    public Vector2 Pivot { get; init; } = Size / 2;
    public int Room { get; init; }
    public Margins Slice { get; init; }
    public Edge Edge { get; init; }

    /// <summary>What lies lower than this is left out.</summary>
    public int? Bottom { get; init; }
}

/*
 * Makes the plain white sprite that Image paints when it has none.
 */
using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>A white dot, for plain areas.</summary>
static class Blank
{
    static readonly WorldLocal<Sprite> sprite = new(Make);

    internal static Sprite Sprite => sprite.Value;

    static Sprite Make()
    {
        var page = new LivePage(-1000, 4, 4) { Version = 1 };
        page.Pixels.AsSpan().Fill(255);
        // The source leaves out a border of one pixel, equally white, so smoothing at the edge
        // blends in nothing else.
        return new Sprite
        {
            Name = "", Page = page, Source = new PixelRect(1, 1, 2, 2),
            Size = new Vector2(2), TrimSize = new Vector2(2), Pivot = new Vector2(1),
        };
    }
}

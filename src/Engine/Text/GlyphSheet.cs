using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>
/// A drawn letter: where it stands on its page, and the way from the pen to its upper left corner, in pixels, y down. A
/// blank has no page.
/// </summary>
sealed class GlyphPicture(LivePage? page, PixelRect source, int left, int top)
{
    internal LivePage? Page { get; } = page;
    internal Vector2 Corner { get; } = new(left, top);
    internal Vector2 Size { get; } = new(source.Width, source.Height);
    internal Vector2 From { get; } = new Vector2(source.X, source.Y) / PageSize(page);
    internal Vector2 To { get; } = new Vector2(source.X + source.Width, source.Y + source.Height) / PageSize(page);

    static Vector2 PageSize(LivePage? page) => page == null ? Vector2.One : new Vector2(page.Width, page.Height);
}

/// <summary>The letters of one font drawn in one size and fatness, in pixels of the window.</summary>
sealed class GlyphSheet(GlyphAtlas atlas, FontFile font, float size, float outline)
{
    const int Block = 64;

    // Few of a font's thousands of letters are ever shown, and those lie in groups.
    readonly GlyphPicture?[]?[] blocks = new GlyphPicture?[]?[(ushort.MaxValue + 1) / Block];

    internal bool IsOf(FontFile otherFont, float otherSize, float otherOutline) =>
        otherFont == font && otherSize == size && otherOutline == outline;

    internal GlyphPicture Get(ushort glyph, int step)
    {
        var block = blocks[glyph / Block] ??= new GlyphPicture?[Block * GlyphAtlas.Steps];
        return block[glyph % Block * GlyphAtlas.Steps + step] ??= Draw(glyph, step);
    }

    GlyphPicture Draw(ushort glyph, int step)
    {
        var drawn = font.Draw(glyph, size, (float)step / GlyphAtlas.Steps);
        if (outline > 0) drawn = drawn.Widen(outline);
        return drawn.Pixels.Length == 0 ? atlas.Blank : atlas.Place(drawn);
    }
}

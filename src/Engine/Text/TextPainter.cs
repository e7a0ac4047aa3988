using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>
/// Sets letters on the window's own pixels, so that they are sharp at every size of the window. Turned texts, and those
/// that just grow or shrink, are drawn from the nearest steady size.
/// </summary>
ref struct TextPainter
{
    // Pixels of the window: larger letters are drawn in this size and stretched.
    const float LargestDrawn = 300;

    readonly Painter painter;
    readonly Matrix3x2 place;
    readonly float pixels, shine;
    readonly PixelGrid grid = PixelGrid.Current;
    readonly bool isSteady;
    GlyphSheet? sheet;

    // What the lines fill of their area, as the label sees it and in the world.
    Box words, placedWords;

    /// <summary>For shine see <see cref="Stamp.Shine"/>.</summary>
    internal TextPainter(Painter painter, Matrix3x2 place, float shine)
    {
        (this.painter, this.place, this.shine) = (painter, place, shine);
        var scale = grid.ScaleOf(place);
        // Steps of a half, mostly rounded up: a text that pops up doesn't need its letters drawn anew in every frame.
        var step = Math.Max(0.5f, MathF.Ceiling(scale * 2 - 0.35f) / 2);
        pixels = step * grid.PerReferencePixel;
        isSteady = Math.Abs(scale - step) < 0.001f && place.M12 == 0 && place.M11 > 0;
    }

    internal void Paint(TextBlock block, Box area, Align align, Colour colour, float outline, Colour outlineColour)
    {
        var share = align.Share();
        var corner = area.Min + (area.Size - block.Extent) * share;
        words = new Box(corner, corner + block.Extent);
        placedWords = new Box(Vector2.Transform(words.Min, place), Vector2.Transform(words.Max, place));
        // All outlines first: none may cover the letter beside it.
        if (outline > 0) Paint(block, share.X, outlineColour with { A = outlineColour.A * colour.A }, outline, isContour: true);
        Paint(block, share.X, colour, 0, isContour: false);
    }

    void Paint(TextBlock block, float before, Colour colour, float outline, bool isContour)
    {
        var top = words.Max.Y;
        foreach (ref readonly var line in block.Lines)
        {
            var start = new Vector2(words.Min.X + (words.Size.X - line.Width) * before, top - line.Height / 2 - line.Size * Baseline);
            top -= line.Height;
            foreach (ref readonly var letter in block.Letters[line.First..line.End])
                Paint(letter, block.Scale, start + new Vector2(letter.X, 0), isContour ? colour : Tagged(letter, colour), outline);
            if (!line.IsCut) continue;
            start.X += line.Width - block.Ellipsis.Advance * block.Scale;
            Paint(block.Ellipsis, block.Scale, start, colour, outline);
        }
    }

    /// <summary>Half the height of a capital: what lies between the middle of a line and the pen, in ems.</summary>
    const float Baseline = 0.375f;

    static Colour Tagged(in Letter letter, Colour colour) => letter.Colour is { } own ? own with { A = own.A * colour.A } : colour;

    void Paint(in Letter letter, float scale, Vector2 pen, Colour colour, float outline)
    {
        if (letter.Char <= ' ') return;
        var size = letter.Size * scale;
        var density = Math.Min(pixels, LargestDrawn / size);
        var isSharp = isSteady && density == pixels;
        var step = 0;
        var corner = Vector2.Zero;
        if (isSharp)
        {
            corner = grid.FromWorld(Vector2.Transform(pen, place));
            var start = PixelGrid.Floor(corner.X, GlyphAtlas.Steps);
            corner = new Vector2(MathF.Floor(start), PixelGrid.Nearest(corner.Y));
            step = (int)((start - corner.X) * GlyphAtlas.Steps);
        }
        // Whole pixels: a text that grows and shrinks for an hour needs few sizes.
        (size, outline) = (MathF.Round(size * density), outline * density);
        if (sheet?.IsOf(letter.Font, size, outline) != true) sheet = GlyphAtlas.Running.Sheet(letter.Font, size, outline);
        var glyph = sheet.Get(letter.Form.Glyph, step);
        if (glyph.Page == null) return;

        var (from, to) = (glyph.From, glyph.To);
        var quad = new Quad { Page = glyph.Page, Colour = colour, T0 = from, T1 = new(to.X, from.Y), T2 = to, T3 = new(from.X, to.Y) };
        if (isSharp)
        {
            Set(ref quad, grid.ToWorld(corner + glyph.Corner), grid.ToWorld(corner + glyph.Corner + glyph.Size));
            painter.Add(quad);
            painter.AddShine(quad, Matrix3x2.Identity, placedWords, shine);
            return;
        }
        var flip = new Vector2(1, -1) / density;
        Set(ref quad, pen + glyph.Corner * flip, pen + (glyph.Corner + glyph.Size) * flip);
        painter.Add(quad, place);
        painter.AddShine(quad, place, words, shine);
    }

    static void Set(ref Quad quad, Vector2 upperLeft, Vector2 lowerRight) =>
        (quad.P0, quad.P1, quad.P2, quad.P3) = (upperLeft, new(lowerRight.X, upperLeft.Y), lowerRight, new(upperLeft.X, lowerRight.Y));
}

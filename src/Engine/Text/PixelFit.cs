namespace LanternMarch.Engine;

/// <summary>
/// Sets a letter's lower and upper edge on whole pixels, and on the same ones for all letters of about that height: so
/// small text is sharp and stands on one line, which this typeface leaves to such fitting.
/// </summary>
readonly struct PixelFit
{
    // Heights at which letters end, in ems, and how far they stray from them.
    const float SmallLetters = 0.555f, Capitals = 0.755f, TallLetters = 0.81f, SyllableTop = 0.835f, SyllableBottom = -0.105f;
    const float Straying = 0.03f, BelowTheLine = 0.07f;

    /// <summary>In pixels above the line.</summary>
    internal int Bottom { get; }
    internal int Top { get; }

    /// <summary>The edges are in ems above the line.</summary>
    internal PixelFit(float bottom, float top, float pixelsPerEm)
    {
        var isSyllable = bottom < -BelowTheLine && top > 0.78f;
        var ground = MathF.Abs(bottom) < BelowTheLine ? 0 : isSyllable && IsNear(bottom, SyllableBottom) ? SyllableBottom : bottom;
        Bottom = (int)MathF.Round(ground * pixelsPerEm);
        var line = isSyllable ? SyllableTop : IsNear(top, SmallLetters) ? SmallLetters : IsNear(top, Capitals) ? Capitals : TallLetters;
        Top = IsNear(top, line) ? (int)MathF.Round(line * pixelsPerEm) : Bottom + (int)MathF.Round((top - bottom) * pixelsPerEm);
        Top = Math.Max(Top, Bottom + 1);
    }

    static bool IsNear(float height, float line) => MathF.Abs(height - line) <= Straying;
}

using static System.FormattableString;

namespace LanternMarch.Content;

/// <summary>Small pieces of SVG for pictures that are put together from others.</summary>
static class Markup
{
    public const string Ink = "#14121B", Night = "#241F31", Lantern = "#FFD27A", Gold = "#D9A441";

    public static string At(float x, float y, float scale, string art) => Invariant($"""<g transform="translate({x},{y}) scale({scale})">{art}</g>""");

    /// <summary>Art within a shape; a picture has room for one.</summary>
    public static string Clipped(string shape, string art) =>
        $"""<clipPath id="within"><path d="{shape}"/></clipPath><g clip-path="url(#within)">{art}</g>""";

    /// <summary>The house shape: a plaque whose corners are bitten out.</summary>
    public static string Plaque(float x, float y, float width, float height, float bite)
    {
        var (right, bottom, side, top) = (x + width, y + height, height - 2 * bite, width - 2 * bite);
        return Invariant($"M{x + bite} {y}h{top}A{bite} {bite} 0 0 0 {right} {y + bite}v{side}A{bite} {bite} 0 0 0 {right - bite} {bottom}h{-top}A{bite} {bite} 0 0 0 {x} {bottom - bite}v{-side}A{bite} {bite} 0 0 0 {x + bite} {y}Z");
    }

    /// <summary>The colour that lies between two, a share of the way from the first.</summary>
    public static string Mix(string from, string to, float share)
    {
        var (a, b) = (Convert.FromHexString(from.AsSpan(1)), Convert.FromHexString(to.AsSpan(1)));
        return "#" + string.Concat(a.Zip(b, (x, y) => ((int)MathF.Round(x + (y - x) * share)).ToString("X2")));
    }
}

using LanternMarch.UI;
using static System.FormattableString;

namespace LanternMarch.Content;

/// <summary>Small pieces of SVG for pictures that are put together from others.</summary>
static class Markup
{
    public const string White = "#FFFFFF";
    public static readonly string Ink = Hex(Theme.Ink), Night = Hex(Theme.Night), Gold = Hex(Theme.Gold);

    /// <summary>A colour of the theme as SVG writes it, without its alpha.</summary>
    public static string Hex(Colour colour) => $"#{Byte(colour.R):X2}{Byte(colour.G):X2}{Byte(colour.B):X2}";

    static int Byte(float part) => (int)MathF.Round(part * 255);

    public static string At(float x, float y, float scale, string art) =>
        Invariant($"""<g transform="translate({x},{y}) scale({scale})">{art}</g>""");

    public static string Fill(string path, string colour, float opacity = 1) =>
        Invariant($"""<path d="{path}" fill="{colour}" opacity="{opacity}"/>""");

    public static string Line(string path, string colour, float width) =>
        Invariant($"""<path d="{path}" fill="none" stroke="{colour}" stroke-width="{width}" stroke-linejoin="round"/>""");

    /// <summary>Art cut off at the edge of a shape. Only one in a picture, as the shape has a fixed id.</summary>
    public static string Clipped(string path, string art) =>
        $"""<clipPath id="within"><path d="{path}"/></clipPath><g clip-path="url(#within)">{art}</g>""";

    public static string Circle(float x, float y, float radius) =>
        Invariant($"M{x - radius} {y}a{radius} {radius} 0 0 1 {2 * radius} 0a{radius} {radius} 0 0 1 {-2 * radius} 0Z");

    /// <summary>The shape that the interface repeats: a rectangle with a round notch at each corner.</summary>
    public static string Plaque(float x, float y, float width, float height, float bite)
    {
        var (across, down) = (width - 2 * bite, height - 2 * bite);
        string Bite(float toX, float toY) => Invariant($"a{bite} {bite} 0 0 0 {toX} {toY}");
        return Invariant($"M{x + bite} {y}h{across}{Bite(bite, bite)}v{down}{Bite(-bite, bite)}")
            + Invariant($"h{-across}{Bite(-bite, -bite)}v{-down}{Bite(bite, -bite)}Z");
    }

    /// <summary>The colour that lies between two, a share of the way from the first.</summary>
    public static string Mix(string from, string to, float share)
    {
        var (a, b) = (Convert.FromHexString(from.AsSpan(1)), Convert.FromHexString(to.AsSpan(1)));
        return "#" + string.Concat(a.Zip(b, (x, y) => ((int)MathF.Round(x + (y - x) * share)).ToString("X2")));
    }
}

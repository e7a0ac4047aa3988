using System.Globalization;
using System.Numerics;
using System.Text.RegularExpressions;
using System.Xml.Linq;

namespace LanternMarch.Content;

/// <summary>The corner points of a part's contours, on the doll's canvas: enough for rough measures.</summary>
static partial class Outline
{
    // Light and shadow lie in clipped groups and reach far beyond the part; what is drawn outside of them is its contour.
    public static Vector2[] Of(XElement part) =>
        [.. part.Descendants().Where(e => e.Name.LocalName == "path" && e.Attribute("clip-rule") == null
                && !e.Ancestors().Any(a => a.Attribute("clip-path") != null))
            .SelectMany(e => Pair().Matches(e.Attribute("d")!.Value)).Select(m => new Vector2(Number(m.Groups[1]), Number(m.Groups[2])))];

    static float Number(Group g) => float.Parse(g.Value, CultureInfo.InvariantCulture);

    [GeneratedRegex(@"(-?\d+(?:\.\d+)?)[ ,](-?\d+(?:\.\d+)?)")]
    private static partial Regex Pair();
}

using System.Globalization;
using System.Numerics;
using System.Text.RegularExpressions;
using System.Xml.Linq;

namespace LanternMarch.Content;

/// <summary>Rough measures of a part's drawing, taken from the corner points of its first path.</summary>
static partial class Outline
{
    public static Vector2 Middle(XElement part)
    {
        var points = Points(part);
        return points.Aggregate(Vector2.Add) / points.Count;
    }

    /// <summary>Where the part touches the ground.</summary>
    public static Vector2 Lowest(XElement part)
    {
        var points = Points(part);
        var y = points.Max(p => p.Y);
        return new Vector2(points.Where(p => p.Y > y - 5).Average(p => p.X), y);
    }

    static List<Vector2> Points(XElement part)
    {
        var path = part.Descendants().First(e => e.Name.LocalName == "path").Attribute("d")!.Value;
        return [.. Pair().Matches(path).Select(m => new Vector2(Number(m.Groups[1]), Number(m.Groups[2])))];
    }

    static float Number(Group g) => float.Parse(g.Value, CultureInfo.InvariantCulture);

    [GeneratedRegex(@"(-?\d+(?:\.\d+)?)[ ,](-?\d+(?:\.\d+)?)")]
    private static partial Regex Pair();
}

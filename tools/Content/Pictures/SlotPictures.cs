using System.Numerics;
using System.Xml.Linq;
using LanternMarch.UI;
using static LanternMarch.Content.Markup;

namespace LanternMarch.Content;

/// <summary>Slots taken apart, so that a weapon lies between back and frame; grade lines, and the glow of transcended weapons.</summary>
static class SlotPictures
{
    const int Grades = 6;

    public static IEnumerable<Picture> All(SvgFile kit)
    {
        for (var grade = 1; grade <= Grades; grade++)
        {
            // The ground and its lower tone come first in the drawing, the frame and its fittings follow.
            var pieces = kit[$"slot_grade_{grade}"].Elements().Where(e => e.Name.LocalName != "desc").ToList();
            yield return Stretched($"grade/back_{grade}", kit.Cut(pieces.Take(2)));
            yield return Stretched($"grade/frame_{grade}", kit.Cut(pieces.Skip(2)));
            yield return Named($"grade/line_{grade}", 72, 8, GradeLine(Hex(Theme.Grade(grade))));
        }
        yield return Named("grade/transcend_1", 96, 96, Glow(Hex(Theme.Violet), "#D9C2FF", 4));
        yield return Named("grade/transcend_2", 96, 96, Glow(Hex(Theme.Ember), "#FFE3A0", 8));
    }

    static Picture Named(string name, float width, float height, string art) =>
        new(name, "interface", art, new Vector2(width, height), 1.5f);

    static Picture Stretched(string name, string art) =>
        Named(name, 72, 72, art) with { Slice = new Margins(28, 28, 28, 28), Edge = Edge.Stretched };

    static string GradeLine(string colour)
    {
        const string blade = "M3 4L14 1.5H58L69 4L58 6.5H14Z";
        return Line(blade, Ink, 2) + Fill(blade, colour) + Fill("M36 0L40 4L36 8L32 4Z", Mix(colour, White, .5f));
    }

    /// <summary>Lies 12 pixels outside the slot, as a chosen one's mark does. Sparks stand on the corners, then on the sides.</summary>
    static string Glow(string colour, string light, int sparks)
    {
        const string spark = "M0-10L2.5-2.5L10 0L2.5 2.5L0 10L-2.5 2.5L-10 0L-2.5-2.5Z";
        (float X, float Y)[] places = [(15, 15), (81, 15), (81, 81), (15, 81), (48, 11), (85, 48), (48, 85), (11, 48)];
        var ring = Plaque(12, 12, 72, 72, 8);
        return """<filter id="soft" x="-20%" y="-20%" width="140%" height="140%"><feGaussianBlur stdDeviation="4"/></filter>"""
            + $"""<g filter="url(#soft)">{Line(ring, colour, 9)}</g>""" + Line(ring, light, 2.5f)
            + string.Concat(places.Take(sparks).Select((p, i) =>
                At(p.X, p.Y, i < 4 ? 1 : .7f, Line(spark, Ink, 1.5f) + Fill(spark, light))));
    }
}

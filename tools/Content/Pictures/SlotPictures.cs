using System.Numerics;
using System.Xml.Linq;
using LanternMarch.UI;
using static LanternMarch.Content.Markup;

namespace LanternMarch.Content;

/// <summary>The stars of transcended weapons, and what the tables name but no screen draws: backs, frames and lines of slots.</summary>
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
        yield return Named("grade/transcend_1", 72, 72, Stars(1));
        yield return Named("grade/transcend_2", 72, 72, Stars(2));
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

    /// <summary>In the lower left corner of the slot; the level has the right one.</summary>
    static string Stars(int count)
    {
        const string star = "M0-11L3-3L11 0L3 3L0 11L-3 3L-11 0L-3-3Z";
        return string.Concat(Enumerable.Range(0, count).Select(i => At(13 + i * 14, 61, 0.8f, Line(star, Ink, 3.5f) + Fill(star, "#FFE3A0"))));
    }
}

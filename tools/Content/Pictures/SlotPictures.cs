using System.Numerics;
using System.Xml.Linq;
using static LanternMarch.Content.Markup;

namespace LanternMarch.Content;

/// <summary>Slots taken apart, so that a weapon lies between their back and their frame; grade lines, the glow of transcended weapons, and heaps of jewels for the shop.</summary>
static class SlotPictures
{
    const string Group = "interface";
    const float Density = 1.5f;

    static readonly string[] Grades = ["#6E6780", "#4FB28A", "#8FD3E8", "#8D6BD6", "#D9A441", "#C8403C"];

    public static IEnumerable<Picture> All(SvgFile kit)
    {
        for (var grade = 1; grade <= 6; grade++)
        {
            // The ground and its lower tone come first in the drawing, the frame and its fittings follow.
            var pieces = kit[$"slot_grade_{grade}"].Elements().Where(e => e.Name.LocalName != "desc").ToList();
            yield return new Picture($"grade/back_{grade}", Group, kit.Cut(pieces.Take(2)), new Vector2(72), Density) { Slice = new Margins(28, 28, 28, 28), Edge = Edge.Stretched };
            yield return new Picture($"grade/frame_{grade}", Group, kit.Cut(pieces.Skip(2)), new Vector2(72), Density) { Slice = new Margins(28, 28, 28, 28), Edge = Edge.Stretched };
            yield return new Picture($"grade/line_{grade}", Group, Line(Grades[grade - 1]), new Vector2(72, 8), Density);
        }
        yield return new Picture("grade/transcend_1", Group, Glow("#8D6BD6", "#D9C2FF", 4), new Vector2(96), Density);
        yield return new Picture("grade/transcend_2", Group, Glow("#FF8A2B", "#FFE3A0", 8), new Vector2(96), Density);
        for (var i = 0; i < Heaps.Length; i++)
            yield return new Picture($"shop/jewel_{i + 1}", Group, string.Concat(Heaps[i].Select(p => Piece(kit, p))), new Vector2(96), Density);
    }

    static string Line(string colour) =>
        $"""<path d="M3 4L14 1.500H58L69 4L58 6.500H14Z" fill="{colour}" stroke="{Ink}" stroke-width="2" stroke-linejoin="round"/><path d="M36 0L40 4L36 8L32 4Z" fill="{Mix(colour, "#FFFFFF", .5f)}"/>""";

    /// <summary>Lies 12 pixels outside the slot, as the mark of a chosen one does; its sparks stand on the corners, then on the sides.</summary>
    static string Glow(string colour, string light, int sparks)
    {
        var ring = Plaque(12, 12, 72, 72, 8);
        var art = $"""<filter id="soft" x="-20%" y="-20%" width="140%" height="140%"><feGaussianBlur stdDeviation="4"/></filter><path d="{ring}" fill="none" stroke="{colour}" stroke-width="9" filter="url(#soft)"/><path d="{ring}" fill="none" stroke="{light}" stroke-width="2.500"/>""";
        (float X, float Y)[] places = [(15, 15), (81, 15), (81, 81), (15, 81), (48, 11), (85, 48), (48, 85), (11, 48)];
        return art + string.Concat(places.Take(sparks).Select((p, i) => At(p.X, p.Y, i < 4 ? 1 : .7f,
            $"""<path d="M0-10L2.500-2.500L10 0L2.500 2.500L0 10L-2.500 2.500L-10 0L-2.500-2.500Z" fill="{light}" stroke="{Ink}" stroke-width="1.500" stroke-linejoin="round"/>""")));
    }

    /// <summary>From one jewel to a chest full: kit piece, corner and scale.</summary>
    static readonly (string Id, float X, float Y, float Scale)[][] Heaps =
    [
        [("icon_jewel", 13, 15, 1.1f)],
        [("icon_jewel", 4, 34, .8f), ("icon_jewel", 42, 34, .8f), ("icon_jewel", 22, 8, .8f)],
        [("icon_jewel", 2, 14, .7f), ("icon_jewel", 48, 14, .7f), ("icon_jewel", 25, 2, .7f), ("icon_jewel", 8, 44, .75f), ("icon_jewel", 42, 44, .75f)],
        [("icon_inventory", 8, 0, 1.25f), ("icon_jewel", 2, 52, .6f), ("icon_jewel", 56, 52, .6f), ("icon_jewel", 29, 56, .6f)],
        [("icon_chest_open", 6, 0, 1.3f), ("icon_jewel", 2, 58, .55f), ("icon_jewel", 58, 58, .55f)],
        [("halo", 0, 0, .6f), ("icon_chest_open", 6, 4, 1.3f), ("icon_jewel", 0, 50, .6f), ("icon_jewel", 58, 50, .6f), ("icon_jewel", 28, 58, .6f), ("icon_jewel", 31, -4, .5f)],
    ];

    static string Piece(SvgFile kit, (string Id, float X, float Y, float Scale) p)
    {
        var piece = new XElement(kit[p.Id]);
        piece.SetAttributeValue("transform", null);
        return At(p.X, p.Y, p.Scale, kit.Cut(piece));
    }
}

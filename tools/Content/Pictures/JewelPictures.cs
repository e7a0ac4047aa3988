using System.Numerics;
using System.Xml.Linq;

namespace LanternMarch.Content;

/// <summary>What the shop sells jewels by, from one to a chest full, heaped up from pieces of the kit: "shop/jewel_1".</summary>
static class JewelPictures
{
    /// <summary>Kit piece, corner and scale.</summary>
    static readonly (string Id, float X, float Y, float Scale)[][] Heaps =
    [
        [("icon_jewel", 13, 15, 1.1f)],
        [("icon_jewel", 4, 34, .8f), ("icon_jewel", 42, 34, .8f), ("icon_jewel", 22, 8, .8f)],
        [
            ("icon_jewel", 2, 14, .7f), ("icon_jewel", 48, 14, .7f), ("icon_jewel", 25, 2, .7f),
            ("icon_jewel", 8, 44, .75f), ("icon_jewel", 42, 44, .75f),
        ],
        [("icon_inventory", 8, 0, 1.25f), ("icon_jewel", 2, 52, .6f), ("icon_jewel", 56, 52, .6f), ("icon_jewel", 29, 56, .6f)],
        [("icon_chest_open", 6, 0, 1.3f), ("icon_jewel", 2, 58, .55f), ("icon_jewel", 58, 58, .55f)],
        [
            ("halo", 0, 0, .6f), ("icon_chest_open", 6, 4, 1.3f), ("icon_jewel", 0, 50, .6f), ("icon_jewel", 58, 50, .6f),
            ("icon_jewel", 28, 58, .6f), ("icon_jewel", 31, -4, .5f),
        ],
    ];

    public static IEnumerable<Picture> All(SvgFile kit) => Heaps.Select((heap, i) =>
        new Picture($"shop/jewel_{i + 1}", "interface", string.Concat(heap.Select(p => Piece(kit, p))), new Vector2(96), 1.5f));

    static string Piece(SvgFile kit, (string Id, float X, float Y, float Scale) p)
    {
        var piece = new XElement(kit[p.Id]);
        piece.SetAttributeValue("transform", null);
        return Markup.At(p.X, p.Y, p.Scale, kit.Cut(piece));
    }
}

using System.Numerics;
using System.Xml.Linq;

namespace LanternMarch.Content;

/// <summary>The pieces of the interface kit, with what of them doesn't stretch: "ui/btn_primary".</summary>
static class KitPictures
{
    public static IEnumerable<Picture> All(SvgFile kit) =>
        kit.Root.Elements().Where(e => e.Attribute("data-box") != null).Select(e => Piece(kit, e));

    static Picture Piece(SvgFile kit, XElement piece)
    {
        var box = SvgFile.ParseNumbers(piece.Attribute("data-box")!.Value);
        var art = Markup.At(-box[0], -box[1], 1, kit.Cut(piece));
        var picture = new Picture($"ui/{piece.Attribute("id")!.Value}", "interface", art, new Vector2(box[2], box[3]), 1.5f);
        if (piece.Attribute("data-slice") is not { } margins)
            return picture;
        var m = SvgFile.ParseNumbers(margins.Value);
        return picture with { Slice = new Margins(Top: m[0], Right: m[1], Bottom: m[2], Left: m[3]), Edge = Edge.Stretched };
    }
}

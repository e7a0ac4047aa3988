using System.Numerics;
using System.Xml.Linq;
using static System.FormattableString;
using static LanternMarch.Content.Markup;

namespace LanternMarch.Content;

/// <summary>
/// The hunters' likenesses, made of their dolls: "face/…" round, "bust/…" free, for cards whose lower part hides its edge,
/// "duel/…" on a plaque in the hunter's colour, "pack/…" standing before the moon.
/// </summary>
static class PortraitPictures
{
    const string Group = "portraits";
    const float Density = 1.5f;

    /// <summary>Head and shoulders show, without hands and what they hold.</summary>
    static readonly string[] BelowBust = ["weapon", "lantern", "hand", "arm_front_lower", "arm_back", "leg", "foot", "tail", "hip", "coat_tail"];

    public static IEnumerable<Picture> All(string folder) =>
        Directory.GetFiles(folder, "*.svg").Order(StringComparer.Ordinal).AsParallel().AsOrdered().Select(Doll.Read).SelectMany(Of);

    static IEnumerable<Picture> Of(Doll doll)
    {
        var accent = doll.Data["accent"];
        var bust = doll.Parts.Where(p => !BelowBust.Any(p.Id.StartsWith)).ToList();
        var (head, free) = (Art(bust), Art(bust.Where(p => !p.Id.StartsWith("wing"))));
        var face = SvgFile.ParseNumbers(doll.Data["face"]);
        string Laid(string art, float x, float y, float radius) => At(x - face[0] * radius / face[2], y - face[1] * radius / face[2], radius / face[2], art);

        yield return new Picture($"face/{doll.Name}", Group, Face(accent, Laid(head, 48, 48, 46)), new Vector2(96), Density);
        yield return new Picture($"bust/{doll.Name}", Group, Clipped("M-60-60H156V96H-60Z", Laid(free, 48, 50, 48)), new Vector2(96), Density) { Room = 60 };
        yield return new Picture($"duel/{doll.Name}", Group, Duel(accent, Laid(head, 52, 62, 46)), new Vector2(104, 128), Density);
        yield return new Picture($"pack/{doll.Name}", Group, Pack(accent, Art(doll.Parts)), new Vector2(200), Density);
    }

    static string Art(IEnumerable<DollPart> parts) =>
        string.Concat(parts.Where(p => !p.Hidden).Select(p => p.Source.ToString(SaveOptions.DisableFormatting)));

    static string Face(string accent, string head) =>
        $"""<circle cx="48" cy="48" r="48" fill="{Ink}"/>"""
        + Clipped("M2 48A46 46 0 0 1 94 48A46 46 0 0 1 2 48Z", Backdrop(accent, 96, 96) + head)
        + $"""<circle cx="48" cy="48" r="45.5" fill="none" stroke="{accent}" stroke-width="3.5"/>""";

    static string Duel(string accent, string head)
    {
        var outer = Plaque(1.5f, 1.5f, 101, 125, 8);
        return $"""<path d="{outer}" fill="{Night}"/>""" + Clipped(outer, Backdrop(accent, 104, 128) + head + Foot(accent, 104, 128))
            + Frame(Plaque(5, 5, 94, 118, 8), outer, accent);
    }

    static string Pack(string accent, string figure)
    {
        var outer = Plaque(2, 2, 196, 196, 12);
        var moon = $"""<circle cx="100" cy="92" r="74" fill="{Mix(accent, Night, .35f)}"/><circle cx="106" cy="88" r="62" fill="{Mix(accent, "#FFFFFF", .12f)}" opacity=".55"/>""";
        var ground = $"""<path d="M0 168Q60 160 110 166T200 162V200H0Z" fill="{Mix(accent, Ink, .82f)}"/><ellipse cx="100" cy="176" rx="42" ry="6" fill="{Ink}" opacity=".6"/>""";
        return $"""<path d="{outer}" fill="{Mix(accent, Night, .8f)}"/>""" + Clipped(outer, moon + ground + At(100 - 160 * .56f, 176 - 300 * .56f, .56f, figure))
            + Frame(Plaque(7, 7, 186, 186, 12), outer, Gold);
    }

    static string Backdrop(string accent, float width, float height) => Invariant(
        $"""<rect width="{width}" height="{height}" fill="{Mix(accent, Night, .68f)}"/><path d="M0 {height}L{width} {height * .25f}V{height}Z" fill="{Mix(accent, Night, .5f)}"/>""");

    static string Foot(string accent, float width, float height) => Invariant(
        $"""<path d="M0 {height - 20}H{width}V{height}H0Z" fill="{Ink}" opacity=".72"/><path d="M0 {height - 21}H{width}" stroke="{accent}" stroke-width="2"/>""");

    static string Frame(string inner, string outer, string colour) =>
        $"""<path d="{inner}" fill="none" stroke="{colour}" stroke-width="2"/><path d="{outer}" fill="none" stroke="{Ink}" stroke-width="3.5" stroke-linejoin="round"/>""";
}

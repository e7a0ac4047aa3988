/*
 * Composes four portraits from each hunter's doll by setting the doll's own markup into new
 * drawings. Of picks the parts and reads the accent colour and the face's circle from the doll;
 * Laid scales and shifts the bust so that this circle falls where a portrait wants it. Face, Duel
 * and Pack then add background and borders around the figure as SVG text, in which later pieces
 * cover earlier ones.
 */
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
    const float Density = 1.5f;

    /// <summary>Head and shoulders show, without hands and what they hold.</summary>
    static readonly string[] BelowBust =
        ["weapon", "lantern", "hand", "arm_front_lower", "arm_back", "leg", "foot", "tail", "hip", "coat_tail"];

    public static IEnumerable<Picture> All(string folder) => Doll.ReadAll(folder).SelectMany(Of);

    static IEnumerable<Picture> Of(Doll doll)
    {
        var accent = doll.Need("accent");
        // Ids are compared by their beginnings, so "leg" also leaves out an id such as
        // "leg_front".
        var bust = doll.Parts.Where(p => !BelowBust.Any(p.Id.StartsWith)).ToList();
        // The free bust loses its wings too; face and duel keep them.
        var (head, free) = (Art(bust), Art(bust.Where(p => !p.Id.StartsWith("wing"))));
        if (SvgFile.ParseNumbers(doll.Need("face")) is not [var faceX, var faceY, var faceRadius])
            throw new InvalidDataException($"{doll.Name}.svg: data-face needs three numbers.");
        string Laid(string art, float x, float y, float radius)
        {
            // For a face at (100, 60) with radius 23, wanted at (48, 48) with radius 46, the scale
            // is 2 and the shift (-152, -72): 100 * 2 - 152 = 48.
            var scale = radius / faceRadius;
            return At(x - faceX * scale, y - faceY * scale, scale, art);
        }

        // The group decides which pictures share pages: faces and busts go with the interface, the
        // other two kinds together.
        Picture Named(string kind, float width, float height, string art) =>
            new($"{kind}/{doll.Name}", kind is "face" or "bust" ? "interface" : "plaques", art, new Vector2(width, height), Density);

        yield return Named("face", 96, 96, Face(accent, Laid(head, 48, 48, 46)));
        // The clip reaches 60 beyond the left, top and right sides, as far as Room allows, but
        // stops at 96, so nothing hangs out below.
        yield return Named("bust", 96, 96, Clipped("M-60-60H156V96H-60Z", Laid(free, 48, 50, 48))) with { Room = 60 };
        yield return Named("duel", 104, 128, Duel(accent, Laid(head, 52, 62, 46)));
        yield return Named("pack", 200, 200, Pack(accent, Art(doll.Parts)));
    }

    /// <summary>
    /// Hidden parts are dropped here, and so from the full figure as well. The parts' order is
    /// kept, since it decides what covers what.
    /// </summary>
    static string Art(IEnumerable<DollPart> parts) =>
        string.Concat(parts.Where(p => !p.Hidden).Select(p => p.Source.ToString(SaveOptions.DisableFormatting)));

    /// <summary>
    /// The ring runs from radius 43.75 to 47.25. It covers the clip's edge at 46 and leaves a thin
    /// rim of ink outside.
    /// </summary>
    static string Face(string accent, string head) =>
        Fill(Circle(48, 48, 48), Ink) + Clipped(Circle(48, 48, 46), Backdrop(accent, 96, 96) + head)
        + Line(Circle(48, 48, 45.5f), accent, 3.5f);

    static string Duel(string accent, string head)
    {
        var outer = Plaque(1.5f, 1.5f, 101, 125, 8);
        // Added after the head, so that it darkens what reaches below 108.
        var foot = Fill("M0 108H104V128H0Z", Ink, .72f) + Line("M0 107H104", accent, 2);
        return Clipped(outer, Backdrop(accent, 104, 128) + head + foot)
            + Line(Plaque(5, 5, 94, 118, 8), accent, 2) + Line(outer, Ink, 3.5f);
    }

    static string Pack(string accent, string figure)
    {
        // These bring the doll's point (160, 300) to (100, 176), the middle of the shadow's
        // ellipse: 160 * .56 + 10.4 = 100.
        const float scale = .56f, ground = 176;
        var outer = Plaque(2, 2, 196, 196, 12);
        var scene = Fill("M0 0H200V200H0Z", Mix(accent, Night, .8f))
            + Fill(Circle(100, 92, 74), Mix(accent, Night, .35f)) + Fill(Circle(106, 88, 62), Mix(accent, White, .12f), .55f)
            + Fill("M0 168Q60 160 110 166T200 162V200H0Z", Mix(accent, Ink, .82f))
            + Fill("M58 176a42 6 0 0 1 84 0a42 6 0 0 1-84 0Z", Ink, .6f)
            + At(100 - 160 * scale, ground - 300 * scale, scale, figure);
        return Clipped(outer, scene) + Line(Plaque(7, 7, 186, 186, 12), Gold, 2) + Line(outer, Ink, 3.5f);
    }

    /// <summary>
    /// The second shape rises from the lower left corner to a quarter of the height at the right.
    /// Invariant formatting matters, because a decimal comma would split one coordinate into two.
    /// </summary>
    static string Backdrop(string accent, float width, float height) =>
        Fill(Invariant($"M0 0H{width}V{height}H0Z"), Mix(accent, Night, .68f))
        + Fill(Invariant($"M0 {height}L{width} {height * .25f}V{height}Z"), Mix(accent, Night, .5f));
}

using System.Globalization;
using System.Numerics;
using System.Text.RegularExpressions;
using static System.FormattableString;
using static LanternMarch.Content.Markup;

namespace LanternMarch.Content;

/// <summary>Each weapon twice: "weapon/DK0100" for the hand, in the dolls' size and with the grip as its pivot, and "slot/DK0100" as it lies in a slot.</summary>
static partial class WeaponPictures
{
    const float HandScale = 1.2f;
    const float HandDensity = 1;
    const float SlotSize = 76;
    const float SlotDensity = 1.75f;

    public static IEnumerable<Picture> All(string folder) =>
        Directory.GetFiles(folder, "*.svg").Order(StringComparer.Ordinal).AsParallel().AsOrdered().Select(SvgFile.Read).SelectMany(Both);

    static IEnumerable<Picture> Both(SvgFile weapon)
    {
        var id = weapon.Name.Split('_') is [var code, var grade, var index] ? code + grade + index : throw new InvalidDataException($"{weapon.Name}.svg names no weapon.");
        var art = weapon.Cut(weapon.Root.Elements().Where(e => e.Name.LocalName != "title"));
        yield return new Picture($"weapon/{id}", "field", Invariant($"""<g transform="scale({HandScale})">{art}</g>"""), weapon.Size * HandScale, HandDensity)
        {
            Pivot = new Vector2(weapon.Numbers("pivot")[0], weapon.Numbers("pivot")[1]) * HandScale,
        };
        yield return new Picture($"slot/{id}", "interface", InSlot(weapon, art), new Vector2(SlotSize), SlotDensity);
    }

    /// <summary>Turned as the source says. Of a pair, the second is the mirror image, in the first one's shade.</summary>
    static string InSlot(SvgFile weapon, string art)
    {
        if (weapon.Numbers("icon") is not [var x, var y, var scale, var turn])
            throw new InvalidDataException($"{weapon.Name}.svg: data-icon needs four numbers.");
        string Laid(string drawing) => Invariant($"""<g transform="rotate({turn}) scale({scale}) translate({-x},{-y})">{drawing}</g>""");
        var second = weapon.Data("pair") is { } shade
            ? $"""<g transform="scale(-1,1)">{Laid(Darkened(SvgFile.Renamed(art, "second_"), float.Parse(shade, CultureInfo.InvariantCulture)))}</g>"""
            : "";
        return Invariant($"""<g transform="translate({SlotSize / 2},{SlotSize / 2})">{second}{Laid(art)}</g>""");
    }

    static string Darkened(string art, float brightness) => Colour().Replace(art, m =>
        "#" + string.Concat(Convert.FromHexString(m.Groups[1].Value).Select(c => ((int)MathF.Round(c * brightness)).ToString("X2"))));

    [GeneratedRegex("#([0-9A-Fa-f]{6})\\b")]
    private static partial Regex Colour();
}

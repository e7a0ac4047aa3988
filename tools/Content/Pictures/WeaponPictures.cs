using System.Numerics;
using System.Text.RegularExpressions;
using LanternMarch.UserData;
using static System.FormattableString;

namespace LanternMarch.Content;

/// <summary>
/// Each weapon twice: "weapon/DK0100" for the hand, as large as the dolls want it and with the grip as its pivot,
/// and "slot/DK0100" as it lies in a slot.
/// </summary>
static partial class WeaponPictures
{
    const float HandScale = 1.2f;
    const float SlotSize = 76;

    public static IEnumerable<Picture> All(string folder) => SvgFile.ReadAll(folder).SelectMany(Both);

    static IEnumerable<Picture> Both(SvgFile weapon)
    {
        var id = weapon.Name.Replace("_", "");
        var hunter = Hunters.ToHunterId(id.AsSpan(0, 2));
        var art = weapon.Cut(weapon.Root.Elements().Where(e => e.Name.LocalName != "title"));
        yield return new Picture($"weapon/{id}", hunter, Markup.At(0, 0, HandScale, art), weapon.Size * HandScale, 1)
        {
            Pivot = weapon.Point("pivot") * HandScale,
        };
        yield return new Picture($"slot/{id}", $"weapons_{hunter}", InSlot(weapon, art), new Vector2(SlotSize), 1.75f);
    }

    /// <summary>Turned as the source says. Of a pair, the second is the mirror image, in the first one's shade.</summary>
    static string InSlot(SvgFile weapon, string art)
    {
        if (weapon.Numbers("icon") is not [var x, var y, var scale, var turn])
            throw new InvalidDataException($"{weapon.Name}.svg: data-icon needs four numbers.");
        string Laid(string drawing) => Invariant($"""<g transform="rotate({turn}) scale({scale}) translate({-x},{-y})">{drawing}</g>""");

        var second = "";
        if (weapon.Data("pair") != null)
            second = $"""<g transform="scale(-1,1)">{Laid(Darkened(SvgFile.Renamed(art, "second_"), weapon.Numbers("pair")[0]))}</g>""";
        return Markup.At(SlotSize / 2, SlotSize / 2, 1, second + Laid(art));
    }

    static string Darkened(string art, float brightness) => Colour().Replace(art, m =>
        "#" + string.Concat(Convert.FromHexString(m.Groups[1].Value).Select(c => ((int)MathF.Round(c * brightness)).ToString("X2"))));

    [GeneratedRegex("#([0-9A-Fa-f]{6})\\b")]
    private static partial Regex Colour();
}

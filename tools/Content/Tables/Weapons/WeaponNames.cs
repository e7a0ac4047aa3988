/*
 * Pairs a weapon's English name, read from its drawing on each lookup, with the Korean one held in
 * memory, and throws if either is missing.
 */
using System.Xml.Linq;

namespace LanternMarch.Content;

/// <summary>What the weapons are called: in English by their drawings' titles, in Korean by a list.</summary>
sealed class WeaponNames
{
    /// <summary>
    /// The split stops at the first space, so a name may hold spaces; a repeated id throws.
    /// </summary>
    readonly Dictionary<string, string> korean = File.ReadLines(Sources.File("tables", "weapons.txt"))
        .Where(line => line != "" && line[0] != '#').Select(line => line.Split(' ', 2)).ToDictionary(name => name[0], name => name[1]);

    public Words this[string id] =>
        (Title(id), korean.GetValueOrDefault(id) ?? throw new InvalidDataException($"weapons.txt: {id} is missing."));

    static string Title(string id)
    {
        // The id abcdef leads to ab_cd_ef.svg.
        var drawing = Sources.File("pictures", "weapons", $"{id[..2]}_{id[2..4]}_{id[4..]}.svg");
        return XDocument.Load(drawing).Root!.Elements().FirstOrDefault(e => e.Name.LocalName == "title")?.Value
            ?? throw new InvalidDataException($"{Path.GetFileName(drawing)}: a title is missing.");
    }
}

/*
 * Loads an SVG file, indexes its elements by id, and hands out parts of it as markup that can
 * stand in another drawing. Cut does the main work: it writes the chosen elements and puts in
 * front of them what they refer to. Settings for the other builders come from data attributes on
 * the root, read through Data, Numbers and Point. Faulty sizes and number lists are reported as
 * InvalidDataException with the path, the name or the text concerned.
 */
using System.Globalization;
using System.Numerics;
using System.Text;
using System.Text.RegularExpressions;
using System.Xml;
using System.Xml.Linq;

namespace LanternMarch.Content;

/// <summary>An SVG source whose elements can be taken out and set into another drawing.</summary>
sealed partial class SvgFile
{
    readonly Dictionary<string, XElement> byId;

    SvgFile(string path)
    {
        Name = Path.GetFileNameWithoutExtension(path);
        (Root, Size) = Load(path);
        // Elements without an id are skipped. Of several with the same id the first counts;
        // without DistinctBy, ToDictionary would throw.
        byId = Root.Descendants().Where(e => IdOf(e) != "").DistinctBy(IdOf).ToDictionary(IdOf);
    }

    public string Name { get; }
    public XElement Root { get; }
    public Vector2 Size { get; }

    public static SvgFile Read(string path) => new(path);

    internal static (XElement Root, Vector2 Size) Load(string path)
    {
        try
        {
            var root = XDocument.Load(path).Root!;
            // The cast throws ArgumentNullException when the attribute is missing and
            // FormatException for text such as "72px"; both are caught below.
            return (root, new Vector2((float)root.Attribute("width")!, (float)root.Attribute("height")!));
        }
        catch (XmlException e) { throw new InvalidDataException($"{path}: {e.Message}"); }
        catch (Exception e) when (e is ArgumentNullException or FormatException)
        {
            throw new InvalidDataException($"{path}: width and height must be plain numbers.");
        }
    }

    /// <summary>
    /// Files are loaded only when the result is enumerated, and again on each further enumeration.
    /// They come in ordinal order of their paths, whatever the system lists first.
    /// </summary>
    public static IEnumerable<SvgFile> ReadAll(string folder) =>
        Directory.GetFiles(folder, "*.svg").Order(StringComparer.Ordinal).AsParallel().AsOrdered().Select(Read);

    public static string IdOf(XElement e) => e.Attribute("id")?.Value ?? "";

    /// <summary>
    /// Throws KeyNotFoundException for an id that the file lacks.
    /// </summary>
    public XElement this[string id] => byId[id];

    public string? Data(string name) => Root.Attribute("data-" + name)?.Value;

    public float[] Numbers(string name) =>
        ParseNumbers(Data(name) ?? throw new InvalidDataException($"{Name}.svg: data-{name} is missing."));

    /// <summary>
    /// Takes the first two numbers and throws if there are fewer.
    /// </summary>
    public Vector2 Point(string name) => new(Numbers(name));

    public static float[] ParseNumbers(string list)
    {
        // The comma only separates and the point marks decimals, whatever the machine's culture:
        // "48,50.5,20" gives three numbers.
        try { return [.. list.Split(',').Select(t => float.Parse(t, CultureInfo.InvariantCulture))]; }
        catch (FormatException) { throw new InvalidDataException($"\"{list}\": must be numbers with commas between them."); }
    }

    /// <summary>The whole drawing as markup.</summary>
    public string All() => Cut(Root.Elements());

    /// <summary>Some of its elements as markup, and with them every gradient and clip that they refer to.</summary>
    public string Cut(params IEnumerable<XElement> elements)
    {
        var markup = new StringBuilder();
        foreach (var e in elements)
            markup.Append(e.ToString(SaveOptions.DisableFormatting));
        // Ids that the chosen elements bring along themselves; inserting those again would define
        // them twice.
        var inside = new HashSet<string>(elements.SelectMany(e => e.DescendantsAndSelf()).Select(IdOf));
        // Cut calls itself here, so chains are followed: if a path uses gradient a and a refers to
        // b, the result is b, a, path.
        foreach (var id in Reference().Matches(markup.ToString()).Select(m => m.Groups[1].Value).Distinct())
            if (!inside.Contains(id))
                markup.Insert(0, Cut(byId[id]));
        return markup.ToString();
    }

    /// <summary>The markup with all its ids renamed, so that drawings from several files can share one.</summary>
    public static string Renamed(string markup, string prefix) => Id().Replace(markup, "$0" + prefix);

    /// <summary>
    /// Captures the bare id from url(#a) and href="#a"; xlink:href matches as well, since it ends
    /// the same way.
    /// </summary>
    [GeneratedRegex("""(?:url\(|href=")#([^")]+)""")]
    private static partial Regex Reference();

    /// <summary>
    /// Matches just up to where an id begins, so that Renamed can put the prefix there, in
    /// definitions and references alike: with "x_", id="a" becomes id="x_a" and url(#a) becomes
    /// url(#x_a). The lookbehind passes over attributes such as data-id.
    /// </summary>
    [GeneratedRegex("""(?<![\w-])id="|url\(#|href="#""")]
    private static partial Regex Id();
}

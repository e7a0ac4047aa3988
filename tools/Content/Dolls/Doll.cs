using System.Numerics;
using System.Xml.Linq;

namespace LanternMarch.Content;

/// <summary>A figure drawn as a paper doll: rigid parts in drawing order, each hanging on another by a joint.</summary>
sealed record Doll(string Name, Vector2 Canvas, IReadOnlyDictionary<string, string> Data, IReadOnlyList<DollPart> Parts)
{
    public static IEnumerable<Doll> ReadAll(string folder) =>
        Directory.GetFiles(folder, "*.svg").Order(StringComparer.Ordinal).AsParallel().AsOrdered().Select(Read);

    public static Doll Read(string file)
    {
        var (svg, size) = SvgFile.Load(file);
        var parts = svg.Elements().Where(e => e.Attribute("data-pivot") != null && e.Attribute("id") != null).Select(DollPart.Of).ToList();
        return new Doll(Path.GetFileNameWithoutExtension(file), size, DataOf(svg), parts);
    }

    /// <summary>Parts that take turns in one place, such as a talker's faces; most are alone.</summary>
    public IEnumerable<DollPart[]> Places => Parts.GroupBy(p => p.Id.StartsWith("face_") ? "face" : p.Id).Select(g => g.ToArray());

    /// <summary>An attribute that the drawing can't do without.</summary>
    public string Need(string name) =>
        Data.GetValueOrDefault(name) ?? throw new InvalidDataException($"{Name}.svg: data-{name} is missing.");

    /// <summary>The attributes "data-x" by their names "x".</summary>
    internal static Dictionary<string, string> DataOf(XElement e) =>
        e.Attributes().Where(a => a.Name.LocalName.StartsWith("data-")).ToDictionary(a => a.Name.LocalName[5..], a => a.Value);
}

/// <summary>One rigid part. Pivot is its joint on the doll's canvas; Parent is empty for the root.</summary>
sealed record DollPart(string Id, Vector2 Pivot, string Parent, bool Hidden, XElement Source)
{
    /// <summary>Painted eyes that can be left out, with a closed lid below, give the part a second picture.</summary>
    public bool CanBlink => EyesIn(Source).Any();

    /// <summary>A copy to draw.</summary>
    public XElement Art(bool withEyes = true)
    {
        var art = new XElement(Source);
        art.SetAttributeValue("display", null);
        if (!withEyes) EyesIn(art).Remove();
        return art;
    }

    static IEnumerable<XElement> EyesIn(XElement art) => art.Descendants().Where(e => e.Attribute("class")?.Value == "eye");

    internal static DollPart Of(XElement e)
    {
        var data = Doll.DataOf(e);
        return new DollPart(e.Attribute("id")!.Value, new Vector2(SvgFile.ParseNumbers(data["pivot"])), data.GetValueOrDefault("parent", ""),
            e.Attribute("display")?.Value == "none", e);
    }
}

using System.Numerics;
using static LanternMarch.Content.Markup;

namespace LanternMarch.Content;

/// <summary>Places as pictures, all layers laid together as at the start of a stage: "view/…" cards to choose a hell by, "backdrop/…" behind a team that is being arranged.</summary>
static class ViewPictures
{
    const string Group = "views";
    const float Density = 1.25f;

    /// <summary>Where the camera stands, how fast each layer passes it, and what lies on the card's middle.</summary>
    const float Camera = 300;
    static readonly (string Layer, float Rate)[] Rates = [("sky", 0), ("far", .12f), ("middle", .4f), ("ground", 1), ("front", 1.35f)];
    static readonly (string Place, string Variant, float Middle)[] Places =
    [
        ("dosan", "moon", 870), ("hanbing", "snow", 910), ("gumsu", "green", 900), ("hwatang", "embers", 930), ("pungdo", "storm", 840), ("duel", "", 640), ("dungeon", "", 930),
    ];

    public static IEnumerable<Picture> All(string folder) => Places.AsParallel().AsOrdered().SelectMany(p => Of(folder, p.Place, p.Variant, p.Middle));

    static IEnumerable<Picture> Of(string folder, string place, string variant, float middle)
    {
        var view = string.Concat(Rates.Select(r => Layer(folder, place, r.Layer, variant, r.Rate)));
        yield return new Picture($"view/{place}", Group, Card(view, middle), new Vector2(240, 320), Density);
        yield return new Picture($"backdrop/{place}", Group, At(0, -50, .5f, view) + Shade, new Vector2(640, 260), Density) { Edge = Edge.Stretched };
    }

    static string Layer(string folder, string place, string layer, string variant, float rate)
    {
        var file = Path.Combine(folder, $"{place}_{layer}_{variant}.svg");
        var svg = SvgFile.Read(File.Exists(file) ? file : Path.Combine(folder, $"{place}_{layer}.svg"));
        return At(-Camera * rate, 0, 1, SvgFile.Renamed(svg.All(), layer + "_"));
    }

    static string Card(string view, float middle)
    {
        const float scale = 320f / 530, top = 30;
        var outer = Plaque(2, 2, 236, 316, 14);
        return Clipped(outer, At(120 - middle * scale, -top * scale, scale, view))
            + $"""<path d="{Plaque(8, 8, 224, 304, 14)}" fill="none" stroke="{Gold}" stroke-width="2"/><path d="{outer}" fill="none" stroke="{Ink}" stroke-width="4"/>""";
    }

    /// <summary>Darker towards the edges, so that the figures before it stand out.</summary>
    const string Shade = """
        <linearGradient id="shade" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#0E0C14" stop-opacity=".7"/><stop offset=".4" stop-color="#0E0C14" stop-opacity=".1"/><stop offset="1" stop-color="#0E0C14" stop-opacity=".5"/></linearGradient><rect width="640" height="260" fill="url(#shade)"/>
        """;
}

using System.Xml.Linq;
using static LanternMarch.Content.SvgFile;

namespace LanternMarch.Content;

/// <summary>
/// The title and the story pictures, in as few layers as their moving pieces allow: "title/clouds". All are as large as
/// the screen and laid on its middle, in the index's order. What stands still between two moving pieces is one layer, named for its first.
/// </summary>
static class ScenePictures
{
    static readonly Dictionary<string, string[]> Moving = new()
    {
        ["title"] = ["clouds", "light", "march_", "hell_"],
        ["intro_1"] = ["last_ember"],
    };

    public static IEnumerable<Picture> All(string folder) => SvgFile.ReadAll(folder).SelectMany(Layers);

    static IEnumerable<Picture> Layers(SvgFile scene)
    {
        if (!scene.Name.StartsWith("intro") && scene.Name != "title")
            // On pages of their own: the game's first picture doesn't wait for the title.
            return [new Picture($"title/{scene.Name}", $"title_{scene.Name}", scene.All(), scene.Size, 1)];
        var density = scene.Name == "title" ? 1.25f : 1;
        return Runs(scene).Select(run => new Picture($"{scene.Name}/{IdOf(run[0])}", scene.Name, scene.Cut(run), scene.Size, density));
    }

    static List<List<XElement>> Runs(SvgFile scene)
    {
        var moving = Moving.GetValueOrDefault(scene.Name, []);
        bool Moves(XElement e) => moving.Any(IdOf(e).StartsWith);
        var runs = new List<List<XElement>>();
        // A group that only holds moving pieces together gives way to them.
        var layers = scene.Root.Elements().Where(e => e.Name.LocalName == "g");
        foreach (var e in layers.SelectMany(e => e.Elements().Any(Moves) ? e.Elements() : [e]))
        {
            if (runs.Count == 0 || Moves(e) || Moves(runs[^1][0]))
                runs.Add([]);
            runs[^1].Add(e);
        }
        return runs;
    }
}

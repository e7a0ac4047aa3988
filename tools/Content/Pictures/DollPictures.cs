using System.Xml.Linq;

namespace LanternMarch.Content;

/// <summary>The parts of the paper dolls, each cut out alone: "doll/part", and "doll/part_blink" where its eyes can close.</summary>
static class DollPictures
{
    /// <summary>Parts may reach over the doll's canvas, as tall hats do.</summary>
    const int Room = 80;

    /// <summary>Hunters stand on the field at 0.55 of their canvas and twice as large in their own screen; this serves both.</summary>
    const float HunterDensity = 1.25f;

    public static IEnumerable<Picture> All(string sources) =>
        Parts(Path.Combine(sources, "hunters"), doll => doll, HunterDensity)
            .Concat(Parts(Path.Combine(sources, "monsters"), HellOf, 1))
            .Concat(Parts(Path.Combine(sources, "npcs"), doll => doll, 1));

    /// <summary>Monsters fight beside others of their hell.</summary>
    static string HellOf(string monster) => $"monsters_{Array.Find(Monsters.All, m => m.Skeleton == monster)?.Hell}";

    static IEnumerable<Picture> Parts(string folder, Func<string, string> groupOf, float density) =>
        Doll.ReadAll(folder).SelectMany(doll => doll.Parts.SelectMany(part => OpenAndClosed(doll, part, groupOf(doll.Name), density)));

    static IEnumerable<Picture> OpenAndClosed(Doll doll, DollPart part, string group, float density)
    {
        var open = new Picture($"{doll.Name}/{part.Id}", group, Markup(part.Art()), doll.Canvas, density) { Pivot = part.Pivot, Room = Room };
        yield return open;
        if (part.CanBlink) yield return open with { Name = open.Name + "_blink", Art = Markup(part.Art(withEyes: false)) };
    }

    static string Markup(XElement art) => art.ToString(SaveOptions.DisableFormatting);
}

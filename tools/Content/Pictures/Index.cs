using System.Globalization;
using System.Text;

namespace LanternMarch.Content;

/// <summary>Writes what <see cref="SpriteLibrary"/> reads.</summary>
static class Index
{
    public static string Write(PictureList list, IReadOnlyList<Raster> rasters, PageSet set, AtlasList atlases)
    {
        var text = new StringBuilder();
        void Line(FormattableString line) => text.Append(line.ToString(CultureInfo.InvariantCulture)).Append('\n');

        foreach (var (file, page) in set.Pages)
            Line($"page {file} {page.Width} {page.Height}");
        var numbers = new Dictionary<string, int>();
        foreach (var (p, r) in list.Pictures.Zip(rasters))
        {
            if (!numbers.TryAdd(p.Name, numbers.Count))
                throw new InvalidDataException($"Two pictures are named {p.Name}.");
            var (page, x, y) = set.PlaceOf(p, r);
            var slice = p.Slice == default ? "" : $" {p.Slice.Top} {p.Slice.Right} {p.Slice.Bottom} {p.Slice.Left}";
            Line($"sprite {p.Name} {page} {x} {y} {r.Width} {r.Height} {r.X} {r.Y} {p.Density:0.###} {p.Size.X:0.###} {p.Size.Y:0.###} {p.Pivot.X:0.###} {p.Pivot.Y:0.###}{slice}");
        }
        foreach (var s in list.Strips)
            Line($"strip {s.Name} {numbers[s.FirstFrame]} {s.Frames} {s.FramesPerSecond} {(s.Loops ? 1 : 0)} {(s.Under ? 1 : 0)} {s.FigureHeight}");
        foreach (var atlas in atlases.Resolve(numbers.Keys))
        {
            Line($"atlas {atlas.Name}");
            foreach (var (name, sprite) in atlas.Sprites)
                Line($"as {name} {numbers[sprite]}");
        }
        return text.ToString();
    }
}

using System.Security.Cryptography;
using System.Text;
using LanternMarch.UI;

namespace LanternMarch.Content;

/// <summary>Turns the SVG sources into the pages and the index that the game reads.</summary>
static class PictureBuilder
{
    public static void Build(string sources, string @out)
    {
        sources = Path.Combine(sources, "pictures");
        var target = Path.Combine(@out, "pictures");
        var stamp = Path.Combine(target, "made-from.txt");
        var state = StateOf(sources);
        if (File.Exists(stamp) && File.ReadAllText(stamp) == state)
            return;

        // The stamp is deleted first: if this build breaks off, the next one must not take its pages for complete.
        Directory.CreateDirectory(target);
        File.Delete(stamp);
        var list = PictureList.Of(sources);
        var rasters = new RasterCache(@out + ".cache/pictures").DrawAll(list.Pictures);
        var pages = PageSet.Of(list.Pictures, rasters);
        var library = LibraryBuilder.Build(list, rasters, pages, new AtlasList(Path.Combine(sources, "atlases.txt")), target);
        foreach (var old in Directory.GetFiles(target))
            File.Delete(old);
        pages.Write(target);
        SpriteIndex.Write(library, target);
        File.WriteAllText(stamp, state);
        var megabytes = library.Pages.Sum(p => p.Width * p.Height * 4L) / 1e6;
        Console.WriteLine($"pictures: {library.Sprites.Count} on {library.Pages.Count} pages, {megabytes:0} MB");
    }

    /// <summary>One text for all that the result depends on: every source's name and bytes, this program, and the theme's colours.</summary>
    static string StateOf(string sources)
    {
        var files = Directory.GetFiles(sources, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal)
            .AsParallel().AsOrdered()
            .Select(f => Path.GetRelativePath(sources, f) + Convert.ToHexString(SHA256.HashData(File.ReadAllBytes(f))));
        var colours = typeof(Theme).GetFields().Select(f => f.GetValue(null)).OfType<Colour>();
        var all = $"{typeof(PictureBuilder).Assembly.ManifestModule.ModuleVersionId} {SpriteIndex.Version}\n{string.Join('\n', files)}\n{string.Join('\n', colours)}";
        return Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(all)));
    }
}

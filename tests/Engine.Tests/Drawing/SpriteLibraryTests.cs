/*
 * Checks that a library of sprites survives being written to a folder and read back, and that a
 * page file is refused when its size differs from what the index says. Both tests work in a
 * temporary folder which is deleted afterwards. The index and the pixels are separate: the first
 * test writes no page file, and the library can still be read.
 */
using System.Numerics;

namespace LanternMarch.Engine.Tests;

public sealed class SpriteLibraryTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("sprites").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void What_is_written_is_read_and_one_picture_serves_several_names()
    {
        var page = new TexturePage(0, Path.Combine(folder, "field.page"), 256, 128);
        Sprite Picture(string name, int x) => new()
        {
            Name = name,
            Page = page,
            Source = new PixelRect(x, 2, 180, 90),
            Size = new Vector2(120, 64),
            TrimOffset = new Vector2(-2, 4),
            TrimSize = new Vector2(120, 60),
            Pivot = new Vector2(60.5f, 32),
            Slice = new Margins(32, 30, 28, 26),
        };
        Sprite[] sprites = [Picture("ui/window", 2), Picture("fx/hit/0", 4), Picture("fx/hit/1", 6)];
        var items = new SpriteAtlas("Items", new Dictionary<string, Sprite> { ["box"] = sprites[0], ["icon_back"] = sprites[0] });
        var emblems = new SpriteAtlas("Emblem", new Dictionary<string, Sprite>());
        var strip = new EffectStrip("hit", sprites[1..], 24, true, false, 100);
        SpriteIndex.Write(new SpriteLibrary([page], sprites, [items, emblems], [strip]), folder);

        var read = SpriteLibrary.Read(folder);

        Assert.Equal([(0, page.File, 256, 128)], read.Pages.Select(p => (p.Index, p.File, p.Width, p.Height)));
        Assert.Equal(sprites.Select(AllOf), read.Sprites.Select(AllOf));
        // Both names of the atlas must lead to the very object the library holds, not to equal
        // copies.
        Assert.Same(read.Find("ui/window"), read.Atlas("Items")!.Find("box"));
        Assert.Same(read.Find("ui/window"), read.Atlas("Items")!.Find("icon_back"));
        // An atlas knows its own names and not the library's.
        Assert.Null(read.Atlas("Items")!.Find("ui/window"));
        Assert.Null(read.Atlas("Emblem")!.Find("box"));
        Assert.Null(read.Atlas("nowhere"));
        var hit = read.Strip("hit")!;
        Assert.Equal(["fx/hit/0", "fx/hit/1"], hit.Frames.Select(f => f.Name));
        Assert.Equal((24f, true, false, 100f), (hit.FramesPerSecond, hit.Loops, hit.Under, hit.FigureHeight));
    }

    /// <summary>
    /// Reading builds new sprites, so they are compared by value, as tuples, and the page by its
    /// index.
    /// </summary>
    static object AllOf(Sprite s) => (s.Name, s.Page.Index, s.Source, s.Size, s.TrimOffset, s.TrimSize, s.Pivot, s.Slice);

    [Fact]
    public void A_page_that_does_not_fit_the_index_is_refused()
    {
        var page = new TexturePage(0, Path.Combine(folder, "field.page"), 2, 1);
        PageFile.Write(page.File, 2, 1, [1, 2, 3, 4, 5, 6, 7, 8]);
        Assert.Equal([1, 2, 3, 4, 5, 6, 7, 8], PageFile.ReadPixels(page));

        // One by two pixels take the same 8 bytes as two by one, so the length can't give the
        // mismatch away; the stored width and height must.
        PageFile.Write(page.File, 1, 2, [1, 2, 3, 4, 5, 6, 7, 8]);
        Assert.Contains("build the content anew", Assert.Throws<InvalidDataException>(() => PageFile.ReadPixels(page)).Message);
    }
}

using System.Numerics;

namespace LanternMarch.Engine.Tests.Drawing;

public sealed class SpriteLibraryTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("sprites").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    SpriteLibrary Read(string index)
    {
        File.WriteAllText(Path.Combine(folder, "index.txt"), index);
        return SpriteLibrary.Read(folder);
    }

    [Fact]
    public void Sizes_are_in_reference_pixels_and_one_picture_serves_several_names()
    {
        var library = Read("""
            page field.page 256 128
            sprite ui/window 0 2 2 180 90 -3 6 1.5 120 64 60 32 32 30 28 26
            sprite fx/hit/0 0 190 2 10 10 0 0 2 64 64 32 60
            sprite fx/hit/1 0 190 14 20 10 0 0 2 64 64 32 60
            strip hit 1 2 24 1 0 100
            atlas Items
            as box 0
            as icon_back 0
            atlas Emblem

            """);

        var window = library.Find("ui/window")!;
        Assert.Equal(new PixelRect(2, 2, 180, 90), window.Source);
        Assert.Equal((new Vector2(-2, 4), new Vector2(120, 60)), (window.TrimOffset, window.TrimSize));
        Assert.Equal((new Vector2(120, 64), new Vector2(60, 32)), (window.Size, window.Pivot));
        Assert.Equal(new Margins(32, 30, 28, 26), window.Slice);

        var items = library.Atlas("Items")!;
        Assert.Same(window, items.Find("box"));
        Assert.Same(window, items.Find("icon_back"));
        Assert.Null(items.Find("ui/window"));
        Assert.Null(library.Atlas("Emblem")!.Find("box"));
        Assert.Null(library.Atlas("nowhere"));

        var hit = library.Strip("hit")!;
        Assert.Equal(["fx/hit/0", "fx/hit/1"], hit.Frames.Select(f => f.Name));
        Assert.Equal((24f, true, false, 100f), (hit.FramesPerSecond, hit.Loops, hit.Under, hit.FigureHeight));
    }

    [Fact]
    public void A_page_that_does_not_fit_the_index_is_refused()
    {
        var page = Read("page field.page 2 1\n").Pages[0];
        PageFile.Write(page.File, 2, 1, [1, 2, 3, 4, 5, 6, 7, 8]);
        Assert.Equal([1, 2, 3, 4, 5, 6, 7, 8], PageFile.ReadPixels(page));

        PageFile.Write(page.File, 1, 2, [1, 2, 3, 4, 5, 6, 7, 8]);
        Assert.Contains("build the content anew", Assert.Throws<InvalidDataException>(() => PageFile.ReadPixels(page)).Message);
    }
}

using System.Numerics;

namespace LanternMarch.Content;

/// <summary>Brings pictures, their places on the pages and the atlases' names together into the library that the game reads.</summary>
static class LibraryBuilder
{
    const int Columns = 20;

    public static SpriteLibrary Build(PictureList list, IReadOnlyList<Raster> rasters, PageSet set, AtlasList atlases, string folder)
    {
        var pages = set.Pages.Select((p, i) => new TexturePage(i, Path.Combine(folder, p.File), p.Page.Width, p.Page.Height)).ToList();
        var sprites = new Dictionary<string, Sprite>();
        foreach (var (picture, raster) in list.Pictures.Zip(rasters))
            if (!sprites.TryAdd(picture.Name, SpriteOf(picture, raster, set, pages)))
                throw new InvalidDataException($"Two pictures are named {picture.Name}.");
        SpriteAtlas AtlasOf(AtlasList.Atlas a) => new(a.Name, a.Sprites.ToDictionary(s => s.Key, s => sprites[s.Value]));
        EffectStrip StripOf(EffectPictures e) =>
            new(e.Name, [.. e.FrameNames.Select(f => sprites[f])], e.FramesPerSecond, e.Loops, e.Under, e.FigureHeight);
        return new SpriteLibrary(pages, [.. sprites.Values],
            [.. atlases.Resolve(sprites.Keys).Select(AtlasOf)], [.. list.Effects.Select(StripOf)]);
    }

    static Sprite SpriteOf(Picture picture, Raster raster, PageSet set, List<TexturePage> pages)
    {
        var (page, x, y) = set.PlaceOf(picture, raster);
        return new Sprite
        {
            Name = picture.Name,
            Page = pages[page],
            Source = new PixelRect(x, y, raster.Width, raster.Height),
            Size = picture.Size,
            TrimOffset = new Vector2(raster.X, raster.Y) / picture.Density,
            TrimSize = new Vector2(raster.Width, raster.Height) / picture.Density,
            Pivot = picture.Pivot,
            Slice = picture.Slice,
            Skyline = picture.Edge == Edge.TiledAcross ? [.. raster.Skyline(Columns).Select(y => y / picture.Density)] : [],
        };
    }
}

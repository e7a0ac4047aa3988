/*
 * Reads the finished library back from the output folder and saves it as images. Save first turns
 * the pages into Skia images, which then serve both the page files, written in parallel, and the
 * contact sheets, drawn one after another. Sheet lays out an atlas as a grid and leaves the
 * placing of each sprite in its cell to Draw.
 */
using System.Numerics;
using SkiaSharp;

namespace LanternMarch.Content;

/// <summary>Saves what was built as PNG files to look at: every page, and a contact sheet of every atlas with its names.</summary>
static class PictureShow
{
    const int Cell = 150;
    const int Columns = 12;

    public static void Save(string @out, string folder)
    {
        Directory.CreateDirectory(folder);
        var library = SpriteLibrary.Read(Path.Combine(@out, "pictures"));
        var pages = library.Pages.AsParallel().AsOrdered().Select(ToImage).ToArray();
        // Images are looked up by page index, so a page's Index must be its position in the
        // library's list.
        Parallel.ForEach(library.Pages, p =>
            Save(pages[p.Index], Path.Combine(folder, $"page_{Path.GetFileNameWithoutExtension(p.File)}.png")));
        using var typeface = Typeface.Open(@out);
        foreach (var atlas in library.Atlases)
            using (var sheet = Sheet(atlas, pages, typeface))
                Save(sheet, Path.Combine(folder, $"atlas_{atlas.Name}.png"));
    }

    static SKImage ToImage(TexturePage page)
    {
        // Must agree with how the rasters were drawn: four bytes a pixel, colour already
        // multiplied by alpha.
        var info = new SKImageInfo(page.Width, page.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        return SKImage.FromPixelCopy(info, PageFile.ReadPixels(page));
    }

    static SKImage Sheet(SpriteAtlas atlas, SKImage[] pages, SKTypeface typeface)
    {
        // Rounds up, so that a last row that is only partly filled counts too: 25 sprites give 36
        // / 12 = 3 rows.
        var rows = (atlas.Sprites.Count + Columns - 1) / Columns;
        using var surface = SKSurface.Create(new SKImageInfo(Columns * Cell, rows * Cell));
        using var font = new SKFont(typeface, 12);
        using var ink = new SKPaint { Color = new SKColor(0xFFEFE6D2), IsAntialias = true };
        surface.Canvas.Clear(new SKColor(0xFF4A4260));
        foreach (var (i, (name, sprite)) in atlas.Sprites.Index())
        {
            // Sprite 14 comes to column 2 of row 1, at (300, 150). Its picture gets 140 by 125
            // pixels there, and the name goes below.
            var (x, y) = (i % Columns * Cell, i / Columns * Cell);
            Draw(surface.Canvas, sprite, pages[sprite.Page.Index], SKRect.Create(x + 5, y + 5, Cell - 10, Cell - 25));
            surface.Canvas.DrawText(name, x + Cell / 2, y + Cell - 6, SKTextAlign.Center, font, ink);
        }
        return surface.Snapshot();
    }

    /// <summary>The whole picture, its cut-away parts included, as large as the cell allows.</summary>
    static void Draw(SKCanvas canvas, Sprite s, SKImage page, SKRect cell)
    {
        // The smaller ratio makes both sides fit: a sprite of 100 by 50 in a cell of 140 by 125
        // gets 1.4, not 2.5.
        var scale = Math.Min(cell.Width / s.Size.X, cell.Height / s.Size.Y);
        // Centres the untrimmed size, then moves on to the stored part. With that width of 100 and
        // a trim offset of 10, the part begins (10 - 50) * 1.4 = -56 from the middle.
        var corner = new Vector2(cell.MidX, cell.MidY) + (s.TrimOffset - s.Size / 2) * scale;
        var target = SKRect.Create(corner.X, corner.Y, s.TrimSize.X * scale, s.TrimSize.Y * scale);
        var source = SKRect.Create(s.Source.X, s.Source.Y, s.Source.Width, s.Source.Height);
        canvas.DrawImage(page, source, target, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
    }

    public static void Save(SKImage image, string path)
    {
        using var png = image.Encode(SKEncodedImageFormat.Png, 100);
        using var file = File.Create(path);
        png.SaveTo(file);
    }
}

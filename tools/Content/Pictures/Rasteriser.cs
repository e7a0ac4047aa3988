/*
 * Draws a picture's SVG markup with Skia and cuts the result down to the part worth storing. Draw
 * wraps the art in a document of the right size and renders it at the picture's density; Frame
 * then chooses a rectangle by the kind of edge, and Cut copies it out. KeyOf names the same result
 * without drawing it, so it has to cover what Draw's pixels depend on.
 */
using System.Security.Cryptography;
using System.Text;
using SkiaSharp;
using Svg.Skia;
using static System.FormattableString;

namespace LanternMarch.Content;

static class Rasteriser
{
    /// <summary>Raise it when the same picture shall come out in other pixels.</summary>
    const int Version = 1;

    /// <summary>A glow's last traces, too faint to see, would only make a picture larger.</summary>
    public const byte Visible = 3;

    /// <summary>
    /// Part of each key, so that a new assembly version of either library leads to a fresh drawing
    /// instead of a stored one.
    /// </summary>
    static readonly string Renderer = $"{Version} {typeof(SKCanvas).Assembly.GetName().Version} {typeof(SKSvg).Assembly.GetName().Version}";

    /// <summary>A key for the cache: pictures that look the same have the same one.</summary>
    public static string KeyOf(Picture p)
    {
        // Name, Group, Pivot and Slice are left out, as they don't alter the pixels. A new
        // property that does must be added, or the cache would return old rasters.
        var recipe = Invariant($"{Renderer} {p.Size.X} {p.Size.Y} {p.Bottom} {p.Room} {p.Density} {p.Edge} {p.Art}");
        return Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(recipe)), 0, 16);
    }

    public static Raster Draw(Picture p)
    {
        // Room counts on both sides: a width of 96 with a Room of 60 gives 216, and the view box
        // starts at -60. Bottom takes the place of the height, so what lies lower falls outside
        // the bitmap.
        var (width, height) = (p.Size.X + p.Room * 2, (p.Bottom ?? p.Size.Y) + p.Room * 2);
        using var svg = new SKSvg();
        using var drawing = svg.FromSvg(Invariant($"""
            <svg xmlns="http://www.w3.org/2000/svg" width="{width}" height="{height}" viewBox="{-p.Room} {-p.Room} {width} {height}">
            {p.Art}
            </svg>
            """)) ?? throw new InvalidDataException($"{p.Name}: the SVG can't be read.");

        var info = new SKImageInfo(Pixels(width, p), Pixels(height, p), SKColorType.Rgba8888, SKAlphaType.Premul);
        using var bitmap = new SKBitmap(info);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        canvas.Scale(p.Density);
        canvas.DrawPicture(drawing);
        canvas.Flush();
        var pixels = bitmap.GetPixelSpan();
        // The span points into the bitmap, which is disposed on return; Cut copies what is kept.
        return Cut(pixels, info, Frame(pixels, info, p.Edge), corner: Pixels(p.Room, p));
    }

    /// <summary>
    /// Rounds up so that a broken last pixel isn't lost: 97 at density 1.5 is 145.5 and becomes
    /// 146.
    /// </summary>
    static int Pixels(float length, Picture p) => (int)MathF.Ceiling(length * p.Density);

    /// <summary>What is kept: all, the full width, or what shows. A clear pixel around it softens the edges of turned parts.</summary>
    static SKRectI Frame(ReadOnlySpan<byte> pixels, SKImageInfo info, Edge edge)
    {
        if (edge == Edge.Stretched)
            return info.Rect;
        var shown = Shown(pixels, info);
        // An empty picture still gets one pixel, so later steps have a raster with a size.
        if (shown.IsEmpty)
            return SKRectI.Create(1, 1);
        // Only rows may go: without its outer columns a copy would no longer meet the next one.
        if (edge == Edge.TiledAcross)
            return new SKRectI(0, shown.Top, info.Width, shown.Bottom);
        shown.Inflate(1, 1);
        // What touches the bitmap's edge has grown beyond it by now, and Cut would read out of
        // range.
        return SKRectI.Intersect(shown, info.Rect);
    }

    static SKRectI Shown(ReadOnlySpan<byte> pixels, SKImageInfo info)
    {
        // Left and top start at their largest and right and bottom at zero, so the first visible
        // pixel sets them all. Right and bottom are exclusive; right stays 0 only when nothing
        // shows.
        int left = info.Width, top = info.Height, right = 0, bottom = 0;
        for (var y = 0; y < info.Height; y++)
        {
            var row = pixels.Slice(y * info.RowBytes, info.RowBytes);
            for (var x = 0; x < info.Width; x++)
            {
                if (row[x * 4 + 3] < Visible)
                    continue;
                left = Math.Min(left, x);
                right = Math.Max(right, x + 1);
                top = Math.Min(top, y);
                bottom = y + 1;
            }
        }
        return right == 0 ? SKRectI.Empty : new SKRectI(left, top, right, bottom);
    }

    static Raster Cut(ReadOnlySpan<byte> pixels, SKImageInfo info, SKRectI frame, int corner)
    {
        var cut = new byte[frame.Width * frame.Height * 4];
        for (var y = 0; y < frame.Height; y++)
            pixels.Slice((frame.Top + y) * info.RowBytes + frame.Left * 4, frame.Width * 4).CopyTo(cut.AsSpan(y * frame.Width * 4));
        // Takes the room off again, so a picture that reaches out has a negative offset: column 50
        // with a corner of 90 gives -40.
        return new Raster(frame.Left - corner, frame.Top - corner, frame.Width, frame.Height, cut);
    }
}

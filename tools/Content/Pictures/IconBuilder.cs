using SkiaSharp;
using Svg.Skia;

namespace LanternMarch.Content;

/// <summary>The icon by which Windows shows the program's file.</summary>
static class IconBuilder
{
    const int HeaderSize = 6, EntrySize = 16;

    static readonly int[] sizes = [16, 32, 48, 256];

    public static void Build(string sources, string @out)
    {
        var target = @out + ".cache/program.ico";
        var source = Path.Combine(sources, "pictures", "scenes", "icon.svg");
        // This program counts as a source, too.
        string[] madeFrom = [source, typeof(IconBuilder).Assembly.Location];
        if (madeFrom.Max(File.GetLastWriteTimeUtc) < File.GetLastWriteTimeUtc(target)) return;
        using var svg = new SKSvg();
        var drawing = svg.Load(source)!;
        var pictures = sizes.Select(size => Draw(drawing, size)).ToArray();

        using var icon = new MemoryStream();
        using var file = new BinaryWriter(icon);
        foreach (var number in new[] { 0, 1, sizes.Length }) file.Write((short)number);
        var place = HeaderSize + EntrySize * sizes.Length;
        foreach (var (size, picture) in sizes.Zip(pictures))
        {
            // In a byte, 0 stands for 256. Then come the colours of a palette, which it has none of, planes and bits.
            file.Write([(byte)size, (byte)size, 0, 0, 1, 0, 32, 0]);
            file.Write(picture.Length);
            file.Write(place);
            place += picture.Length;
        }
        foreach (var picture in pictures) file.Write(picture);
        SafeFile.Write(target, icon.ToArray());
    }

    static byte[] Draw(SKPicture drawing, int size)
    {
        using var bitmap = new SKBitmap(size, size);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        canvas.Scale(size / drawing.CullRect.Width);
        canvas.DrawPicture(drawing);
        canvas.Flush();
        using var png = bitmap.Encode(SKEncodedImageFormat.Png, 100);
        return png.ToArray();
    }
}

using System.Buffers.Binary;
using System.IO.Compression;

namespace LanternMarch.Engine;

/// <summary>
/// A page on disk: width and height (4 bytes each, low byte first), then its rows of premultiplied RGBA, deflated: drawings need a twelfth of
/// the room so, and unpack as fast as a disk reads.
/// </summary>
public static class PageFile
{
    const int HeaderSize = 8;

    public static byte[] ReadPixels(TexturePage page)
    {
        using var file = Open(page);
        var pixels = GC.AllocateUninitializedArray<byte>(page.Width * page.Height * 4);
        file.ReadExactly(pixels);
        return pixels;
    }

    /// <summary>The page's pixels, from the first on.</summary>
    public static Stream Open(TexturePage page)
    {
        var file = File.OpenRead(page.File);
        Span<byte> header = stackalloc byte[HeaderSize];
        file.ReadExactly(header);
        var size = (BinaryPrimitives.ReadInt32LittleEndian(header), BinaryPrimitives.ReadInt32LittleEndian(header[4..]));
        if (size == (page.Width, page.Height)) return new DeflateStream(file, CompressionMode.Decompress);
        file.Dispose();
        throw new InvalidDataException($"{page.File} is not the page that the index tells of; build the content anew.");
    }

    public static void Write(string path, int width, int height, ReadOnlySpan<byte> pixels)
    {
        using var file = File.Create(path);
        Span<byte> header = stackalloc byte[HeaderSize];
        BinaryPrimitives.WriteInt32LittleEndian(header, width);
        BinaryPrimitives.WriteInt32LittleEndian(header[4..], height);
        file.Write(header);
        using var packed = new DeflateStream(file, CompressionLevel.Optimal);
        packed.Write(pixels);
    }
}

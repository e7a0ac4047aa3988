using System.Buffers.Binary;

namespace LanternMarch.Content;

/// <summary>A drawn picture, premultiplied RGBA. X and Y lead from the whole picture's corner to this one's, in page pixels.</summary>
sealed record Raster(int X, int Y, int Width, int Height, byte[] Pixels)
{
    const int HeaderSize = 16;

    public void Save(string path)
    {
        var bytes = new byte[HeaderSize + Pixels.Length];
        ReadOnlySpan<int> header = [X, Y, Width, Height];
        for (var i = 0; i < header.Length; i++)
            BinaryPrimitives.WriteInt32LittleEndian(bytes.AsSpan(i * 4), header[i]);
        Pixels.CopyTo(bytes, HeaderSize);
        File.WriteAllBytes(path + ".new", bytes);
        File.Move(path + ".new", path, overwrite: true);
    }

    public static Raster Load(string path)
    {
        var bytes = File.ReadAllBytes(path);
        int Number(int i) => BinaryPrimitives.ReadInt32LittleEndian(bytes.AsSpan(i * 4));
        return new Raster(Number(0), Number(1), Number(2), Number(3), bytes[HeaderSize..]);
    }
}

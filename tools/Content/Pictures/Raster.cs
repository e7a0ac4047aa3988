using System.Buffers.Binary;

namespace LanternMarch.Content;

/// <summary>A drawn picture, premultiplied RGBA. X and Y lead from the whole picture's corner to this one's, in page pixels.</summary>
sealed record Raster(int X, int Y, int Width, int Height, byte[] Pixels)
{
    const int HeaderSize = 16;

    /// <summary>How far each column of the whole picture is clear, from its top down to a pixel above what shows.</summary>
    public IEnumerable<int> Skyline(int columns) => Enumerable.Range(0, columns).Select(i =>
    {
        var (left, right) = (Width * i / columns, Width * (i + 1) / columns);
        var row = 0;
        while (row < Height && !Shows(row, left, right)) row++;
        return Y + Math.Max(0, row - 1);
    });

    bool Shows(int row, int left, int right)
    {
        for (var x = left; x < right; x++)
            if (Pixels[(row * Width + x) * 4 + 3] >= Rasteriser.Visible) return true;
        return false;
    }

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

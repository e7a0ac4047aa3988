using System.Buffers.Binary;

namespace LanternMarch.Content.Sounds;

/// <summary>Sound files with 16 bits a sample, one or two channels.</summary>
static class WavFile
{
    const int HeaderSize = 44;

    public static void Write(string file, params Wave[] channels)
    {
        var bytes = new byte[HeaderSize + channels[0].Length * channels.Length * 2];
        WriteHeader(bytes, channels.Length);
        var at = HeaderSize;
        for (var i = 0; i < channels[0].Length; i++)
        {
            foreach (var channel in channels)
            {
                BinaryPrimitives.WriteInt16LittleEndian(bytes.AsSpan(at), (short)Math.Round(Math.Clamp(channel.Samples[i], -1, 1) * short.MaxValue));
                at += 2;
            }
        }
        // A file is there whole or not at all, however the build ends.
        File.WriteAllBytes(file + ".part", bytes);
        File.Move(file + ".part", file, true);
    }

    public static Wave[] Read(string file)
    {
        var bytes = File.ReadAllBytes(file);
        var channels = BinaryPrimitives.ReadInt16LittleEndian(bytes.AsSpan(22));
        var waves = Enumerable.Range(0, channels).Select(_ => new Wave((bytes.Length - HeaderSize) / 2 / channels)).ToArray();
        for (var i = 0; i < waves[0].Length * channels; i++)
        {
            waves[i % channels].Samples[i / channels] = BinaryPrimitives.ReadInt16LittleEndian(bytes.AsSpan(HeaderSize + i * 2)) / (float)short.MaxValue;
        }
        return waves;
    }

    public static double Seconds(string file)
    {
        using var stream = File.OpenRead(file);
        Span<byte> header = stackalloc byte[HeaderSize];
        stream.ReadExactly(header);
        return (double)BinaryPrimitives.ReadInt32LittleEndian(header[40..]) / BinaryPrimitives.ReadInt32LittleEndian(header[28..]);
    }

    static void WriteHeader(Span<byte> to, int channels)
    {
        "RIFF"u8.CopyTo(to);
        BinaryPrimitives.WriteInt32LittleEndian(to[4..], to.Length - 8);
        "WAVEfmt "u8.CopyTo(to[8..]);
        BinaryPrimitives.WriteInt32LittleEndian(to[16..], 16);
        BinaryPrimitives.WriteInt16LittleEndian(to[20..], 1);
        BinaryPrimitives.WriteInt16LittleEndian(to[22..], (short)channels);
        BinaryPrimitives.WriteInt32LittleEndian(to[24..], Wave.Rate);
        BinaryPrimitives.WriteInt32LittleEndian(to[28..], Wave.Rate * channels * 2);
        BinaryPrimitives.WriteInt16LittleEndian(to[32..], (short)(channels * 2));
        BinaryPrimitives.WriteInt16LittleEndian(to[34..], 16);
        "data"u8.CopyTo(to[36..]);
        BinaryPrimitives.WriteInt32LittleEndian(to[40..], to.Length - HeaderSize);
    }
}

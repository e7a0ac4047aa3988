using System.Buffers.Binary;
using System.Diagnostics.CodeAnalysis;
using System.IO.Compression;
using System.Runtime.InteropServices;

namespace LanternMarch.Engine;

/// <summary>
/// A sound on disk, 16 bits a sample: the number of channels and of samples (4 bytes each, low byte first), then pieces of half a second,
/// deflated. Of a sample, only its difference from a prediction by the three before it is written, and all high bytes of a piece stand
/// before the low ones: so music takes two fifths of the room, and loses nothing.
/// </summary>
public sealed class SoundFile : IDisposable
{
    /// <summary>Samples a second.</summary>
    public const int Rate = 44100;

    const int HeaderSize = 8, Piece = Rate / 2;

    readonly FileStream file;
    readonly int length;
    readonly byte[] halves;
    DeflateStream packed;
    int left;

    public SoundFile(string path)
    {
        file = File.OpenRead(path);
        Span<byte> header = stackalloc byte[HeaderSize];
        file.ReadExactly(header);
        Channels = BinaryPrimitives.ReadInt32LittleEndian(header);
        length = BinaryPrimitives.ReadInt32LittleEndian(header[4..]);
        halves = new byte[Piece * Channels * 2];
        Rewind();
    }

    public int Channels { get; }

    public double Seconds => (double)length / Channels / Rate;

    /// <summary>Bytes of a whole piece.</summary>
    public int PieceSize => halves.Length;

    [MemberNotNull(nameof(packed))]
    public void Rewind()
    {
        (file.Position, left) = (HeaderSize, length);
        packed = new DeflateStream(file, CompressionMode.Decompress, leaveOpen: true);
    }

    /// <summary>Puts the next piece there, or the rest, and tells how many bytes it has: 0 at the end.</summary>
    public int Read(Span<byte> to)
    {
        var count = Math.Min(left, Piece * Channels);
        var samples = MemoryMarshal.Cast<byte, short>(to)[..count];
        packed.ReadExactly(halves, 0, count * 2);
        for (var i = 0; i < count; i++)
        {
            var difference = halves[i] << 8 | halves[count + i];
            samples[i] = (short)(Predict(samples, i, Channels) + (difference >> 1 ^ -(difference & 1)));
        }
        left -= count;
        return count * 2;
    }

    public byte[] ReadAll()
    {
        var all = new byte[length * 2];
        for (var at = 0; at < all.Length;) at += Read(all.AsSpan(at));
        return all;
    }

    public void Dispose() => file.Dispose();

    /// <param name="samples">of all channels by turns</param>
    public static void Write(string path, ReadOnlySpan<short> samples, int channels)
    {
        using var file = File.Create(path);
        Span<byte> header = stackalloc byte[HeaderSize];
        BinaryPrimitives.WriteInt32LittleEndian(header, channels);
        BinaryPrimitives.WriteInt32LittleEndian(header[4..], samples.Length);
        file.Write(header);
        using var packed = new DeflateStream(file, CompressionLevel.Optimal);
        for (var at = 0; at < samples.Length; at += Piece * channels)
            packed.Write(Halve(samples[at..Math.Min(samples.Length, at + Piece * channels)], channels));
    }

    static byte[] Halve(ReadOnlySpan<short> samples, int channels)
    {
        var halves = new byte[samples.Length * 2];
        for (var i = 0; i < samples.Length; i++)
        {
            // The sign goes last, so that whatever is small has an empty high byte.
            var difference = (short)(samples[i] - Predict(samples, i, channels));
            (halves[i], halves[samples.Length + i]) = ((byte)((difference << 1 ^ difference >> 15) >> 8), (byte)(difference << 1 ^ difference >> 15));
        }
        return halves;
    }

    /// <summary>Predicts a channel's next sample from the three before it.</summary>
    static int Predict(ReadOnlySpan<short> samples, int at, int channels) =>
        at < 3 * channels ? 0 : 3 * (samples[at - channels] - samples[at - 2 * channels]) + samples[at - 3 * channels];
}

using System.Buffers.Binary;
using Microsoft.Xna.Framework.Audio;

namespace LanternMarch.Desktop;

/// <summary>Hands a sound file to its player piece by piece, and always has the next one read.</summary>
sealed class Reel
{
    /// <summary>Bytes: half a second of music. The player keeps three of them.</summary>
    const int Piece = 88_200;
    const int HeaderSize = 44;

    readonly FileStream file;
    readonly byte[] piece = new byte[Piece];
    Task<int> next = Task.FromResult(0);
    bool loops;

    public Reel(string path)
    {
        file = File.OpenRead(path);
        Span<byte> header = stackalloc byte[HeaderSize];
        file.ReadExactly(header);
        var channels = (AudioChannels)BinaryPrimitives.ReadInt16LittleEndian(header[22..]);
        Player = new DynamicSoundEffectInstance(BinaryPrimitives.ReadInt32LittleEndian(header[24..]), channels);
        Player.BufferNeeded += (_, _) => HandOver();
    }

    public DynamicSoundEffectInstance Player { get; }

    public void Rewind(bool loops)
    {
        next.Wait();
        this.loops = loops;
        file.Position = HeaderSize;
        next = Task.Run(Read);
    }

    void HandOver()
    {
        if (next.Result > 0)
        {
            Player.SubmitBuffer(piece, 0, next.Result);
            next = Task.Run(Read);
        }
        else if (Player.PendingBufferCount == 0) Player.Stop();
    }

    /// <summary>Goes on at the beginning within the piece, so that a loop has no seam. 0 at the end.</summary>
    int Read()
    {
        var read = file.ReadAtLeast(piece, Piece, throwOnEndOfStream: false);
        if (read == Piece || !loops) return read;
        file.Position = HeaderSize;
        return read + file.ReadAtLeast(piece.AsSpan(read), Piece - read, throwOnEndOfStream: false);
    }
}

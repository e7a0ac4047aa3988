using Microsoft.Xna.Framework.Audio;

namespace LanternMarch.Desktop;

/// <summary>
/// Hands a sound file to its player piece by piece, round and round, and always has the next one read. The player keeps three of them. After
/// a stop it goes on where it was, so that long music is heard to its end, however often other music interrupts it.
/// </summary>
sealed class SoundStream
{
    readonly SoundFile file;
    readonly byte[] piece;
    Task<int> next;

    public SoundStream(string path)
    {
        file = new SoundFile(path);
        piece = new byte[file.PieceSize];
        Player = new DynamicSoundEffectInstance(SoundFile.Rate, (AudioChannels)file.Channels);
        Player.BufferNeeded += (_, _) => HandOver();
        next = Task.Run(Read);
    }

    public DynamicSoundEffectInstance Player { get; }

    void HandOver()
    {
        if (next.Result > 0)
        {
            Player.SubmitBuffer(piece, 0, next.Result);
            next = Task.Run(Read);
        }
        else if (Player.PendingBufferCount == 0) Player.Stop();
    }

    /// <summary>0 where the file is damaged: the game can do without music.</summary>
    int Read()
    {
        try
        {
            var read = file.Read(piece);
            if (read > 0) return read;
            file.Rewind();
            return file.Read(piece);
        }
        catch (Exception e) when (e is IOException or InvalidDataException) { return 0; }
    }
}

using Microsoft.Xna.Framework.Audio;

namespace LanternMarch.Desktop;

/// <summary>Hands a sound file to its player piece by piece, and always has the next one read. The player keeps three of them.</summary>
sealed class SoundStream
{
    readonly SoundFile file;
    readonly byte[] piece;
    Task<int> next = Task.FromResult(0);
    bool loops;

    public SoundStream(string path)
    {
        file = new SoundFile(path);
        piece = new byte[file.PieceSize];
        Player = new DynamicSoundEffectInstance(SoundFile.Rate, (AudioChannels)file.Channels);
        Player.BufferNeeded += (_, _) => HandOver();
    }

    public DynamicSoundEffectInstance Player { get; }

    public void Rewind(bool loops)
    {
        next.Wait();
        this.loops = loops;
        file.Rewind();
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

    /// <summary>A loop goes on at the beginning. 0 at the end, and where the file is damaged: the game can do without music.</summary>
    int Read()
    {
        try
        {
            var read = file.Read(piece);
            if (read > 0 || !loops) return read;
            file.Rewind();
            return file.Read(piece);
        }
        catch (Exception e) when (e is IOException or InvalidDataException) { return 0; }
    }
}

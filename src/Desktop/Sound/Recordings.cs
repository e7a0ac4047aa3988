using Microsoft.Xna.Framework.Audio;

namespace LanternMarch.Desktop;

/// <summary>A sound file, for any number of players at once.</summary>
interface IRecording
{
    Task Ready { get; }

    /// <summary>A player that has stopped, or a new one.</summary>
    SoundEffectInstance TakePlayer(bool loops);
}

/// <summary>Held in memory.</summary>
sealed class ShortRecording(string path) : IRecording
{
    readonly Task<SoundEffect> effect = Task.Run(() => Read(path));
    readonly List<SoundEffectInstance> players = [];

    public Task Ready => effect;

    public SoundEffectInstance TakePlayer(bool loops)
    {
        var player = players.Find(static player => player.State == SoundState.Stopped);
        if (player == null) players.Add(player = effect.Result.CreateInstance());
        player.IsLooped = loops;
        return player;
    }

    static SoundEffect Read(string path)
    {
        using var file = new SoundFile(path);
        return new(file.ReadAll(), SoundFile.Rate, (AudioChannels)file.Channels);
    }
}

/// <summary>Read from the disk while it plays: minutes of music would fill the memory. It always loops.</summary>
sealed class LongRecording(string path) : IRecording
{
    readonly Task<List<SoundStream>> streams = Task.Run(() => new List<SoundStream> { new(path) });

    public Task Ready => streams;

    public SoundEffectInstance TakePlayer(bool loops)
    {
        var stream = streams.Result.Find(static stream => stream.Player.State == SoundState.Stopped);
        if (stream == null) streams.Result.Add(stream = new SoundStream(path));
        return stream.Player;
    }
}

using Microsoft.Xna.Framework.Audio;

namespace LanternMarch.Desktop;

/// <summary>A sound file, for any number of players at once.</summary>
interface IRecording
{
    Task Ready { get; }

    /// <summary>One that came to its end, or another one, set to the beginning.</summary>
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

/// <summary>Read from the disk while it plays: minutes of music would fill the memory.</summary>
sealed class LongRecording(string path) : IRecording
{
    readonly Task<List<Reel>> reels = Task.Run(() => new List<Reel> { new(path) });

    public Task Ready => reels;

    public SoundEffectInstance TakePlayer(bool loops)
    {
        var reel = reels.Result.Find(static reel => reel.Player.State == SoundState.Stopped);
        if (reel == null) reels.Result.Add(reel = new Reel(path));
        reel.Rewind(loops);
        return reel.Player;
    }
}

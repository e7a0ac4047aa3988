using LanternMarch.Engine;
using Microsoft.Xna.Framework.Audio;

namespace LanternMarch.Desktop;

/// <summary>Makes a world's voices heard. Sounds are read in the background when first wanted, and begin a moment later then.</summary>
sealed class Speakers(World world) : ISoundDevice
{
    readonly Dictionary<string, Recording> recordings = [];

    /// <summary>Lets the world be heard as soon as the sound card answers; without one it goes on in silence.</summary>
    public static void Connect(World world) => Task.Run(() =>
    {
        try
        {
            SoundEffect.Initialize();
            world.Post(() => Sounds.Current.Device = new Speakers(world));
        }
        catch (NoAudioHardwareException) { Journal.Info("There is no sound card, so the game runs silent."); }
    });

    public void Start(Voice voice)
    {
        voice.Handle = null;
        var file = voice.Take.File;
        if (!recordings.TryGetValue(file, out var recording)) recordings[file] = recording = new Recording(world.Content.PathOf($"sound/{file}.wav"));
        if (recording.Effect.IsCompletedSuccessfully) Play(voice, recording);
        else recording.Effect.ContinueWith(_ => world.Post(() => PlayLate(voice, recording)), TaskContinuationOptions.OnlyOnRanToCompletion);
    }

    void PlayLate(Voice voice, Recording recording)
    {
        // The voice may have ended meanwhile, and even play something else.
        if (voice.Handle == null && Sounds.Current.Playing.Contains(voice) && recordings[voice.Take.File] == recording) Play(voice, recording);
    }

    void Play(Voice voice, Recording recording)
    {
        var player = recording.TakePlayer();
        voice.Handle = player;
        player.IsLooped = voice.Loops;
        Adjust(voice);
        try { player.Play(); }
        catch (InstancePlayLimitException) { /* More at once than the card can play: nobody would hear this one. */ }
    }

    public void Adjust(Voice voice)
    {
        if (voice.Handle is not SoundEffectInstance player) return;
        player.Volume = Math.Clamp(voice.Gain, 0, 1);
        player.Pitch = Math.Clamp(MathF.Log2(voice.Pitch), -1, 1);
    }

    public void Stop(Voice voice) => (voice.Handle as SoundEffectInstance)?.Stop();

    sealed class Recording(string path)
    {
        readonly List<SoundEffectInstance> players = [];

        public Task<SoundEffect> Effect { get; } = Task.Run(() => SoundEffect.FromFile(path));

        /// <summary>One that came to its end, or another one.</summary>
        public SoundEffectInstance TakePlayer()
        {
            foreach (var player in players)
                if (player.State == SoundState.Stopped) return player;
            players.Add(Effect.Result.CreateInstance());
            return players[^1];
        }
    }
}

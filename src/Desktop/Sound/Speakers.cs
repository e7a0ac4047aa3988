using LanternMarch.Engine;
using Microsoft.Xna.Framework.Audio;

namespace LanternMarch.Desktop;

/// <summary>Makes a world's voices heard. Sounds are read in the background when first wanted, and begin a moment later then.</summary>
sealed class Speakers(World world) : ISoundDevice
{
    /// <summary>Longer sounds, which is music, stay on the disk while they play.</summary>
    const float Long = 20;

    const float SecondsBetweenLooks = 3;

    readonly Dictionary<string, IRecording> recordings = [];
    double nextLook;

    /// <summary>Lets the world be heard as soon as the sound card answers; without one it goes on in silence.</summary>
    public static void Connect(World world) => Task.Run(() =>
    {
        try
        {
            SoundEffect.Initialize();
            world.Post(() =>
            {
                var speakers = new Speakers(world);
                Sounds.Current.Device = speakers;
                world.Each(Phase.EndOfFrame, speakers.LookAfterCard);
            });
        }
        catch (NoAudioHardwareException) { Journal.Info("There is no sound card, so the game runs silent."); }
    });

    /// <summary>When the card is gone, all that sounds waits for another one.</summary>
    void LookAfterCard()
    {
        if (world.Clock.RealNow < nextLook) return;
        nextLook = world.Clock.RealNow + SecondsBetweenLooks;
        if (SoundCard.IsThere) return;
        Sounds.Current.Device = null;
        if (SoundCard.Replace()) Sounds.Current.Device = this;
    }

    /// <summary>Lets all that sounds stand still with the running game, and go on with it.</summary>
    public static void Pause(bool isOn)
    {
        foreach (var voice in Sounds.Current.Playing)
            if (voice.Handle is not SoundEffectInstance player) continue;
            else if (isOn) player.Pause();
            else if (player.State == SoundState.Paused) player.Resume();
    }

    public void Start(Voice voice)
    {
        voice.Handle = null;
        if (!recordings.TryGetValue(voice.Take.File, out var recording)) recordings[voice.Take.File] = recording = Open(voice.Take);
        if (recording.Ready.IsCompletedSuccessfully) Play(voice, recording);
        else recording.Ready.ContinueWith(_ => world.Post(() => PlayLate(voice, recording)), TaskContinuationOptions.OnlyOnRanToCompletion);
    }

    IRecording Open(Take take)
    {
        var file = world.Content.PathOf($"sound/{take.File}.sound");
        return take.Seconds > Long ? new LongRecording(file) : new ShortRecording(file);
    }

    void PlayLate(Voice voice, IRecording recording)
    {
        // The voice may have ended meanwhile, and even play something else.
        if (voice.Handle == null && Sounds.Current.Playing.Contains(voice) && recordings[voice.Take.File] == recording) Play(voice, recording);
    }

    void Play(Voice voice, IRecording recording)
    {
        var player = recording.TakePlayer(voice.Loops);
        // When the game was held up, it still counts voices whose player has already stopped: that is now this voice's.
        foreach (var silent in Sounds.Current.Playing)
            if (silent.Handle == player) silent.Handle = null;
        voice.Handle = player;
        player.Pan = voice.Side;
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
}

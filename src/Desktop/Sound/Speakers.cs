using LanternMarch.Engine;
using Microsoft.Xna.Framework.Audio;

namespace LanternMarch.Desktop;

/// <summary>Makes a world's voices heard.</summary>
sealed class Speakers(ContentFolder content) : ISoundDevice
{
    readonly Dictionary<string, Recording> recordings = [];

    /// <summary>Lets the running world be heard; without a sound card it goes on in silence.</summary>
    public static void Connect(World world)
    {
        try
        {
            // The framework looks for the sound card when it is first asked for something.
            _ = SoundEffect.MasterVolume = 1;
            Sounds.Current.Device = new Speakers(world.Content);
        }
        catch (NoAudioHardwareException) { Journal.Info("There is no sound card: the game runs silent."); }
    }

    public void Start(Voice voice)
    {
        var file = voice.Take.File;
        if (!recordings.TryGetValue(file, out var recording)) recordings[file] = recording = new Recording(content.PathOf($"sound/{file}.wav"));
        var instance = recording.Take();
        voice.Handle = instance;
        instance.IsLooped = voice.Loops;
        Adjust(voice);
        try { instance.Play(); }
        catch (InstancePlayLimitException) { /* More at once than the card can play: nobody would hear this one. */ }
    }

    public void Adjust(Voice voice)
    {
        if (voice.Handle is not SoundEffectInstance instance) return;
        instance.Volume = Math.Clamp(voice.Gain, 0, 1);
        instance.Pitch = Math.Clamp(MathF.Log2(voice.Pitch), -1, 1);
    }

    public void Stop(Voice voice) => (voice.Handle as SoundEffectInstance)?.Stop();

    /// <summary>A file's sound, and the players that it was given so far: those that ended serve again.</summary>
    sealed class Recording(string path)
    {
        readonly SoundEffect effect = SoundEffect.FromFile(path);
        readonly List<SoundEffectInstance> instances = [];

        public SoundEffectInstance Take()
        {
            foreach (var instance in instances)
                if (instance.State == SoundState.Stopped) return instance;
            instances.Add(effect.CreateInstance());
            return instances[^1];
        }
    }
}

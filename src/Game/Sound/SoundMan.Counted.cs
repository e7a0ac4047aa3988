namespace LanternMarch;

/// <summary>Effects of which only so many may sound at once, and those that go on until they are stopped.</summary>
public sealed partial class SoundMan
{
    readonly List<Sound> _sfxPlaying = [];

    /// <summary>Null if it was played as a plain one-shot, or not at all: its clip is missing, or it sounds overlapMax times already.</summary>
    public Sound? PlaySfx(int soundId, int overlapMax, bool doLoop, SceneObject? from = null)
    {
        if (overlapMax <= 0 && !doLoop)
        {
            PlayOneshot(soundId, from);
            return null;
        }
        if (_sfxPlaying.Count(s => s.Id == soundId) >= overlapMax || LoadClip(soundId) is not { } clip) return null;
        var source = _sfx.Object.Add<SoundSource>(s => (s.Clip, s.Group, s.Loops) = (clip, FindGroup(soundId), doLoop));
        var sound = new Sound(soundId, source);
        _sfxPlaying.Add(sound);
        source.Play();
        if (!doLoop) StartRoutine(RemoveAtEnd(sound));
        return sound;
    }

    /// <summary>Stops one loop of this sound, if there are several.</summary>
    public void StopLoop(int soundId)
    {
        if (_sfxPlaying.Find(s => s.Id == soundId && s.Source.Loops) is { } loop) Remove(loop);
    }

    IEnumerator<Wait> RemoveAtEnd(Sound sound)
    {
        yield return Wait.For(() => !sound.Source.IsPlaying);
        Remove(sound);
    }

    void Remove(Sound sound)
    {
        _sfxPlaying.Remove(sound);
        sound.Source.Destroy();
    }

    /// <summary>One counted effect while it sounds, with a source of its own.</summary>
    public sealed record Sound(int Id, SoundSource Source);
}

namespace LanternMarch;

/// <summary>Plays all sounds and music of the game, by their ids in <see cref="Tables.Sound"/>.</summary>
public sealed partial class SoundMan : SingletonMono<SoundMan>, ILoggable
{
    SoundSource _sfx, _bgm;

    public string LogPrefix() => Dbg.Prefix("Sound");

    /// <summary>Plays a sound beside all others, from the place of an object if one is given.</summary>
    public void PlayOneshot(int soundId, SceneObject? from = null)
    {
        if (LoadClip(soundId) is not { } clip) return;
        _sfx.Group = FindGroup(soundId);
        _sfx.PlayOnce(clip, from);
    }

    public void StopOneshot() => _sfx.Stop();

    protected override void Build()
    {
        _sfx = new SceneObject("Sfx", Object).Add<SoundSource>();
        _bgm = new SceneObject("Bgm", Object).Add<SoundSource>(s => s.Loops = true);
    }

    protected override void OnAwake() => ApplySwitches();

    Clip? LoadClip(int soundId)
    {
        var resource = Tables.Sound.GetResName(soundId) ?? "";
        var clip = Clips.Find(resource);
        if (clip == null) this.E("오디오 클립 로드 실패! - resource: {0}, id: {1}", resource, soundId);
        return clip;
    }

    MixerGroup? FindGroup(int soundId) =>
        Tables.Sound.GetData(soundId) is { } row ? GetMixerInfo(row.mixer).GetMixerGroup(row.mixerGroup) : null;
}

namespace LanternMarch;

/// <summary>The one place through which the game makes itself heard. Sounds go by their rows in the table of sounds.</summary>
public sealed partial class SoundMan : SingletonMono<SoundMan>, ILoggable
{
    SoundSource _sfx, _bgm;

    public string LogPrefix() => Dbg.Prefix("Sound");

    /// <summary>Over whatever else there is, and from where something happens.</summary>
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

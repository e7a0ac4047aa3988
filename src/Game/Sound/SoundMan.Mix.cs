namespace LanternMarch;

/// <summary>The player's switches for music and effects, and temporary changes of the whole mix.</summary>
public sealed partial class SoundMan
{
    public const string MIXER_MASTER = "Master", MIXER_BGM = "Bgm", MIXER_SFX = "Sfx";
    public const string PARAM_BGMVOL = "BgmVol", PARAM_SFXVOL = "SfxVol";

    const string BgmSetting = "SoundBgmVol", SfxSetting = "SoundSfxVol";

    readonly Dictionary<string, MixerInfo> _mixers = Mixers.Make().ToDictionary(mixer => mixer.Name, mixer => new MixerInfo(mixer));

    public static bool muteBgm => Settings.Current.GetInt(BgmSetting) != 0;
    public static bool muteSfx => Settings.Current.GetInt(SfxSetting) != 0;

    /// <summary>Whether the sound plays slower or faster than usual.</summary>
    public bool audioTransitioned { get; private set; }

    /// <summary>Remembered on this device, as is <see cref="MuteSfx"/>.</summary>
    public void MuteBgm(bool isOn) => Remember(BgmSetting, isOn);

    public void MuteSfx(bool isOn) => Remember(SfxSetting, isOn);

    /// <summary>Keeps all effects silent for a while, and leaves the player's switch alone.</summary>
    public void HushSfx(bool isOn) => Silence(MIXER_SFX, PARAM_SFXVOL, isOn || muteSfx);

    /// <summary>Silences the fight; buttons are still heard.</summary>
    public void PauseSfxPlay(bool isOn, float duration) => GetMixerInfo(MIXER_SFX).TransitionTo(isOn ? "Pause" : "Snapshot", duration);

    public void SetAudioSlow(bool isOn, float duration) => SetPace(isOn, "Slow", duration);
    public void SetAudioFast(bool isOn, float duration) => SetPace(isOn, "Fast", duration);

    public MixerInfo GetMixerInfo(string mixerName)
    {
        if (_mixers.TryGetValue(mixerName, out var info)) return info;
        this.E("Cannot found such a mixer! - Mixer:'{0}'", mixerName);
        return _mixers[mixerName] = new MixerInfo(null);
    }

    void Remember(string setting, bool isOn)
    {
        Settings.Current.Set(setting, isOn ? 1 : 0);
        Settings.Current.Flush();
        ApplySwitches();
    }

    void ApplySwitches()
    {
        Silence(MIXER_BGM, PARAM_BGMVOL, muteBgm);
        Silence(MIXER_SFX, PARAM_SFXVOL, muteSfx);
    }

    void Silence(string mixer, string volume, bool isOn)
    {
        if (isOn) GetMixerInfo(mixer).SetFloat(volume, Mixer.MIN_VOLUME);
        else GetMixerInfo(mixer).ClearFloat(volume);
    }

    void SetPace(bool isOn, string snapshot, float duration)
    {
        GetMixerInfo(MIXER_MASTER).TransitionTo(isOn ? snapshot : "Snapshot", duration);
        audioTransitioned = isOn;
    }
}

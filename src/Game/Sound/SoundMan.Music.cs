namespace LanternMarch;

/// <summary>Music: one piece at a time.</summary>
public sealed partial class SoundMan
{
    /// <summary>The piece that plays, or the next one while the one before fades out; 0 once it was stopped.</summary>
    public int playingBgmId { get; private set; }

    public bool IsPlayingBgm() => _bgm.IsPlaying;

    /// <summary>Does nothing if that piece plays already.</summary>
    public void PlayBgm(int id)
    {
        if (_bgm.IsPlaying && id == playingBgmId) return;
        StopBgm();
        playingBgmId = id;
        Begin(volume: 1);
    }

    public void StopBgm()
    {
        Tweens.Kill(_bgm);
        _bgm.Stop();
        playingBgmId = 0;
    }

    /// <summary>Fades the present piece out, and then the new one in. Durations are in real seconds.</summary>
    public void PlayBgmFadeInOut(int id, float outDuration = 1, float inDuration = 1)
    {
        if (id == playingBgmId) return;
        Tweens.Kill(_bgm);
        playingBgmId = id;
        var change = this.Sequence();
        if (_bgm.IsPlaying) change.Append(Fade(0, outDuration));
        change.Call(() => Begin(volume: 0)).Append(Fade(1, inDuration)).RealTime().Id(_bgm);
    }

    public Tween FadeBgm(bool isIn, float duration, bool stopAfterOut)
    {
        Tweens.Kill(_bgm);
        var fade = Fade(isIn ? 1 : 0, duration).RealTime();
        return !isIn && stopAfterOut ? fade.OnDone(StopBgm) : fade;
    }

    /// <summary>The same, for routines that wait for its end.</summary>
    public Wait FadeBgmCR(bool isIn, float duration, bool stopAfterOut) => FadeBgm(isIn, duration, stopAfterOut);

    Tween Fade(float volume, float seconds) => _bgm.Animate(static s => s.Volume, static (s, v) => s.Volume = v, volume, seconds);

    void Begin(float volume)
    {
        (_bgm.Clip, _bgm.Group, _bgm.Volume) = (LoadClip(playingBgmId), FindGroup(playingBgmId), volume);
        _bgm.Play();
    }
}

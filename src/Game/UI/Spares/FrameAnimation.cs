namespace LanternMarch.UI;

/// <summary>Shows some sprites in turn, without end.</summary>
public abstract class FrameAnimation : Component
{
    const float Shortest = 0.01f, Gain = 0.003f;

    Routine? playing;

    public IReadOnlyList<Sprite> sprites { get; set; } = [];

    /// <summary>Seconds that each is seen.</summary>
    protected float _frameTerm { get; set; }

    protected abstract Sprite Shown { set; }

    public void Play(float frameTick) => Begin(frameTick, isGettingFaster: false);

    /// <summary>Plays faster and faster; in a faster battle it speeds up sooner.</summary>
    public void PlayEx(float frameTick) => Begin(frameTick, isGettingFaster: true);

    public void Stop() => playing?.Stop();

    void Begin(float frameTick, bool isGettingFaster)
    {
        Stop();
        _frameTerm = frameTick;
        playing = StartRoutine(PlayOn(isGettingFaster ? GTimer.speed * Gain : 0));
    }

    IEnumerator<Wait> PlayOn(float gain)
    {
        for (var i = 0; ; i++)
        {
            Shown = sprites[i % sprites.Count];
            if (gain > 0) _frameTerm = Math.Max(Shortest, _frameTerm - gain);
            yield return Wait.Seconds(_frameTerm);
        }
    }
}

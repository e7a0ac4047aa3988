namespace LanternMarch;

/// <summary>Plays sounds when its object is enabled and disabled.</summary>
public sealed class PlaySfx : Component
{
    public int sfxIdOnEnable { get; set; }
    public int sfxIdOnDisable { get; set; }

    /// <summary>Seconds to wait before the first of the two.</summary>
    public float delay { get; set; }

    /// <summary>At most so many of its sound at once; 0 for any number. Loops need one at least.</summary>
    public int overlapMax { get; set; }
    public bool loop { get; set; }

    // Makes the manager now, so that it is there for the sound at the end.
    protected override void Awake() => _ = SoundMan.In;

    protected override void OnEnable()
    {
        if (sfxIdOnEnable == 0) return;
        if (delay > 0) StartRoutine(PlayLater());
        else Play(sfxIdOnEnable);
    }

    protected override void OnDisable()
    {
        // While the game quits, the sounds may have gone first.
        if (sfxIdOnDisable != 0 && SoundMan.HasInstance) Play(sfxIdOnDisable);
    }

    IEnumerator<Wait> PlayLater()
    {
        yield return Wait.Seconds(delay);
        Play(sfxIdOnEnable);
    }

    void Play(int id) => SoundMan.In.PlaySfx(id, overlapMax, loop, from: Object);
}

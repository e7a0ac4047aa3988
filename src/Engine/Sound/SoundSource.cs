namespace LanternMarch.Engine;

/// <summary>Plays sounds: one of its own, and any number of others once. All stop when it goes out of use.</summary>
public sealed class SoundSource : Component
{
    Voice? own;

    public Clip? Clip { get; set; }
    public MixerGroup? Group { get; set; }
    public bool Loops { get; set; }
    public float Volume { get; set; } = 1;
    public float Pitch { get; set; } = 1;

    /// <summary>Whether its own sound plays.</summary>
    public bool IsPlaying => own != null;

    /// <summary>Plays its own sound from the beginning.</summary>
    public void Play()
    {
        if (own != null) Sounds.Current.Stop(own);
        if (Clip != null && IsActive) own = Sounds.Current.Start(this, Clip, Loops);
    }

    /// <summary>Plays a sound once, over whatever else there is; from where something stands in the picture, if that is given.</summary>
    public void PlayOnce(Clip clip, SceneObject? from = null)
    {
        if (IsActive) Sounds.Current.StartOnce(this, clip, from);
    }

    public void Stop() => Sounds.Current.StopAll(this);

    internal void Ended(Voice voice)
    {
        if (own == voice) own = null;
    }

    protected internal override void OnDisable() => Stop();
}

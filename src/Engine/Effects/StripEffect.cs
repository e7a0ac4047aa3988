namespace LanternMarch.Engine;

/// <summary>Plays an effect strip, the pivot of its pictures on the object's place.</summary>
public sealed class StripEffect : EffectGraphic
{
    public EffectStrip? Strip { get; set; }

    /// <summary>As a factor on the strip's own frame rate.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>How long it plays, in as many rounds as that takes; null for one round, or without end if the strip says so.</summary>
    public float? Seconds { get; set; }

    public override float Duration => Seconds ?? (Strip == null ? 0 : Strip.Frames.Count / (Strip.FramesPerSecond * Speed));

    public override bool Loops => Seconds == null ? Strip is { Loops: true } : float.IsInfinity(Seconds.Value);

    public override string Shown => Strip?.Name ?? "";

    protected override void Advance(float seconds)
    {
        if (!Loops && Age >= Duration) IsPlaying = false;
    }

    protected internal override void Paint(Painter painter)
    {
        if (!IsPlaying || Strip is not { } strip) return;
        var sprite = strip.Frames[(int)(Age * strip.FramesPerSecond * Speed) % strip.Frames.Count];
        painter.Add(sprite, Place, Colour, Look);
    }
}

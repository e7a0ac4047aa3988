using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>
/// An effect that is seen for a while. It plays whenever it comes into use, and may be played again. It works in the world as well as
/// inside a canvas, where it is sorted like a widget.
/// </summary>
public abstract class EffectGraphic : Graphic
{
    float pixel;

    /// <summary>Seconds that one run takes, until nothing of it is left.</summary>
    public abstract float Duration { get; }

    /// <summary>It never ends by itself.</summary>
    public abstract bool Loops { get; }

    public bool IsPlaying { get; protected set; }

    /// <summary>Seconds since it began to play.</summary>
    protected double Age { get; private set; }

    public Look Look { get; set; }

    /// <summary>Begins anew.</summary>
    public void Play()
    {
        (IsPlaying, Age) = (true, 0);
        Begin();
    }

    /// <summary>Ends it at once, and takes away what it shows.</summary>
    public void Clear() => IsPlaying = false;

    protected virtual void Begin() { }
    protected virtual void Advance(float seconds) { }

    protected internal override void OnEnable()
    {
        pixel = Object.PixelSize;
        Play();
    }

    protected internal override void OnDisable() => Clear();

    protected internal override void Update()
    {
        if (!IsPlaying) return;
        Age += Object.Delta;
        Advance(Object.Delta);
    }

    /// <summary>Takes reference pixels around the object into the world.</summary>
    protected Matrix3x2 Place => Matrix3x2.CreateScale(pixel) * Object.WorldMatrix;
}

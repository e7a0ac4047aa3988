namespace LanternMarch.Engine;

/// <summary>A number that shapes the mix. It follows the mixer's snapshots unless somebody holds it.</summary>
public sealed class MixerValue(float normal)
{
    float from = normal, to = normal, seconds;
    double since;
    float? held;

    /// <summary>What it is in every snapshot that says nothing of it.</summary>
    public float Normal { get; } = normal;

    public float Now => held ?? Blended;

    float Blended => Time.RealNow >= since + seconds ? to : from + (to - from) * (float)((Time.RealNow - since) / seconds);

    public void Hold(float value) => held = value;
    public void Release() => held = null;

    internal void BlendTo(float target, float duration) => (from, to, since, seconds) = (Blended, target, Time.RealNow, duration);
}

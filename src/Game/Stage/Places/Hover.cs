using System.Numerics;

namespace LanternMarch;

/// <summary>Floats around its place.</summary>
public sealed class Hover : Component
{
    Vector3 home;

    /// <summary>Where in its round it begins, so that several don't float as one.</summary>
    public float Phase { get; set; }

    protected override void Awake() => home = Object.LocalPosition;

    protected override void Update()
    {
        var turn = Time.Now * 0.7 + Phase;
        Object.LocalPosition = home + new Vector3((float)Math.Sin(turn) * 0.7f, (float)Math.Sin(turn * 1.9) * 0.2f, 0);
    }
}

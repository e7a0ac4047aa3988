namespace LanternMarch.Engine;

/// <summary>
/// How fast time passes for the objects it is given to, and for all below them: their waits, tweens, timelines, figures and effects
/// follow it. Several may share one. A thing inside that has one of its own keeps that instead.
/// </summary>
public sealed class Pace
{
    /// <summary>Against the game's clock; 0 stands still.</summary>
    public float Speed { get; set; } = 1;
}

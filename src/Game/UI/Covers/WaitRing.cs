/*
 * Draws a ring and, over it, a third of a second ring that turns by the frame's time, so its speed
 * doesn't hang on the frame rate.
 */
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UI;

/// <summary>A lantern in a turning ring: the game waits for an answer.</summary>
public sealed class WaitRing : Component
{
    const float DegreesPerSecond = 350, Size = 112;

    Image third;

    protected override void Build() => this.Size(Size, Size).With(
        Ornament("halo").Size(280, 280),
        Ornament("gauge_ring").Fill(),
        third = Ornament("gauge_ring_fill").Fill(),
        Ornament("title_lantern").Size(40, 56));

    protected override void Awake() => third.Filling = new(FillFrom.Clockwise, 0.33f);

    /// <summary>
    /// At 0.02 seconds a frame, this is 7 degrees.
    /// </summary>
    protected override void Update() => third.Object.LocalRotation += DegreesPerSecond * Time.Delta;
}

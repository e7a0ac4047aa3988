/*
 * Follows one arc shot from launch through landing to its removal, without an arena or fighters.
 */
using System.Numerics;
using LanternMarch.QMT;

namespace LanternMarch.Tests.Battle;

public sealed class PrototypeTests : TestWorld
{
    [Fact]
    public void A_first_shot_flies_in_an_arc_and_is_gone_a_second_after_it_landed()
    {
        var shot = new SceneObject("Shot").Add<Projectile>();
        shot.SetArc(Vector3.Zero, new(4, 1, 0), curvature: 1.3f, speed: 1);
        // Halfway in time is halfway along X: 2 of 4 after half a second.
        Play(0.5);
        Assert.Equal(2, shot.Object.Position.X, 0.1);
        Assert.True(shot.Object.Position.Y > 1);
        Play(0.6);
        Assert.Equal(new(4, 1, 0), shot.Object.Position);
        Assert.True(shot.Alive());
        // Now 2.1 seconds after launch, over a second after landing.
        Play(1);
        Assert.False(shot.Alive());
    }
}

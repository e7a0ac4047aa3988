using System.Numerics;

namespace LanternMarch.UI;

/// <summary>Brings its object back to its size when that goes out of use in the middle of a punch.</summary>
sealed class Punches : Component
{
    protected override void OnDisable() => Object.LocalScale = Vector3.One;
}

public static class PunchEx
{
    /// <summary>A jolt of a part that stands in its own size. One that is still under way ends first, so that they never add up.</summary>
    public static Tween Punch(this SceneObject part, Vector3 by, float seconds, int vibrato = 1, float elasticity = 1)
    {
        part.GetAdd<Punches>();
        Tweens.Kill(part, complete: true);
        return part.PunchScale(by, seconds, vibrato, elasticity);
    }
}

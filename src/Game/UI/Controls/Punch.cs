using System.Numerics;

namespace LanternMarch.UI;

/// <summary>Resets its object's scale when that is switched off in the middle of a punch.</summary>
sealed class ScaleReset : Component
{
    protected override void OnDisable() => Object.LocalScale = Vector3.One;
}

public static class PunchEx
{
    /// <summary>A jolt of a part whose scale is 1. One that is still under way ends first, so that they never add up.</summary>
    public static Tween Punch(this SceneObject part, Vector3 by, float seconds, int vibrato = 1, float elasticity = 1)
    {
        part.GetAdd<ScaleReset>();
        Tweens.Kill(part, complete: true);
        return part.PunchScale(by, seconds, vibrato, elasticity);
    }
}

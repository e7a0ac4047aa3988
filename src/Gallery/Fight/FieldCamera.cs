using System.Numerics;

namespace LanternMarch.Gallery;

/// <summary>Follows along x. The camera hangs on it and shakes there, so that a shake never holds up the following.</summary>
sealed class FieldCamera : Component
{
    internal const float Height = -0.4f;

    /// <summary>At speed 1. With 0.3 the picture jerks whenever another hunter is the foremost.</summary>
    const float SmoothSeconds = 0.6f;

    /// <summary>Up and down only, and less at a faster pace, where one shake follows another.</summary>
    const float ShakeSeconds = 0.25f, ShakeHeight = 0.08f;

    float goal, velocity, sinceShake = 1;

    internal void Shake() => sinceShake = 0;

    /// <summary>Null: stay for now.</summary>
    internal void Follow(float? x)
    {
        goal = x ?? goal;
        Object.Position = new Vector3(Smooth(Object.Position.X, Time.Delta), Height, 0);
        sinceShake += Time.Delta;
        var share = Math.Min(1, sinceShake / ShakeSeconds);
        var way = -MathF.Sin(share * MathF.Tau * 1.5f) * (1 - share) * ShakeHeight / Math.Max(1, GTimer.speed);
        Camera.Main!.Object.LocalPosition = new Vector3(0, way, 0);
    }

    /// <summary>Critically damped.</summary>
    float Smooth(float x, float seconds)
    {
        if (GTimer.speed == 0) return x;
        var pull = 2 / (SmoothSeconds / GTimer.speed);
        var part = pull * seconds;
        var slow = 1 / (1 + part + 0.48f * part * part + 0.235f * part * part * part);
        var away = x - goal;
        var step = (velocity + pull * away) * seconds;
        velocity = (velocity - pull * step) * slow;
        return goal + (away + step) * slow;
    }
}

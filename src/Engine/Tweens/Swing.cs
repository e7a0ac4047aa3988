using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>Jolts a point from side to side and brings it to rest where it was.</summary>
sealed class Swing(int jolts, Func<int, Vector3> direction)
{
    /// <summary>There and back along one line; the way back overshoots by the elasticity.</summary>
    internal static Swing Punch(float seconds, int vibrato, float elasticity) =>
        new(Jolts(seconds, vibrato), i => Vector3.One * (i % 2 == 0 ? 1 : -elasticity));

    /// <summary>In changing directions, up to so many degrees away from the straight way back.</summary>
    internal static Swing Shake(float seconds, int vibrato, float randomness, int seed) =>
        new(Jolts(seconds, vibrato), i => Direction(i * 180 + randomness * Noise(i + seed * 31)));

    internal Vector3 Mix(Vector3 rest, Vector3 strength, float share)
    {
        var at = Math.Clamp(share, 0, 1) * jolts;
        var jolt = Math.Min((int)at, jolts - 1);
        return rest + strength * Vector3.Lerp(Offset(jolt - 1), Offset(jolt), Ease.OutQuad(at - jolt));
    }

    static int Jolts(float seconds, int vibrato) => Math.Max(2, (int)(seconds * vibrato));

    /// <summary>How far away a jolt leads: each a little less than the one before, and the last one back to rest.</summary>
    Vector3 Offset(int jolt) => jolt < 0 || jolt == jolts - 1 ? Vector3.Zero : direction(jolt) * (1 - (float)jolt / jolts);

    static Vector3 Direction(float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * (MathF.PI / 180));
        return new Vector3(cos, sin, 0);
    }

    // From -1 to 1. The world's own chance must not be used here: a trembling picture would change how a fight ends.
    static float Noise(int i) => MathF.Sin(i * 12.9898f) * 43758.547f % 1;
}

/*
 * Finds the leg on which a share of the summed straight distances falls, then follows a
 * Catmull-Rom curve along it.
 */
using System.Numerics;

namespace LanternMarch.Engine;

/// <summary>A smooth way through points, at an even pace from one to the next.</summary>
sealed class Route(Vector3[] points)
{
    internal Vector3 Mix(Vector3 start, Vector3 end, float share)
    {
        var length = 0f;
        for (var i = 0; i < points.Length; i++) length += Distance(start, i);
        var left = share * length;
        // With legs of 3 and 1, a share of 0.875 leaves 3.5, which is 0.5 into leg 1.
        var leg = 0;
        while (leg < points.Length - 1 && left > Distance(start, leg)) left -= Distance(start, leg++);
        return length == 0 ? end : Leg(start, leg, left / Math.Max(Distance(start, leg), 1e-6f));
    }

    /// <summary>
    /// Repeats the start and the last point beyond the ends, where the curve still needs
    /// neighbours.
    /// </summary>
    Vector3 Point(Vector3 start, int i) => i < 0 ? start : points[Math.Min(i, points.Length - 1)];

    float Distance(Vector3 start, int leg) => Vector3.Distance(Point(start, leg - 1), Point(start, leg));

    Vector3 Leg(Vector3 start, int leg, float t)
    {
        var (a, b, c, d) = (Point(start, leg - 2), Point(start, leg - 1), Point(start, leg), Point(start, leg + 1));
        return 0.5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * (t * t) + (3 * b - a - 3 * c + d) * (t * t * t));
    }
}

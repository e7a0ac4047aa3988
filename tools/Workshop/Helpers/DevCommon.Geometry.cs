using System.Numerics;

namespace LanternMarch.DirizuroCommon;

// Positions, and curves through points.
public static partial class DevCommon
{
    public static void X(SceneObject node, float x) => node.SetX(x);
    public static void Y(SceneObject node, float y) => node.SetY(y);
    public static void Z(SceneObject node, float z) => node.SetZ(z);
    public static void LX(SceneObject node, float x) => node.SetLX(x);
    public static void LY(SceneObject node, float y) => node.SetLY(y);
    public static void LZ(SceneObject node, float z) => node.SetLZ(z);
    public static void AddLocalPos(SceneObject node, Vector3 by) => node.LocalPosition += by;

    /// <summary>The point at this distance from the node, turned with it, but not scaled.</summary>
    public static Vector3 GetVectorByTransform(Vector3 by, SceneObject node) => node.Position + Vector3.Transform(
        by, Quaternion.CreateFromYawPitchRoll(float.DegreesToRadians(node.Turn), 0, float.DegreesToRadians(node.Rotation)));

    /// <summary>A point on a circle that lies flat, at y = 0.</summary>
    public static Vector3 GetRadiusVector(float radius, float degrees)
    {
        var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(degrees));
        return new(radius * cosine, 0, radius * sine);
    }

    public static Vector3 GetParabola(Vector3 start, Vector3 velocity, float time, float gravity) =>
        start + velocity * time - Vector3.UnitY * (gravity * time * time / 2);

    /// <summary>A point on the curve between two points, by t from 0 to 1. At 1 it is a little beyond the end.</summary>
    public static Vector3 GetBezier(Vector3 p0, Vector3 control, Vector3 p1, float t)
    {
        var u = Math.Clamp(t, 0, 1) * 10000 / 9999;
        return (1 - u) * (1 - u) * p0 + 2 * u * (1 - u) * control + u * u * p1;
    }

    /// <summary>A point on the smooth curve through all points: 0 is the first one, 1 the last.</summary>
    public static Vector3 PointInCurve(IReadOnlyList<Vector3> points, float t) => Interp(PathControlPointGenerator(points), Math.Clamp(t, 0, 1));

    public static Vector3 PointInCurve(IEnumerable<SceneObject> nodes, float t) => PointInCurve([.. nodes.Select(node => node.Position)], t);

    /// <summary>
    /// Adds the control point that the curve needs at each end. If the first and the last point are the same, the curve is closed.
    /// </summary>
    public static Vector3[] PathControlPointGenerator(IReadOnlyList<Vector3> points)
    {
        if (points.Count < 2) throw new ArgumentException("A curve needs two points at least.");
        var isClosed = Vector3.DistanceSquared(points[0], points[^1]) < 1e-10f;
        return isClosed
            ? [points[^2], .. points, points[1]]
            : [2 * points[0] - points[1], .. points, 2 * points[^1] - points[^2]];
    }

    public static Vector3 Interp(IReadOnlyList<Vector3> points, float t)
    {
        var sections = points.Count - 3;
        var i = Math.Min((int)MathF.Floor(t * sections), sections - 1);
        var u = t * sections - i;
        var (a, b, c, d) = (points[i], points[i + 1], points[i + 2], points[i + 3]);
        return 0.5f * ((-a + 3 * b - 3 * c + d) * (u * u * u) + (2 * a - 5 * b + 4 * c - d) * (u * u) + (-a + c) * u + 2 * b);
    }
}

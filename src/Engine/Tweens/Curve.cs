namespace LanternMarch.Engine;

/// <summary>
/// A smooth line through points, flat before the first and after the last. It never swings beyond the values of the two
/// points it runs between.
/// </summary>
public sealed class Curve(params (float Time, float Value)[] points)
{
    public float At(float time)
    {
        if (time <= points[0].Time) return points[0].Value;
        for (var i = 1; i < points.Length; i++)
            if (time < points[i].Time) return Between(points[i - 1], points[i], time);
        return points[^1].Value;
    }

    static float Between((float Time, float Value) a, (float Time, float Value) b, float time)
    {
        var t = (time - a.Time) / (b.Time - a.Time);
        return a.Value + (b.Value - a.Value) * t * t * (3 - 2 * t);
    }
}

namespace LanternMarch.Engine;

/// <summary>How a change is spread over its time. Any function from 0..1 to a share of the way will do.</summary>
public static class Ease
{
    const float Overshoot = 1.70158f;

    public static float Linear(float t) => t;

    public static float InSine(float t) => 1 - MathF.Cos(t * (MathF.PI / 2));

    public static float InQuad(float t) => t * t;
    public static float OutQuad(float t) => 1 - InQuad(1 - t);
    public static float InOutQuad(float t) => t < 0.5f ? InQuad(2 * t) / 2 : 1 - InQuad(2 - 2 * t) / 2;

    public static float InCubic(float t) => t * t * t;
    public static float OutCubic(float t) => 1 - InCubic(1 - t);
    public static float InOutCubic(float t) => t < 0.5f ? InCubic(2 * t) / 2 : 1 - InCubic(2 - 2 * t) / 2;

    public static float InQuart(float t) => t * t * t * t;
    public static float OutQuart(float t) => 1 - InQuart(1 - t);

    public static float InQuint(float t) => t * t * t * t * t;
    public static float OutQuint(float t) => 1 - InQuint(1 - t);

    public static float InExpo(float t) => t <= 0 ? 0 : MathF.Pow(2, 10 * (t - 1));

    public static float InCirc(float t) => 1 - MathF.Sqrt(1 - t * t);
    public static float OutCirc(float t) => 1 - InCirc(1 - t);

    public static float InBack(float t) => Back(t, Overshoot);
    public static float OutBack(float t) => 1 - Back(1 - t, Overshoot);

    /// <summary>Swings around the end before it rests there.</summary>
    public static float OutElastic(float t)
    {
        const float period = 0.3f;
        return t is <= 0 or >= 1 ? t : 1 + MathF.Pow(2, -10 * t) * MathF.Sin((t - period / 4) * MathF.Tau / period);
    }

    public static float OutBounce(float t)
    {
        // Four arcs, each half as long as the one before; the first is cut in half.
        const float steepness = 2.75f * 2.75f;
        var (middle, floor) = t switch
        {
            < 1 / 2.75f => (0, 0f),
            < 2 / 2.75f => (1.5f / 2.75f, 0.75f),
            < 2.5f / 2.75f => (2.25f / 2.75f, 0.9375f),
            _ => (2.625f / 2.75f, 0.984375f),
        };
        return steepness * (t - middle) * (t - middle) + floor;
    }

    public static Func<float, float> OutBackBy(float overshoot) => t => 1 - Back(1 - t, overshoot);

    /// <summary>
    /// Goes there and back in so many strokes, so that an even count ends at the start. With a period of 1 the strokes
    /// die away, with -1 they grow, with 0 all are alike.
    /// </summary>
    public static Func<float, float> Flash(int count, float period = 0) => t =>
    {
        var stroke = t * count % 2;
        var way = stroke <= 1 ? stroke : 2 - stroke;
        return way * (period >= 0 ? 1 - period * t : 1 + period * (1 - t));
    };

    static float Back(float t, float overshoot) => t * t * (t + overshoot * (t - 1));
}

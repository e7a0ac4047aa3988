namespace LanternMarch.Content.Sounds;

/// <summary>A value over time. It glides by equal ratios, as pitch and loudness are heard, and by equal steps from or to nothing.</summary>
sealed class Curve
{
    readonly List<(double Time, double Value)> _points = [];

    public static Curve From(double value)
    {
        var curve = new Curve();
        curve._points.Add((0, value));
        return curve;
    }

    public static implicit operator Curve(double value) => From(value);

    /// <summary>Glides on to a value, reached after that many seconds.</summary>
    public Curve To(double value, double after)
    {
        _points.Add((_points[^1].Time + after, value));
        return this;
    }

    public double At(double time)
    {
        if (time >= _points[^1].Time) return _points[^1].Value;
        var next = 1;
        while (_points[next].Time <= time) next++;
        var (a, b) = (_points[next - 1], _points[next]);
        var share = (time - a.Time) / (b.Time - a.Time);
        return a.Value > 0 && b.Value > 0 ? a.Value * Math.Pow(b.Value / a.Value, share) : a.Value + (b.Value - a.Value) * share;
    }
}

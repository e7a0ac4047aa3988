namespace LanternMarch.Content.Sounds;

/// <summary>A filter with two poles whose corner may move while it runs (state variable, trapezoidal).</summary>
struct Filter
{
    double _a1, _a2, _a3, _damping, _first, _second;

    public void Tune(double hz, double resonance)
    {
        var g = Math.Tan(Math.PI * Math.Min(hz, Wave.Rate * 0.45) / Wave.Rate);
        _damping = 1 / resonance;
        _a1 = 1 / (1 + g * (g + _damping));
        _a2 = g * _a1;
        _a3 = g * _a2;
    }

    public (double Low, double Band, double High) Step(double input)
    {
        var rest = input - _second;
        var band = _a1 * _first + _a2 * rest;
        var low = _second + _a2 * _first + _a3 * rest;
        _first = 2 * band - _first;
        _second = 2 * low - _second;
        return (low, band * _damping, input - _damping * band - low);
    }
}

namespace LanternMarch.Content.Sounds;

sealed partial class Wave
{
    const double Plain = 0.707;

    /// <summary>How often a moving filter is set anew, in samples.</summary>
    const int Stride = 16;

    public Wave Low(Curve hz, double resonance = Plain) => Pass(hz, resonance, low: 1);

    public Wave High(Curve hz, double resonance = Plain) => Pass(hz, resonance, high: 1);

    public Wave Band(Curve hz, double narrowness) => Pass(hz, narrowness, band: 1);

    /// <summary>Lifts what lies about one pitch, as a hollow body does.</summary>
    public Wave Body(double hz, double narrowness, double db) => Pass(hz, narrowness, low: 1, band: Level(db), high: 1);

    Wave Pass(Curve hz, double resonance, double low = 0, double band = 0, double high = 0)
    {
        var filter = new Filter();
        for (var i = 0; i < Length; i++)
        {
            if (i % Stride == 0) filter.Tune(hz.At((double)i / Rate), resonance);
            var part = filter.Step(Samples[i]);
            Samples[i] = (float)(part.Low * low + part.Band * band + part.High * high);
        }
        return this;
    }
}

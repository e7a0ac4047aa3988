namespace LanternMarch.Content.Sounds;

sealed partial class Wave
{
    /// <summary>The shape of anything hit: a short rise, then a fall that is 60 dB down after the given seconds.</summary>
    public Wave Struck(double rise, double fall)
    {
        var keep = Math.Pow(0.001, 1 / (fall * Rate));
        var level = 1.0;
        var top = At(rise);
        for (var i = 0; i < Length; i++)
        {
            Samples[i] *= (float)(i < top ? Ease((double)i / top) : level *= keep);
        }
        return this;
    }

    /// <summary>The shape of anything that passes: a soft rise from nothing and a soft fall to the end.</summary>
    public Wave Swell(double rise, double fall)
    {
        var (up, down) = (At(rise), At(fall));
        for (var i = 0; i < Math.Min(up, Length); i++) Samples[i] *= (float)Ease((double)i / up);
        for (var i = 1; i <= Math.Min(down, Length); i++) Samples[^i] *= (float)Ease((double)i / down);
        return this;
    }

    /// <summary>Loudness that follows a curve, 1 being unchanged.</summary>
    public Wave Follow(Curve level)
    {
        for (var i = 0; i < Length; i++) Samples[i] *= (float)level.At((double)i / Rate);
        return this;
    }

    /// <summary>Trembles in loudness; depth 1 reaches silence.</summary>
    public Wave Tremble(Curve hz, double depth)
    {
        var turn = 0.0;
        for (var i = 0; i < Length; i++)
        {
            turn += hz.At((double)i / Rate) / Rate;
            Samples[i] *= (float)(1 - depth * (0.5 - 0.5 * Math.Cos(2 * Math.PI * turn)));
        }
        return this;
    }

    static double Ease(double share) => share >= 1 ? 1 : share <= 0 ? 0 : 0.5 - 0.5 * Math.Cos(Math.PI * share);
}

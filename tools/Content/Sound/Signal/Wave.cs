namespace LanternMarch.Content.Sounds;

/// <summary>One channel of sound in the making. Each step works in place and hands the same wave on.</summary>
sealed partial class Wave(int length)
{
    public const int Rate = SoundFile.Rate;

    public float[] Samples { get; private set; } = new float[length];

    public int Length => Samples.Length;

    public double Seconds => (double)Length / Rate;

    public static int At(double seconds) => (int)Math.Round(seconds * Rate);

    public static double Level(double decibels) => Math.Pow(10, decibels / 20);

    public static Wave Silence(double seconds) => new(At(seconds));

    public static double Decibels(double level) => 20 * Math.Log10(level);

    /// <summary>Lays another sound over this one, which grows if it must.</summary>
    public Wave With(Wave other, double at = 0, double db = 0)
    {
        var (from, level) = (At(at), (float)Level(db));
        if (from + other.Length > Length) Resize(from + other.Length);
        for (var i = 0; i < other.Length; i++) Samples[from + i] += other.Samples[i] * level;
        return this;
    }

    /// <summary>Lets another sound begin where this one ends.</summary>
    public Wave Then(Wave other, double db = 0) => With(other, Seconds, db);

    public Wave Gain(double db) => Scale((float)Level(db));

    public Wave Scale(float level)
    {
        for (var i = 0; i < Length; i++) Samples[i] *= level;
        return this;
    }

    public float Peak()
    {
        var peak = 0f;
        foreach (var sample in Samples) peak = Math.Max(peak, Math.Abs(sample));
        return peak;
    }

    /// <summary>Brings the highest peak to full scale, so that levels in a recipe mean the same for every part.</summary>
    public Wave Full()
    {
        var peak = Peak();
        return peak > 0 ? Scale(1 / peak) : this;
    }

    public Wave Backwards()
    {
        Array.Reverse(Samples);
        return this;
    }

    /// <summary>Warmth: rounds what is loud and adds a few overtones. Expects peaks about full scale.</summary>
    public Wave Drive(double amount)
    {
        for (var i = 0; i < Length; i++) Samples[i] = (float)(Math.Tanh(Samples[i] * amount) / Math.Tanh(amount));
        return this;
    }

    /// <summary>Ends the wave where it falls below the given level under its peak for good.</summary>
    public Wave Trim(double db = -60)
    {
        var floor = Peak() * (float)Level(db);
        var end = Length;
        while (end > 0 && Math.Abs(Samples[end - 1]) <= floor) end--;
        Resize(end);
        return this;
    }

    public Wave Cut(double seconds)
    {
        Resize(At(seconds));
        return this;
    }

    void Resize(int length)
    {
        var samples = Samples;
        Array.Resize(ref samples, length);
        Samples = samples;
    }
}

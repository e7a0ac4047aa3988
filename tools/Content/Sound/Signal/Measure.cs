namespace LanternMarch.Content.Sounds;

/// <param name="Loudness">in LUFS: the whole of a loop, the loudest moment of an effect</param>
/// <param name="Peak">in decibels under full scale</param>
/// <param name="Treble">what lies above 8 kHz, in decibels against the rest</param>
/// <param name="Offset">how far the middle of the wave lies from zero, of 1</param>
sealed record Measure(double Loudness, double Peak, double Treble, double Offset)
{
    public static Measure Of(Wave[] channels, bool loop) => new(
        LoudnessOf(channels, loop),
        Wave.Decibels(channels.Max(channel => channel.Peak())),
        channels.Max(TrebleOf),
        channels.Max(channel => Math.Abs(channel.Samples.Average())));

    public static double LoudnessOf(Wave[] channels, bool loop) => loop ? Sounds.Loudness.Whole(channels) : Sounds.Loudness.Loudest(channels);

    static double TrebleOf(Wave wave)
    {
        var treble = new Wave(wave.Length).With(wave).High(8000).High(8000);
        return Wave.Decibels(Math.Sqrt(Power(treble) / Power(wave)));
    }

    static double Power(Wave wave)
    {
        var sum = 0.0;
        foreach (var sample in wave.Samples) sum += sample * sample;
        return sum;
    }
}

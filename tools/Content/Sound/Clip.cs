namespace LanternMarch.Content.Sounds;

/// <summary>One sound file to be.</summary>
/// <param name="Loudness">in LUFS: the whole of a loop, the loudest moment of an effect</param>
sealed record Clip(string Name, bool Loop, double Loudness, Func<Wave[]> Play)
{
    public Wave[] PlayAsLoudAsMeant()
    {
        var channels = Play();
        var gain = Loudness - Measure.LoudnessOf(channels, Loop);
        foreach (var channel in channels) channel.Gain(gain);
        return channels;
    }
}

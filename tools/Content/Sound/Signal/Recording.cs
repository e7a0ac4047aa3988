using System.Runtime.InteropServices;

namespace LanternMarch.Content.Sounds;

/// <summary>Waves on disk, one a channel.</summary>
static class Recording
{
    public static void Write(string file, params Wave[] channels)
    {
        var samples = new short[channels[0].Length * channels.Length];
        for (var i = 0; i < samples.Length; i++)
            samples[i] = (short)Math.Round(Math.Clamp(channels[i % channels.Length].Samples[i / channels.Length], -1, 1) * short.MaxValue);
        // A file is there whole or not at all, however the build ends.
        SoundFile.Write(file + ".part", samples, channels.Length);
        File.Move(file + ".part", file, true);
    }

    public static Wave[] Read(string file)
    {
        using var sound = new SoundFile(file);
        var samples = MemoryMarshal.Cast<byte, short>(sound.ReadAll());
        var channels = new Wave[sound.Channels];
        for (var channel = 0; channel < channels.Length; channel++)
        {
            var wave = channels[channel] = new Wave(samples.Length / channels.Length);
            for (var i = 0; i < wave.Length; i++) wave.Samples[i] = samples[i * channels.Length + channel] / (float)short.MaxValue;
        }
        return channels;
    }

    public static double Seconds(string file)
    {
        using var sound = new SoundFile(file);
        return sound.Seconds;
    }
}

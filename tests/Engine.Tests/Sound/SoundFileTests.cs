namespace LanternMarch.Engine.Tests;

public sealed class SoundFileTests : IDisposable
{
    readonly string path = Path.GetTempFileName();

    public void Dispose() => File.Delete(path);

    [Theory]
    [InlineData(1, 1)]
    [InlineData(2, 44_100)]
    [InlineData(2, 50_001)]
    public void What_is_played_is_what_was_written_also_the_second_time(int channels, int length)
    {
        var dice = new Random(7);
        var samples = new short[length * channels];
        // A tone, with random samples in between that no prediction meets.
        for (var i = 0; i < samples.Length; i++) samples[i] = i % 50 == 0 ? (short)dice.Next(short.MinValue, short.MaxValue + 1) : (short)(9000 * Math.Sin(i * 0.01));
        SoundFile.Write(path, samples, channels);

        using var file = new SoundFile(path);
        Assert.Equal((channels, length / 44_100.0), (file.Channels, file.Seconds));
        Assert.Equal(samples, Played());
        file.Rewind();
        Assert.Equal(samples, Played());
        Assert.Equal(0, file.Read(new byte[file.PieceSize]));

        short[] Played() => System.Runtime.InteropServices.MemoryMarshal.Cast<byte, short>(file.ReadAll()).ToArray();
    }
}

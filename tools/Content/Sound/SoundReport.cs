namespace LanternMarch.Content.Sounds;

/// <summary>The built files as they are, measured.</summary>
static class SoundReport
{
    public static void Print(string outFolder)
    {
        Console.WriteLine($"{"name",-16}{"seconds",9}{"LUFS",8}{"peak dB",9}{"over 8 kHz dB",15}  loop");
        foreach (var sound in SoundBuilder.ReadList(outFolder))
        {
            var measure = Measure.Of(Recording.Read(SoundBuilder.FileOf(outFolder, sound.Name)), sound.Loop);
            Console.WriteLine($"{sound.Name,-16}{sound.Seconds,9:0.00}{measure.Loudness,8:0.0}{measure.Peak,9:0.0}{measure.Treble,15:0}  {(sound.Loop ? "yes" : "")}");
        }
    }
}

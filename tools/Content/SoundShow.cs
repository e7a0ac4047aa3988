using LanternMarch.Content.Sounds;

namespace LanternMarch.Content;

/// <summary>Saves the built sounds as .wav files.</summary>
static class SoundShow
{
    public static void Save(string outFolder, string folder)
    {
        Directory.CreateDirectory(folder);
        foreach (var sound in SoundBuilder.ReadList(outFolder))
            Copy(SoundBuilder.FileOf(outFolder, sound.Name), Path.Combine(folder, sound.Name + ".wav"));
    }

    static void Copy(string built, string file)
    {
        using var sound = new SoundFile(built);
        using var to = new BinaryWriter(File.Create(file));
        var (samples, step) = (sound.ReadAll(), sound.Channels * 2);
        to.Write("RIFF"u8);
        to.Write(36 + samples.Length);
        to.Write("WAVEfmt "u8);
        to.Write(16);
        to.Write((short)1);
        to.Write((short)sound.Channels);
        to.Write(SoundFile.Rate);
        to.Write(SoundFile.Rate * step);
        to.Write((short)step);
        to.Write((short)16);
        to.Write("data"u8);
        to.Write(samples.Length);
        to.Write(samples);
    }
}

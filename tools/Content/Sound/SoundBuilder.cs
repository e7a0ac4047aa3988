using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text.Json;

namespace LanternMarch.Content.Sounds;

/// <param name="Loudness">in LUFS: the whole of a piece of music, the loudest moment of an effect</param>
sealed record SoundEntry(string Name, double Seconds, bool Loop, double Loudness);

/// <summary>Plays every sound of the game into files, if the recipes changed since the last time.</summary>
public static class SoundBuilder
{
    static readonly JsonSerializerOptions Json = new() { PropertyNamingPolicy = JsonNamingPolicy.CamelCase, WriteIndented = true };

    public static void Build(string outFolder)
    {
        var folder = Directory.CreateDirectory(Path.Combine(outFolder, "sound")).FullName;
        var (stamp, list, recipes) = (Path.Combine(folder, "recipes.stamp"), Path.Combine(folder, "sounds.json"), Recipes());
        if (File.Exists(stamp) && File.ReadAllText(stamp) == recipes && File.Exists(list) && ReadList(outFolder).All(sound => File.Exists(FileOf(outFolder, sound.Name)))) return;

        File.Delete(stamp);
        foreach (var old in Directory.EnumerateFiles(folder, "*.wav")) File.Delete(old);
        File.WriteAllText(list, JsonSerializer.Serialize(Play(outFolder).OrderBy(sound => sound.Name, StringComparer.Ordinal), Json));
        File.WriteAllText(stamp, recipes);
    }

    static ConcurrentBag<SoundEntry> Play(string outFolder)
    {
        var made = new ConcurrentBag<SoundEntry>();
        try
        {
            Parallel.ForEach(Partitioner.Create(Jobs(), EnumerablePartitionerOptions.NoBuffering), job => made.Add(job(outFolder)));
        }
        catch (AggregateException e) when (e.InnerException is InvalidDataException mistake)
        {
            throw mistake;
        }
        return made;
    }

    internal static List<SoundEntry> ReadList(string outFolder) =>
        JsonSerializer.Deserialize<List<SoundEntry>>(File.ReadAllText(Path.Combine(outFolder, "sound", "sounds.json")), Json)!;

    internal static string FileOf(string outFolder, string name) => Path.Combine(outFolder, "sound", name + ".wav");

    /// <summary>The longest first, so that no core is left with a march at the end.</summary>
    static IEnumerable<Func<string, SoundEntry>> Jobs()
    {
        foreach (var (name, tune) in SoundList.Music)
        {
            yield return folder => Write(folder, name, true, SoundList.MusicLoudness, tune().Play(name));
        }
        foreach (var effect in SoundList.Effects)
        {
            for (var take = 1; take <= SoundList.Takes; take++)
            {
                var number = take;
                yield return folder => Write(folder, $"{effect.Name}_{number}", false, effect.Loudness, effect.Play(number));
            }
        }
    }

    static SoundEntry Write(string outFolder, string name, bool loop, double loudness, params Wave[] channels)
    {
        var gain = loudness - (loop ? Loudness.Whole(channels) : Loudness.Loudest(channels));
        foreach (var channel in channels) channel.Gain(gain);
        WavFile.Write(FileOf(outFolder, name), channels);
        return new SoundEntry(name, Math.Round(channels[0].Seconds, 3), loop, loudness);
    }

    /// <summary>The source of this folder travels inside the tool, so any change to it counts and nothing else does.</summary>
    static string Recipes()
    {
        var tool = typeof(SoundBuilder).Assembly;
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (var name in tool.GetManifestResourceNames().Where(name => name.StartsWith("sound/")).Order(StringComparer.Ordinal))
        {
            using var source = tool.GetManifestResourceStream(name)!;
            hash.AppendData(SHA256.HashData(source));
        }
        return Convert.ToHexString(hash.GetHashAndReset());
    }
}

using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text.Json;

namespace LanternMarch.Content.Sounds;

sealed record SoundEntry(string Name, double Seconds, bool Loop, double Loudness);

/// <summary>Plays into files whatever is missing; after a change to the recipes that is everything.</summary>
public static class SoundBuilder
{
    static readonly JsonSerializerOptions Json = new() { PropertyNamingPolicy = JsonNamingPolicy.CamelCase, WriteIndented = true };

    public static void Build(string outFolder)
    {
        var folder = Directory.CreateDirectory(Path.Combine(outFolder, "sound")).FullName;
        ForgetOld(folder);
        var missing = SoundList.Clips().Where(clip => !File.Exists(FileOf(outFolder, clip.Name))).ToList();
        if (missing.Count == 0 && File.Exists(ListOf(outFolder))) return;

        PlayAll(missing, outFolder);
        File.WriteAllText(ListOf(outFolder), JsonSerializer.Serialize(SoundList.Clips().Select(clip => Entry(clip, outFolder)), Json));
    }

    internal static List<SoundEntry> ReadList(string outFolder) => JsonSerializer.Deserialize<List<SoundEntry>>(File.ReadAllText(ListOf(outFolder)), Json)!;

    internal static string FileOf(string outFolder, string name) => Path.Combine(outFolder, "sound", name + ".sound");

    static string ListOf(string outFolder) => Path.Combine(outFolder, "sound", "sounds.json");

    static SoundEntry Entry(Clip clip, string outFolder) => new(clip.Name, Math.Round(Recording.Seconds(FileOf(outFolder, clip.Name)), 3), clip.Loop, clip.Loudness);

    static void ForgetOld(string folder)
    {
        var (stamp, recipes) = (Path.Combine(folder, "recipes.stamp"), Recipes());
        if (File.Exists(stamp) && File.ReadAllText(stamp) == recipes) return;
        foreach (var old in Directory.GetFiles(folder)) File.Delete(old);
        File.WriteAllText(stamp, recipes);
    }

    static void PlayAll(List<Clip> clips, string outFolder)
    {
        // One by one: the marches come first, and no core shall be left with two of them.
        var queue = Partitioner.Create(clips, EnumerablePartitionerOptions.NoBuffering);
        Parallel.ForEach(queue, clip => Recording.Write(FileOf(outFolder, clip.Name), clip.PlayAsLoudAsMeant()));
    }

    /// <summary>The source of this folder travels inside the tool, so any change to it counts and nothing else does.</summary>
    static string Recipes()
    {
        var tool = typeof(SoundBuilder).Assembly;
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (var name in tool.GetManifestResourceNames().Where(name => name.StartsWith("sound/", StringComparison.Ordinal)).Order(StringComparer.Ordinal))
        {
            using var source = tool.GetManifestResourceStream(name)!;
            hash.AppendData(SHA256.HashData(source));
        }
        return Convert.ToHexString(hash.GetHashAndReset());
    }
}

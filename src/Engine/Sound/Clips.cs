using System.Text.Json;

namespace LanternMarch.Engine;

/// <summary>The sounds that the content folder holds.</summary>
public static class Clips
{
    /// <summary>Null if there is no such sound.</summary>
    public static Clip? Find(string name) => World.Current.Content.Clips.GetValueOrDefault(name);

    /// <summary>The list of them; the sounds themselves stay on disk.</summary>
    internal static IReadOnlyDictionary<string, Clip> Read(string file)
    {
        if (!File.Exists(file)) return new Dictionary<string, Clip>();
        using var list = JsonDocument.Parse(File.ReadAllBytes(file));
        return list.RootElement.EnumerateArray()
            .Select(f => new Take(f.GetProperty("name").GetString()!, f.GetProperty("seconds").GetSingle()))
            .GroupBy(take => NameOf(take.File), (name, takes) => new Clip(name, [.. takes]))
            .ToDictionary(clip => clip.Name);
    }

    /// <summary>Takes carry the sound's name and a number: "hit_1", "hit_2".</summary>
    static string NameOf(string file)
    {
        var name = file.TrimEnd("0123456789".ToCharArray());
        return name.Length < file.Length && name.EndsWith('_') ? name[..^1] : file;
    }
}

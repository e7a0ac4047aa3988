using System.Text.Json;

namespace LanternMarch.Engine;

/// <summary>A sound of the game. It may come in several takes, so that it never sounds quite the same twice.</summary>
public sealed record Clip(string Name, params Take[] Takes)
{
    public float Seconds => Takes[0].Seconds;
}

/// <param name="File">its name within the content folder "sound", without ending</param>
public readonly record struct Take(string File, float Seconds);

/// <summary>All sounds that the content folder holds.</summary>
public sealed class Clips
{
    sealed record Entry(string Name, float Seconds);

    static readonly WorldLocal<Clips> current = new(() => new Clips(World.Current.Content));

    readonly Dictionary<string, Clip> clips = [];

    Clips(ContentFolder content)
    {
        if (!content.Has("sound/sounds.json")) return;
        var files = JsonSerializer.Deserialize<Entry[]>(content.Read("sound/sounds.json"), JsonSerializerOptions.Web)!;
        foreach (var takes in files.GroupBy(f => NameOf(f.Name)))
            clips[takes.Key] = new Clip(takes.Key, [.. takes.Select(f => new Take(f.Name, f.Seconds))]);
    }

    /// <summary>Null if there is no such sound.</summary>
    public static Clip? Find(string name) => current.Value.clips.GetValueOrDefault(name);

    /// <summary>Takes carry the sound's name and a number: "hit_1", "hit_2".</summary>
    static string NameOf(string file)
    {
        var name = file.TrimEnd("0123456789".ToCharArray());
        return name.Length < file.Length && name.EndsWith('_') ? name[..^1] : file;
    }
}

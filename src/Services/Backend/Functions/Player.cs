using System.Text.Json;
using LanternMarch.UserData;

namespace LanternMarch.Services;

/// <summary>A player's record as the functions see it, and how each section of it is stored.</summary>
sealed class Player(string user, Store store)
{
    readonly Dictionary<string, string> stored = [];

    internal string User { get; } = user;
    internal UserDataCore Record { get; } = new();

    /// <summary>Takes over the sections that somebody else wrote since.</summary>
    internal void Read() => Record.ForEachData((key, _) =>
    {
        if (store.Get(PathOf(key)) is not { } json || ReferenceEquals(json, stored.GetValueOrDefault(key))) return;
        Record.Import([KeyValuePair.Create(key, JsonElement.Parse(json))]);
        stored[key] = json;
    });

    /// <summary>Leaves to the store the sections that read differently now.</summary>
    internal void Write(Changes changes) => Record.ForEachData((key, section) =>
    {
        var json = JsonSerializer.Serialize(section, section.GetType(), RecordJson.options);
        if (json == stored.GetValueOrDefault(key)) return;
        changes.Set(PathOf(key), json);
        stored[key] = json;
    });

    /// <summary>Fails with a <see cref="JsonException"/> where an entry belongs to somebody's record and can't be read as such.</summary>
    internal static void Check(IEnumerable<KeyValuePair<string, string>> entries)
    {
        var sections = new Dictionary<string, Type>();
        new UserDataCore().ForEachData((key, section) => sections[Documents.PathOf(key)] = section.GetType());
        foreach (var (path, json) in entries)
            if (sections.TryGetValue(path[..Math.Max(path.LastIndexOf('/'), 0)], out var section))
                RecordJson.Read(JsonElement.Parse(json), section);
    }

    string PathOf(string section) => Documents.PathOf($"{section}/{User}");
}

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

    string PathOf(string section) => Documents.PathOf($"{section}/{User}");
}

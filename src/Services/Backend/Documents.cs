/*
 * Answers reads from the store first and then from the computed sources, and writes to the store
 * alone. A stored document is one JSON text under "documents/" plus its path. Update and Merge
 * parse it into a copy, change that and hand the whole text to Write, so nothing is saved until
 * every field is in place. As they read only the store, a computed document is missing to Update,
 * and Merge starts an entry that Get will then prefer to it.
 */
using System.Text.Json;
using System.Text.Json.Nodes;
using LanternMarch.Network;

namespace LanternMarch.Services;

/// <summary>The documents: each an entry of the store, or computed when it is asked for.</summary>
sealed class Documents(Store store, params IReadOnlyList<IComputedDocuments> others) : IDocuments
{
    const string Root = "documents/";

    internal static string PathOf(string document) => Root + document;

    public Task<JsonElement?> Get(string path) =>
        Task.FromResult(store.Get(PathOf(path)) is { } json
            ? JsonElement.Parse(json)
            : others.Select(other => other.Get(path)).FirstOrDefault(document => document != null));

    public Task<IReadOnlyList<KeyValuePair<string, JsonElement>>> Find(string collection, Query query)
    {
        // Cuts the collection and its slash off the key: "documents/duels/7" leaves "7", while
        // "documents/duels/7/log/1" leaves "7/log/1", whose slash marks a deeper document that is
        // left out.
        var start = PathOf(collection).Length + 1;
        var found =
            from entry in store.Below(PathOf(collection))
            where !entry.Key.AsSpan(start).Contains('/')
            select KeyValuePair.Create(entry.Key[start..], JsonElement.Parse(entry.Value));
        found = found.Concat(others.SelectMany(other => other.Find(collection, query)));
        if (query.Is is { } same)
        {
            var wanted = JsonSerializer.SerializeToElement(same.Value);
            found = found.Where(document => JsonElement.DeepEquals(Field(document.Value, same.Field), wanted));
        }
        if (query.Above is { } limit) found = found.Where(document => Number(document.Value, limit.Field) > limit.Value);
        if (query.Highest is { } highest) found = found.OrderByDescending(document => Number(document.Value, highest));
        // The limit comes after filters and order, so it keeps the highest and not the first
        // found.
        return Task.FromResult<IReadOnlyList<KeyValuePair<string, JsonElement>>>([.. found.Take(query.Limit)]);
    }

    public Task Update(string path, IReadOnlyDictionary<string, object?> fields)
    {
        if (Read(path) is not { } document)
            return Task.FromException(new BackendException(BackendError.Missing, $"There is no document '{path}'."));
        foreach (var (field, value) in fields) Put(document, field.Split('.'), value);
        return Write(path, document.ToJsonString());
    }

    public Task Merge(string path, object fields)
    {
        var document = Read(path) ?? [];
        Merge(document, ToNode(fields)!.AsObject());
        return Write(path, document.ToJsonString());
    }

    public Task Delete(string path) => Write(path, null);

    JsonObject? Read(string path) => store.Get(PathOf(path)) is { } json ? JsonNode.Parse(json)!.AsObject() : null;

    Task Write(string path, string? json)
    {
        var changes = new Changes(store);
        changes.Set(PathOf(path), json);
        return changes.Save();
    }

    /// <summary>
    /// Follows a dotted name, making objects on the way: "a.n" with a Plus of 3 turns {"a":{"n":2}}
    /// into {"a":{"n":5}}, and a missing number counts as 0. Null removes the field.
    /// </summary>
    static void Put(JsonObject inside, ReadOnlySpan<string> way, object? value)
    {
        for (; way.Length > 1; way = way[1..])
        {
            if (inside[way[0]] is not JsonObject) inside[way[0]] = new JsonObject();
            inside = inside[way[0]]!.AsObject();
        }
        if (value == null) inside.Remove(way[0]);
        else inside[way[0]] = value is Plus plus ? (inside[way[0]]?.GetValue<long>() ?? 0) + plus.Amount : ToNode(value);
    }

    /// <summary>
    /// Descends where both sides hold an object and replaces everything else, arrays included:
    /// {"a":{"x":1,"y":2}} with {"a":{"y":3}} keeps x. Values are cloned because a node can have
    /// only one parent.
    /// </summary>
    static void Merge(JsonObject into, JsonObject fields)
    {
        foreach (var (name, value) in fields)
            if (value is JsonObject inner && into[name] is JsonObject held) Merge(held, inner);
            else into[name] = value?.DeepClone();
    }

    static JsonNode? ToNode(object value) => JsonSerializer.SerializeToNode(value, PacketJson.options);

    static JsonElement Field(JsonElement document, string name) => document.TryGetProperty(name, out var value) ? value : default;

    /// <summary>
    /// A missing or non-numeric field gives the least long, so it fails Above and sorts last.
    /// </summary>
    static long Number(JsonElement document, string name) =>
        Field(document, name) is { ValueKind: JsonValueKind.Number } number ? (long)number.GetDouble() : long.MinValue;
}

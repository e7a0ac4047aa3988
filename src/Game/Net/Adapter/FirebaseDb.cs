using System.Text.Json;

namespace LanternMarch.Network;

/// <summary>The backend's documents, and how they become the game's own types.</summary>
public static class FirebaseDb
{
    const string COUNTER_SHARDS_COLNAME = "counters";

    public static IDocuments In => Backend.In.Documents;

    /// <summary>The sum of a document's counters; -1 if it has none.</summary>
    public static async Task<long> GetCount(string docRef)
    {
        var parts = await In.Find($"{docRef}/{COUNTER_SHARDS_COLNAME}", new()).ConfigureAwait(false);
        return parts.Count == 0 ? -1 : parts.Sum(part => part.Value.GetProperty("count").GetInt64());
    }

    /// <summary>Null for a document that isn't there.</summary>
    public static T? GetVal<T>(JsonElement? snapshot) where T : class => snapshot?.Deserialize<T>(PacketJson.options);

    /// <summary>One field of it; null if it is missing.</summary>
    public static T? GetVal<T>(JsonElement? snapshot, string path) where T : class =>
        snapshot is { } document && document.TryGetProperty(path, out var field) ? GetVal<T>(field) : null;

    public static T? ConvertTo<T>(object? obj) where T : class =>
        GetVal<T>(obj == null ? null : PacketJson.ToElement(obj));
}

/// <summary>The backend's tree of values, which tells of changes at once.</summary>
public static class FirebaseRtdb
{
    public static IRealtime In => Backend.In.Realtime;

    /// <summary>Sorts after all keys before it.</summary>
    public static string IssueNewKey => In.NewKey();
}

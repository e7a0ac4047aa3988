using System.Text.Json;

namespace LanternMarch.Network;

/// <summary>
/// The versions of the game that the service supports, by its stages (live, alpha, dev) in their order. It comes from a small file that
/// operators can change at any time.
/// </summary>
public sealed partial class S3Route(OrderedDictionary<string, S3Data[]> s3data)
{
    public OrderedDictionary<string, S3Data[]> s3data { get; } = s3data;

    /// <summary>Throws a <see cref="JsonException"/> for a text that is no configuration.</summary>
    public S3Route(string json) : this(JsonSerializer.Deserialize<OrderedDictionary<string, S3Data[]>>(json, PacketJson.options)
        ?? throw new JsonException("The configuration is empty."))
    {
        foreach (var (stage, entries) in s3data)
            if (entries == null || !Array.TrueForAll(entries, entry => Version.TryParse(entry?.ver, out _)))
                throw new JsonException($"'{stage}' has an entry without a version.");
    }

    /// <summary>The first stage that names exactly this version, or else one with an entry for several versions that includes it.</summary>
    public (string? stage, S3Data? entry) FindData(string clientVersion)
    {
        foreach (var strict in new[] { true, false })
            foreach (var stage in s3data.Keys)
                if (FindDataFromKey(stage, clientVersion, strict) is { } entry) return (stage, entry);
        return default;
    }

    public S3Data? FindDataFromKey(string key, string clientVersion, bool strict) =>
        s3data.GetValueOrDefault(key, []).FirstOrDefault(entry => entry.CheckVersion(clientVersion, strict));
}

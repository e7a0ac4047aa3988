using System.Text.Json;
using System.Text.RegularExpressions;

namespace LanternMarch.AssetBundles;

/// <summary>
/// Names all bundles of a version, the hash of each and what else it needs. A JSON text:
/// { "winter": { "hash": "the SHA-256 of the file", "needs": ["snow"] } }
/// </summary>
public sealed partial class BundleCatalogue
{
    public sealed record Entry(string hash, string[]? needs = null);

    readonly Dictionary<string, Entry> entries;

    /// <summary>Throws a <see cref="JsonException"/> for any other text. A name must be a single word, as it becomes a folder's.</summary>
    public BundleCatalogue(string json)
    {
        entries = JsonSerializer.Deserialize<Dictionary<string, Entry>>(json) ?? [];
        foreach (var (name, entry) in entries)
            if (!Word().IsMatch(name) || entry?.hash == null || !Hash().IsMatch(entry.hash))
                throw new JsonException($"The bundle '{name}' needs a name of letters, digits or _ and a SHA-256 hash.");
    }

    public Entry? Find(string name) => entries.GetValueOrDefault(name);

    [GeneratedRegex(@"\A\w+\z")]
    private static partial Regex Word();

    [GeneratedRegex(@"\A[0-9a-fA-F]{64}\z")]
    private static partial Regex Hash();
}

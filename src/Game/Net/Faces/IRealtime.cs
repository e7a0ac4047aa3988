using System.Text.Json;

namespace LanternMarch.Network;

/// <summary>One tree of values by paths such as "ts/userId/recent". Whoever watches a path is told of changes at once.</summary>
public interface IRealtime
{
    /// <summary>The value with all below it; null if there is none.</summary>
    Task<JsonElement?> Get(string path);

    /// <summary>The last children by their keys, in that order.</summary>
    Task<IReadOnlyList<KeyValuePair<string, JsonElement>>> GetLast(string path, int count);

    /// <summary>Null removes.</summary>
    Task Set(string path, object? value);

    /// <summary>Sets the backend's own time, in milliseconds since 1970.</summary>
    Task SetTime(string path);

    Task Add(string path, long amount);

    /// <summary>Sorts after all keys before it.</summary>
    string NewKey();

    // Watchers are called on the game's thread: first with what is there, then with each change as it was at that moment.
    IDisposable Watch(string path, Action<JsonElement?> changed);
    IDisposable WatchChildren(string path, int last, Action<string, JsonElement> added);
}

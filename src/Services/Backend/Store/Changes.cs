namespace LanternMarch.Services;

/// <summary>What one call changes: all of it is saved or nothing. Reading here gives the new values already.</summary>
sealed class Changes(Store store)
{
    readonly Dictionary<string, string?> changed = [];

    internal string? Get(string path) => changed.TryGetValue(path, out var json) ? json : store.Get(path);

    /// <summary>Null removes the entry.</summary>
    internal void Set(string path, string? json)
    {
        if (json == store.Get(path)) changed.Remove(path);
        else changed[path] = json;
    }

    internal void RemoveAll(Predicate<string> matches)
    {
        foreach (var path in store.Paths)
            if (matches(path)) Set(path, null);
    }

    internal Task Save() => store.Write(changed);
}

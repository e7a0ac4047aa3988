namespace LanternMarch.Services;

/// <summary>
/// All that the backend keeps: JSON texts by path. It is read whole at the start, so that memory answers every question;
/// the disk follows behind, change by change.
/// </summary>
sealed class Store : IDisposable
{
    readonly Dictionary<string, string> entries;
    readonly SortedSet<string> paths;
    readonly Disk? disk;

    Store(StoreFile? file)
    {
        entries = file?.Entries ?? [];
        paths = new(entries.Keys, StringComparer.Ordinal);
        disk = file == null ? null : new Disk(file);
        CopyTaken = file?.CopyTaken;
    }

    internal DateTime? CopyTaken { get; }

    /// <summary>Raised with the paths that changed, when reading them gives the new values already.</summary>
    public event Action<IReadOnlyCollection<string>>? Changed;

    /// <summary>Without a file, all of it lasts as long as this object.</summary>
    public static Store Open(string? path) => new(path == null ? null : StoreFile.Open(path));

    public IReadOnlyCollection<string> Paths => paths;

    public string? Get(string path) => entries.GetValueOrDefault(path);

    /// <summary>All below a path, sorted by their own.</summary>
    public List<KeyValuePair<string, string>> Below(string path) =>
        [.. paths.GetViewBetween(path + '/', path + (char)('/' + 1)).Select(below => KeyValuePair.Create(below, entries[below]))];

    /// <summary>Changes all of these entries or none; null removes one. The task ends when the change can't get lost any more, or fails.</summary>
    public Task Write(IReadOnlyDictionary<string, string?> changes)
    {
        if (disk?.Failure is { } failure) return Task.FromException(failure);
        if (changes.Count == 0) return Task.CompletedTask;
        foreach (var (path, json) in changes)
            if (json == null)
            {
                entries.Remove(path);
                paths.Remove(path);
            }
            else
            {
                entries[path] = json;
                paths.Add(path);
            }
        var written = disk?.Write(changes) ?? Task.CompletedTask;
        Changed?.Invoke([.. changes.Keys]);
        return written;
    }

    /// <summary>Throws once a change couldn't be saved: all later ones build on it.</summary>
    public void CheckWorks()
    {
        if (disk?.Failure is { } failure) throw failure;
    }

    /// <summary>Waits until all changes so far are on the disk, or failed.</summary>
    public void Settle() => disk?.Settle();

    public void Dispose() => disk?.Dispose();
}

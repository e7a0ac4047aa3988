/*
 * Keeps a tree of JSON values as single leaves in the store, and tells watchers when their part of
 * it changes. Set splits a value into leaves, while Read and ReadChildren call each other to put
 * them together again. The store's Changed event leads to Tell, which lets each watcher concerned
 * look again. What a watcher finds is posted to the world in which it was made.
 */
using System.Text.Json;
using System.Text.Json.Nodes;
using LanternMarch.Network;

namespace LanternMarch.Services;

/// <summary>The tree of values. The store keeps its leaves: an object is there as long as something is in it.</summary>
sealed class Realtime : IRealtime
{
    const string Root = "realtime/", LastKey = "lastKey";

    readonly Store store;
    readonly Func<string, long?>? workOut;
    readonly List<Watcher> watchers = [];

    /// <summary>WorkOut may give a value for paths that nobody wrote.</summary>
    internal Realtime(Store store, Func<string, long?>? workOut = null)
    {
        (this.store, this.workOut) = (store, workOut);
        store.Changed += Tell;
    }

    internal static string PathOf(string path) => Root + path;

    /// <summary>
    /// WorkOut is asked only if nothing is stored at the path. Watchers use Read, so they don't see
    /// its values.
    /// </summary>
    public Task<JsonElement?> Get(string path) =>
        Task.FromResult(Read(path) ?? (workOut?.Invoke(path) is { } value ? JsonSerializer.SerializeToElement(value) : null));

    public Task<IReadOnlyList<KeyValuePair<string, JsonElement>>> GetLast(string path, int count) =>
        Task.FromResult<IReadOnlyList<KeyValuePair<string, JsonElement>>>([.. ReadChildren(path).TakeLast(count)]);

    public Task Set(string path, object? value)
    {
        var changes = new Changes(store);
        // The old leaves go first: otherwise those missing from the new value would stay and be
        // read as part of it.
        foreach (var (below, _) in store.Below(PathOf(path))) changes.Set(below, null);
        // A plain value at a path above is removed, as there will be an object now.
        for (var end = path.LastIndexOf('/'); end > 0; end = path.LastIndexOf('/', end - 1)) changes.Set(PathOf(path[..end]), null);
        // This must come before SetLeaves, which sets the same path again for a plain value. With
        // null as the value, nothing follows and the path is empty.
        changes.Set(PathOf(path), null);
        if (value != null) SetLeaves(changes, PathOf(path), JsonSerializer.SerializeToNode(value, PacketJson.options));
        return changes.Save();
    }

    public Task SetTime(string path) => Set(path, ConvertJsTime.ToJsTime(Time.UtcNow));

    /// <summary>
    /// A path without a stored value counts as 0, so adding 5 to it stores 5.
    /// </summary>
    public Task Add(string path, long amount) => Set(path, (Read(path)?.GetInt64() ?? 0) + amount);

    public string NewKey()
    {
        var key = int.Parse(store.Get(LastKey) ?? "0") + 1;
        store.Write(new Dictionary<string, string?> { [LastKey] = $"{key}" });
        // The zeros keep the order of the text that of the numbers: k0000000009 comes before
        // k0000000010. WatchChildren compares keys in this way.
        return $"k{key:D10}";
    }

    public IDisposable Watch(string path, Action<JsonElement?> changed) =>
        Add(new(path, watcher =>
        {
            var value = Read(path);
            watcher.Call(() => changed(value));
        }));

    public IDisposable WatchChildren(string path, int last, Action<string, JsonElement> added)
    {
        // The key just before the last ones. With children a, b, c, d and last 2 it is b, so c and
        // d are reported at once. With no more than last children it is null, which sorts before
        // every key, so all are reported.
        var seen = ReadChildren(path).SkipLast(last).LastOrDefault().Key;
        return Add(new(path, watcher =>
        {
            foreach (var (key, child) in ReadChildren(path).Where(child => string.CompareOrdinal(child.Key, seen) > 0))
            {
                // Moved on before the call is posted, so that a later look doesn't report the same
                // child twice.
                seen = key;
                watcher.Call(() => added(key, child));
            }
        }));
    }

    Watcher Add(Watcher watcher)
    {
        watchers.Add(watcher);
        // The first look comes at once, so that a watcher learns what is there already without
        // waiting for a change.
        watcher.Look(watcher);
        return watcher;
    }

    void Tell(IReadOnlyCollection<string> paths)
    {
        watchers.RemoveAll(watcher => watcher.IsOver);
        foreach (var watcher in watchers.ToArray())
            if (paths.Any(path => Concerns(path, PathOf(watcher.Path)))) watcher.Look(watcher);
    }

    /// <summary>
    /// Both ways count: a change at a/b alters the object at a, and may also replace or remove what
    /// is at a/b/c.
    /// </summary>
    static bool Concerns(string changed, string watched) =>
        IsIn(changed, watched) || IsIn(watched, changed);

    /// <summary>
    /// The slashes keep ab from counting as inside a. A path is inside itself.
    /// </summary>
    static bool IsIn(string path, string above) => $"{path}/".StartsWith($"{above}/", StringComparison.Ordinal);

    JsonElement? Read(string path)
    {
        if (store.Get(PathOf(path)) is { } leaf) return JsonElement.Parse(leaf);
        var children = ReadChildren(path);
        return children.Count == 0 ? null : JsonSerializer.SerializeToElement(new OrderedDictionary<string, JsonElement>(children));
    }

    List<KeyValuePair<string, JsonElement>> ReadChildren(string path)
    {
        // Cuts off the path and its slash. Below a, the leaves a/b/c and a/b/d both give the key
        // b, and become one child.
        var start = PathOf(path).Length + 1;
        return
        [
            .. from entry in store.Below(PathOf(path))
               let key = entry.Key[start..].Split('/')[0]
               group entry by key into child
               select KeyValuePair.Create(child.Key, Read($"{path}/{child.Key}")!.Value),
        ];
    }

    /// <summary>
    /// At x, {"p":1,"q":{"r":2}} becomes the leaves x/p and x/q/r. An empty object leaves nothing.
    /// </summary>
    static void SetLeaves(Changes changes, string path, JsonNode? value)
    {
        if (value is not JsonObject inner) changes.Set(path, value?.ToJsonString());
        else
            foreach (var (key, child) in inner) SetLeaves(changes, $"{path}/{key}", child);
    }

    /// <summary>Looks at every change, and calls the one who watches in his game's next frame.</summary>
    sealed record Watcher(string Path, Action<Watcher> Look) : IDisposable
    {
        readonly World game = World.Current;

        internal bool IsOver { get; private set; }

        internal void Call(Action action) => game.Post(() =>
        {
            // Asked when the action runs, so that Dispose also stops calls that are already
            // waiting.
            if (!IsOver) action();
        });

        public void Dispose() => IsOver = true;
    }
}

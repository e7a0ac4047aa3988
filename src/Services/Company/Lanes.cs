using System.Collections.Immutable;
using System.Text.Json;
using LanternMarch.Network;

namespace LanternMarch.Services;

/// <summary>
/// The tree of values with the company in its lanes: below "chat" what is said, below "chatkeys" when, below "chatusers" how many listen.
/// The tree itself keeps only what the player said last.
/// </summary>
sealed class Lanes(Realtime tree, Lazy<Company> company) : IRealtime
{
    internal const string Lines = "chat/", Times = "chatkeys/";
    const string Listeners = "chatusers";

    /// <summary>So many of the player's own lines are kept in each lane, and so many are told to whoever comes.</summary>
    internal const int Kept = 20;

    /// <summary>How many listen at most, from the busiest lane to the quietest.</summary>
    static readonly ImmutableArray<int> crowds = [640, 330, 140, 40];

    internal static long Now => ConvertJsTime.ToJsTime(Time.UtcNow);

    /// <summary>Whether that entry of the store belongs to something that the player said.</summary>
    internal static bool IsLine(string path) =>
        path.StartsWith(Realtime.PathOf(Lines), StringComparison.Ordinal) || path.StartsWith(Realtime.PathOf(Times), StringComparison.Ordinal);

    /// <summary>How lively a lane is at that hour, from 0 to 1.</summary>
    internal static double Bustle(int lane, long time) => Math.Sqrt(CountListeners(lane, time) / (double)crowds[0]);

    static int CountListeners(int lane, long time)
    {
        // Most come in the afternoon, few at five in the morning.
        var hours = ConvertJsTime.ToLocalTime(time).TimeOfDay.TotalHours;
        return (int)(crowds[lane - 1] * (0.7 + 0.3 * Math.Cos((hours - 17) / 12 * Math.PI)));
    }

    public async Task<JsonElement?> Get(string path)
    {
        var own = await tree.Get(path);
        if (path != Listeners) return own;
        var listeners = new OrderedDictionary<string, int>();
        for (var lane = 1; lane <= crowds.Length; lane++) listeners[$"{lane}"] = CountListeners(lane, Now);
        if (own is { ValueKind: JsonValueKind.Object } players)
            foreach (var lane in players.EnumerateObject())
                listeners[lane.Name] = listeners.GetValueOrDefault(lane.Name) + lane.Value.GetInt32();
        return PacketJson.ToElement(listeners);
    }

    public Task<IReadOnlyList<KeyValuePair<string, JsonElement>>> GetLast(string path, int count) => LaneOf(path, Times) is { } lane
        ? Task.FromResult<IReadOnlyList<KeyValuePair<string, JsonElement>>>(
            [.. new Listener(tree, company.Value, lane).Read(count).Select(static said => KeyValuePair.Create(said.Key, PacketJson.ToElement(said.Time)))])
        : tree.GetLast(path, count);

    public IDisposable WatchChildren(string path, int last, Action<string, JsonElement> added)
    {
        if (LaneOf(path, Lines) is not { } lane) return tree.WatchChildren(path, last, added);
        var listener = new Listener(tree, company.Value, lane);
        listener.Begin(last, said => added(said.Key, PacketJson.ToElement(said.Line)));
        return listener;
    }

    public async Task Set(string path, object? value)
    {
        await tree.Set(path, value);
        if (value == null || !path.StartsWith(Lines, StringComparison.Ordinal)) return;
        var lane = path.Split('/')[1];
        var own = await tree.GetLast(Lines + lane, int.MaxValue);
        foreach (var (key, _) in own.SkipLast(Kept))
        {
            await tree.Set($"{Lines}{lane}/{key}", null);
            await tree.Set($"{Times}{lane}/{key}", null);
        }
    }

    public Task SetTime(string path) => tree.SetTime(path);
    public Task Add(string path, long amount) => tree.Add(path, amount);
    public string NewKey() => tree.NewKey();
    public IDisposable Watch(string path, Action<JsonElement?> changed) => tree.Watch(path, changed);

    /// <summary>The company is only in its own lanes. In others the player talks to himself.</summary>
    static int? LaneOf(string path, string root) =>
        path.StartsWith(root, StringComparison.Ordinal) && int.TryParse(path.AsSpan(root.Length), out var lane) && lane > 0 && lane <= crowds.Length
            ? lane : null;
}

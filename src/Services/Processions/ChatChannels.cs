using System.Collections.Immutable;
using System.Text.Json;
using LanternMarch.Network;

namespace LanternMarch.Services;

/// <summary>
/// The realtime values, with the other processions in the chat: below "chat" what is said, below "chatkeys" when, below "chatusers" how
/// many listen. Stored is only what the player said last.
/// </summary>
sealed class ChatChannels(Realtime tree, Lazy<Processions> processions) : IRealtime
{
    internal const string Lines = "chat/", Times = "chatkeys/";
    const string Listeners = "chatusers";

    /// <summary>So many of the player's own lines are kept in each channel, and so many are told to whoever comes.</summary>
    internal const int Kept = 20;

    /// <summary>How many listen at most, from the busiest channel to the quietest.</summary>
    static readonly ImmutableArray<int> crowds = [640, 330, 140, 40];

    internal static long Now => ConvertJsTime.ToJsTime(Time.UtcNow);

    /// <summary>Whether that entry of the store belongs to something that the player said.</summary>
    internal static bool IsLine(string path) =>
        path.StartsWith(Realtime.PathOf(Lines), StringComparison.Ordinal) || path.StartsWith(Realtime.PathOf(Times), StringComparison.Ordinal);

    /// <summary>How lively a channel is at that hour, from 0 to 1.</summary>
    internal static double Liveliness(int channel, long time) => Math.Sqrt(CountListeners(channel, time) / (double)crowds[0]);

    static int CountListeners(int channel, long time)
    {
        // Most come in the afternoon, few at five in the morning.
        var hours = ConvertJsTime.ToLocalTime(time).TimeOfDay.TotalHours;
        return (int)(crowds[channel - 1] * (0.7 + 0.3 * Math.Cos((hours - 17) / 12 * Math.PI)));
    }

    public async Task<JsonElement?> Get(string path)
    {
        var own = await tree.Get(path);
        if (path != Listeners) return own;
        var listeners = new OrderedDictionary<string, int>();
        for (var channel = 1; channel <= crowds.Length; channel++) listeners[$"{channel}"] = CountListeners(channel, Now);
        if (own is { ValueKind: JsonValueKind.Object } players)
            foreach (var channel in players.EnumerateObject())
                listeners[channel.Name] = listeners.GetValueOrDefault(channel.Name) + channel.Value.GetInt32();
        return PacketJson.ToElement(listeners);
    }

    public Task<IReadOnlyList<KeyValuePair<string, JsonElement>>> GetLast(string path, int count) => ChannelOf(path, Times) is { } channel
        ? Task.FromResult<IReadOnlyList<KeyValuePair<string, JsonElement>>>(
            [.. new ChannelListener(tree, processions.Value, channel).Read(count).Select(static said => KeyValuePair.Create(said.Key, PacketJson.ToElement(said.Time)))])
        : tree.GetLast(path, count);

    public IDisposable WatchChildren(string path, int last, Action<string, JsonElement> added)
    {
        if (ChannelOf(path, Lines) is not { } channel) return tree.WatchChildren(path, last, added);
        var listener = new ChannelListener(tree, processions.Value, channel);
        listener.Begin(last, said => added(said.Key, PacketJson.ToElement(said.Line)));
        return listener;
    }

    public async Task Set(string path, object? value)
    {
        await tree.Set(path, value);
        if (value == null || !path.StartsWith(Lines, StringComparison.Ordinal)) return;
        var channel = path.Split('/')[1];
        var own = await tree.GetLast(Lines + channel, int.MaxValue);
        foreach (var (key, _) in own.SkipLast(Kept))
        {
            await tree.Set($"{Lines}{channel}/{key}", null);
            await tree.Set($"{Times}{channel}/{key}", null);
        }
    }

    public Task SetTime(string path) => tree.SetTime(path);
    public Task Add(string path, long amount) => tree.Add(path, amount);
    public string NewKey() => tree.NewKey();
    public IDisposable Watch(string path, Action<JsonElement?> changed) => tree.Watch(path, changed);

    /// <summary>Null for channels beyond those of the other processions: there the player talks to himself.</summary>
    static int? ChannelOf(string path, string root) =>
        path.StartsWith(root, StringComparison.Ordinal) && int.TryParse(path.AsSpan(root.Length), out var channel) && channel > 0 && channel <= crowds.Length
            ? channel : null;
}

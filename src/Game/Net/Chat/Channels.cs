using System.Text.Json;

namespace LanternMarch.Network.Chat;

/// <summary>All chat channels, and the one that the player is in.</summary>
public sealed partial class Channels : ILoggable
{
    /// <summary>In the order in which they were found.</summary>
    readonly OrderedDictionary<string, ChannelStatus> channelStatus = [];

    long channelStatusTs;

    public List<string> channelList { get; } = [];

    /// <summary>The channel that the player enters at first; empty until it is chosen.</summary>
    public string initialChannel { get; private set; } = "";
    public bool initialized => initialChannel != "";

    public Channel? curChannel { get; private set; }
    public int channelCount => channelList.Count;

    public string LogPrefix() => ChatMan.ChatLogPrefix;

    public async Task InitAsync()
    {
        if (!ChatMan.isForOnline)
        {
            initialChannel = "1";
            return;
        }
        foreach (var chId in (string[])[.. await QueryChannelsAsync()]) await QueryChannelBusyAsync(chId);
        initialChannel = GetAutoChannel();
    }

    /// <summary>Leaves the present channel, and enters another if one is named.</summary>
    public void ChangeChannel(string? chId, IChatHandler? chatHandler)
    {
        curChannel?.Finish();
        curChannel = null;
        if (StringTools.IsEmpty(chId)) return;
        curChannel = new();
        curChannel.Init(chId, chatHandler!);
    }

    public void Finish() => ChangeChannel(null, null);

    public async Task<IReadOnlyList<string>> QueryChannelsAsync()
    {
        if (!NeedRefreshStatus()) return channelList;
        await QueryUserCountAsync();
        channelList.Clear();
        channelList.AddRange(Enumerable.Range(1, CalcMaxChannelNum()).Select(ToChannelId));
        return channelList;
    }

    public async Task QueryUserCountAsync()
    {
        channelStatusTs = TimeSvr.NowJs;
        channelStatus.Clear();
        if (!ChatMan.isForOnline || await FirebaseRtdb.In.Get("chatusers") is not { ValueKind: JsonValueKind.Object } users) return;
        foreach (var child in users.EnumerateObject()) GetAddStatus(child.Name).users = child.Value.GetInt32();
    }

    /// <summary>How busy a channel is. Its messages are fetched again only after the channels were counted again.</summary>
    public async Task<int> QueryChannelBusyAsync(string chId)
    {
        var status = GetAddStatus(chId);
        status.tsKeys ??= await QueryChatKeysAsync(chId);
        return status.Anlayse();
    }

    public async Task<IReadOnlyList<long>?> QueryChatKeysAsync(string chId) => ChatMan.isForOnline
        ? [.. from said in await FirebaseRtdb.In.GetLast($"chatkeys/{chId}", ChannelStatus.QUERY_KEYS_COUNT) select said.Value.GetInt64()]
        : null;

    public ChannelStatus GetAddStatus(string chId)
    {
        if (!channelStatus.TryGetValue(chId, out var status)) channelStatus[chId] = status = new();
        return status;
    }

    public bool NeedRefreshStatus() => TimeSvr.NowJs - channelStatusTs > ChannelStatus.ANALYSE_REFRESH_MIN * TimeTools.ONE_MIN_MIL;
}

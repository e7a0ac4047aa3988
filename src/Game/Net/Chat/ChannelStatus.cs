namespace LanternMarch.Network.Chat;

/// <summary>How busy a channel is.</summary>
public sealed class ChannelStatus
{
    /// <summary>Minutes until the channels are counted again, and how old a message may be to count.</summary>
    public const int ANALYSE_REFRESH_MIN = 1, ANALYSE_RECENT_MIN = 10;

    public const int QUERY_KEYS_COUNT = 10, CHANNEL_LISTENER_MAX = 1000;

    /// <summary>The times of the channel's last messages; null until they were asked for.</summary>
    public IReadOnlyList<long>? tsKeys;

    /// <summary>How many players are in the channel; null if nobody ever was.</summary>
    public int? users;

    public int CountRecent(int min) => tsKeys?.Count(ts => TimeSvr.NowJs - ts < min * TimeTools.ONE_MIN_MIL) ?? 0;

    /// <summary>From 0 to 100, for a full channel in which everybody writes.</summary>
    public int Anlayse() => (int)MathF.Round(
        CountRecent(ANALYSE_RECENT_MIN) / (float)QUERY_KEYS_COUNT * ((users ?? 0) / (float)CHANNEL_LISTENER_MAX) * 100);

    public bool CanAnalyse() => users != null && tsKeys != null;
}

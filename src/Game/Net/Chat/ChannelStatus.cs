namespace LanternMarch.Network.Chat;

/// <summary>How busy a lane is.</summary>
public sealed class ChannelStatus
{
    /// <summary>Minutes until the lanes are counted anew, and how far back a line still counts.</summary>
    public const int ANALYSE_REFRESH_MIN = 1, ANALYSE_RECENT_MIN = 10;

    public const int QUERY_KEYS_COUNT = 10, CHANNEL_LISTENER_MAX = 1000;

    /// <summary>When its last lines were said; null until somebody asked.</summary>
    public IReadOnlyList<long>? tsKeys;

    /// <summary>How many listen; null if nobody ever did.</summary>
    public int? users;

    public int CountRecent(int min) => tsKeys?.Count(ts => TimeSvr.NowJs - ts < min * TimeTools.ONE_MIN_MIL) ?? 0;

    /// <summary>From 0 to 100, with a full lane in which all talk.</summary>
    public int Anlayse() => (int)MathF.Round(
        CountRecent(ANALYSE_RECENT_MIN) / (float)QUERY_KEYS_COUNT * ((users ?? 0) / (float)CHANNEL_LISTENER_MAX) * 100);

    public bool CanAnalyse() => users != null && tsKeys != null;
}

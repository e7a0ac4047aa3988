namespace LanternMarch;

/// <summary>Ads that bring something. None are shown yet.</summary>
public sealed class AdsMan : SingletonMono<AdsMan>
{
    long? _showTs;

    /// <summary>When the last ad was shown, in milliseconds since 1970. It pays once: then there is none until the next one.</summary>
    public long? GetShowTs()
    {
        var shown = _showTs;
        _showTs = null;
        return shown;
    }
}

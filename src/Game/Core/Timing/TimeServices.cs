namespace LanternMarch;

/// <summary>The services on the web that know what time it is and where the player sits. Start-up tells them to <see cref="TimeQuery"/>.</summary>
public sealed class TimeServices
{
    /// <summary>Where to ask about time zones, and the key that we are known by there.</summary>
    public required string Zones { get; init; }
    public required string Key { get; init; }

    /// <summary>An address that answers with the asker's own.</summary>
    public required string Echo { get; init; }

    public required WebGet Get { get; init; }
}

/// <summary>Fetches a text from the web, and then calls one of the two on the game's own thread.</summary>
public delegate void WebGet(string url, Action<string> onResult, Action<string?> onError);

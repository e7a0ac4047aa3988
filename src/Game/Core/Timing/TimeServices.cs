namespace LanternMarch;

/// <summary>The web services that know the time and the player's country. Start-up hands them to <see cref="TimeQuery"/>.</summary>
public sealed class TimeServices
{
    /// <summary>The address of the service for time zones, and the game's key there.</summary>
    public required string Zones { get; init; }
    public required string Key { get; init; }

    /// <summary>An address that answers with the asker's own.</summary>
    public required string Echo { get; init; }

    public required WebGet Get { get; init; }
}

/// <summary>Fetches a text from the web, and then calls one of the two on the game's own thread.</summary>
public delegate void WebGet(string url, Action<string> onResult, Action<string?> onError);

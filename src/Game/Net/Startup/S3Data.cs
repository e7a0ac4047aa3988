namespace LanternMarch.Network;

/// <summary>The service's configuration for a version of the game.</summary>
public sealed class S3Data
{
    /// <summary>Two to four numbers. Those left out stand for any.</summary>
    public string ver = "";

    /// <summary>The version of the asset bundles.</summary>
    public string asset = "";

    /// <summary>False while the service is closed.</summary>
    public bool? live;

    public bool? ad;

    /// <summary>Shown before play.</summary>
    public string? notice;

    public bool CheckVersion(string clientVersion, bool strict)
    {
        var (served, client) = (Version.Parse(ver), Version.Parse(clientVersion));
        return strict
            ? served == client
            : (served.Major, served.Minor) == (client.Major, client.Minor)
              && (served.Build < 0 || served.Build == client.Build) && (served.Revision < 0 || served.Revision == client.Revision);
    }
}

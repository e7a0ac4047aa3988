namespace LanternMarch.Network;

/// <summary>Which versions of the game the service knows, by its stages in their order.</summary>
public sealed class S3Route(OrderedDictionary<string, S3Data[]> s3data)
{
    public OrderedDictionary<string, S3Data[]> s3data { get; } = s3data;

    /// <summary>The first stage that names this very version, or else one that covers it.</summary>
    public (string? stage, S3Data? entry) FindData(string clientVersion)
    {
        foreach (var strict in new[] { true, false })
            foreach (var stage in s3data.Keys)
                if (FindDataFromKey(stage, clientVersion, strict) is { } entry) return (stage, entry);
        return default;
    }

    public S3Data? FindDataFromKey(string key, string clientVersion, bool strict) =>
        s3data.GetValueOrDefault(key, []).FirstOrDefault(entry => entry.CheckVersion(clientVersion, strict));
}

/// <summary>What the service says about a version of the game.</summary>
public sealed class S3Data
{
    /// <summary>Two to four numbers. Those left out stand for any.</summary>
    public string ver = "";

    /// <summary>The version of the downloads.</summary>
    public string asset = "";

    /// <summary>Open, unless it says false.</summary>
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

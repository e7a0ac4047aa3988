namespace LanternMarch.Network;

/// <summary>What the start-up finds out about the network. So far: that there is a backend inside this program.</summary>
public sealed class NetInit : SingletonMono<NetInit>
{
    public SvrKind svrKind { get; set; } = SvrKind.Local;

    /// <summary>Null without a hosted backend.</summary>
    public ConnectSettings? connectSettings { get; set; }

    public bool isInternetConnected => true;
    public static bool isLiveAds => false;
}

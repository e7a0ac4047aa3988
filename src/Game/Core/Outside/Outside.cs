namespace LanternMarch;

/// <summary>
/// The services around a game, apart from its backend. The host connects them. All answer later, on the game's thread, and never inside
/// the call.
/// </summary>
public sealed record Outside(
    IPublisher Publisher, IGameCentre GameCentre, ISocialNetwork Social, IRewardedAds Ads, ISpareAds SpareAds, IEventLog Events,
    IWeb Web, ISecrets Secrets)
{
    static readonly WorldLocal<Outside?> connected = new();

    public static bool IsConnected => connected.Value != null;

    public static Outside In => connected.Value ?? throw new InvalidOperationException(
        "No services are connected: give them to GameStart.Run.");

    public static void Connect(Outside services) => connected.Value = services;
}

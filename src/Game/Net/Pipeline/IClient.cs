using LanternMarch.Network.Packet;

namespace LanternMarch.Network;

/// <summary>The game's own side of the requests: it owns the record that they change.</summary>
public interface IClient
{
    /// <summary>Logging in, or logged in.</summary>
    bool isActivated { get; }

    /// <summary>Sends what still waits in batches, and saves what this device keeps.</summary>
    void Flush();

    void Logout();

    /// <summary>Asks the backend for what was paid in cash; null if the game doesn't sell it.</summary>
    SentPacket? Deliver(string productID, Payment paid) => null;
}

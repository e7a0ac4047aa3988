namespace LanternMarch.Network;

/// <summary>The game's own side of the requests: it owns the record that they change.</summary>
public interface IClient
{
    /// <summary>Logging in, or logged in.</summary>
    bool isActivated { get; }

    /// <summary>Sends what still waits in batches, and saves what this device keeps.</summary>
    void Flush();

    void Logout();
}

namespace LanternMarch.Network;

/// <summary>Shows the player what he must know of the requests. Set as <see cref="ServerMan.Notices"/>.</summary>
public interface INetNotices
{
    /// <summary>A request that the player must wait for began (true) or ended.</summary>
    void Wait(bool isOn);

    /// <summary>Answers are late, for this likely reason.</summary>
    void TellLate(Monitor.NetStatus reason);

    /// <summary>The game can't go on: tells the player why, and ends it once he has read that.</summary>
    void End(NetEnding why, string details);

    /// <summary>A message from the people who run the service.</summary>
    void Say(string title, string text);

    void SayServerCheck();
}

public enum NetEnding
{
    /// <summary>A request failed, and what the player sees may differ from what is saved.</summary>
    ServerError,

    /// <summary>The backend can't store anything any more.</summary>
    NotSaved,

    /// <summary>The backend's stored data was moved or deleted while the game ran.</summary>
    SaveLost,

    LoginRefused,
    LoggedInElsewhere,
    ServiceClosed,
    AccountClosed,
}

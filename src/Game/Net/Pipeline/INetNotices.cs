namespace LanternMarch.Network;

/// <summary>What the player sees of the requests. Whoever shows it tells <see cref="ServerMan"/>.</summary>
public interface INetNotices
{
    /// <summary>Something that he must wait for began or ended.</summary>
    void Wait(bool isOn);

    /// <summary>Answers are late, for this likely reason.</summary>
    void TellLate(Monitor.NetStatus reason);

    /// <summary>The game can't go on: tells why, lets it stand, and ends it.</summary>
    void End(NetEnding why, string details);

    /// <summary>A message from the people who run the service.</summary>
    void Say(string title, string text);

    void SayServerCheck();
}

public enum NetEnding
{
    /// <summary>A request failed, and what the player sees may differ from what is saved.</summary>
    ServerError,

    /// <summary>The backend can't keep anything any more.</summary>
    NotSaved,

    /// <summary>What it kept was moved or deleted.</summary>
    SaveLost,

    /// <summary>It is far away, and can't be reached.</summary>
    Unreachable,

    LoginRefused,
    LoggedInElsewhere,
    ServiceClosed,
    AccountClosed,
}

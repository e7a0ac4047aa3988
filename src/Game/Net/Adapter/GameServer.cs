using System.Text.Json;
using LanternMarch.Network.Packet;

namespace LanternMarch.Network;

/// <summary>The pipeline's connection to a backend.</summary>
public abstract class GameServer : Component, ILoggable
{
    /// <summary>The code in a reply. Any number that isn't listed here is an error too.</summary>
    public enum ResCode
    {
        ERROR_NONE = 0,
        ERROR_NOT_ENOUGH_ASSET = -10,

        /// <summary>Also stands for a call that failed.</summary>
        ERROR_EXCEPTION = -66666,

        ERROR_INVALID_PARAM = -88888,
        ERROR_DUPLICATED_PN = -88889,

        /// <summary>The player has logged in elsewhere.</summary>
        ERROR_PN = -99999,

        SERVER_NOT_LIVE = 1000,
        SERVER_DISCONNECTED = 1010,
        SERVER_REFUSED = 1020,
    }

    /// <summary>The version is the game's.</summary>
    public sealed record Config(string ver, int log_level);

    protected Config config { get; private set; } = new("", 0);
    protected IPacketHandler? packetHandler { get; private set; }
    protected bool initialized { get; set; }

    public virtual string LogPrefix() => Dbg.Prefix("Svr");

    public virtual void Init(IPacketHandler packetHandler, Config config) => (this.packetHandler, this.config) = (packetHandler, config);

    /// <summary>Replies that come later reach nobody.</summary>
    public virtual void Finish() => packetHandler = null;

    /// <summary>Another user signed in.</summary>
    public virtual void AuthChanged(Auth newAuth) { }

    /// <summary>Waits until all that was sent is stored.</summary>
    public abstract void Flush();

    /// <summary>Every request gets one reply or one failure.</summary>
    public abstract void Send(SentPacket packet);

    public abstract void Logout();
    public abstract bool IsAvailable();
    public abstract bool IsConnected();
    public abstract void WriteRecentTs(long ts);
    public abstract void WriteSid(long sid, Action onSucceeded);

    public virtual string SerializePacket(ReqData data) => PacketJson.Write(data);
    public virtual ResData DeserializePacket(string json, Type type) => (ResData)PacketJson.Read(json, type);
}

/// <summary>Receives what comes from the backend, on the game's thread.</summary>
public interface IPacketHandler
{
    void HandleResponse(long pn, PID pid, int code, string? resJson);
    void HandleServerError(long pn, PID pid, TaskMan.FailRes failRes);
    void HandleMessage(string title, string subTitle, string summary, JsonElement? jo);
    void HandleNewMail(long recentMailTs);
    void HandleServiceStatus(string json);
    void HandleUserStatus(string json);
}

/// <summary>Where the backend is: nowhere yet, inside this program, or hosted.</summary>
public enum SvrKind { None = 0, Local = 1, Firebase = 2 }

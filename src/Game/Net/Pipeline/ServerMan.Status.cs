using System.Text.Json;

namespace LanternMarch.Network;

// Reports that the backend sends unasked: about the service, the account and new mail.
public sealed partial class ServerMan
{
    public const string USER_STATUS_NORMAL = "normal";

    /// <summary>Requests are numbered from the session's id on, rounded down to a multiple of this.</summary>
    const long NumbersPerSession = 100000;

    public sealed class ServiceStatus
    {
        /// <summary>Whether it is open. Here and below, what is not said counts as yes.</summary>
        public bool? live;

        public bool? pvp;

        /// <summary>When the newest notice was sent.</summary>
        public long? notice;
    }

    public sealed class UserStatus
    {
        public string? status;

        /// <summary>The last session that any device opened for the account.</summary>
        public long? sid;

        /// <summary>When the newest mail was sent.</summary>
        public long? mail;
    }

    /// <summary>A message of the service that has data beside its text.</summary>
    public event SvrMessage? onSvrMessage;

    /// <summary>The backend reported when the newest mail was sent.</summary>
    public event Action<long>? onRecentMailTs;

    public long? currentSessionId { get; private set; }
    public ServiceStatus? serviceStatus { get; private set; }
    public UserStatus? userStatus { get; private set; }

    public bool servicePvp => serviceStatus?.pvp ?? true;
    public long recentMailTs => Math.Max(userStatus?.mail ?? 0, serviceStatus?.notice ?? 0);

    /// <summary>Opens a session: from now on, another one of this account ends the game here. 0 takes the time as its number.</summary>
    public void RefreshSessionId(long newSid)
    {
        if (newSid == 0) newSid = TimeSvr.NowJs;
        currentSessionId = null;
        server?.WriteSid(newSid, () =>
        {
            currentSessionId = newSid;
            packetCounter = newSid - newSid % NumbersPerSession;
        });
    }

    /// <summary>Has the backend note when the player was last here; now, for 0.</summary>
    public void RefreshRecentTs(long nowJs) => server?.WriteRecentTs(nowJs > 0 ? nowJs : TimeSvr.NowJs);

    public void HandleServiceStatus(string json)
    {
        serviceStatus = Parse<ServiceStatus>(json);
        if (serviceStatus.live == false) Notices?.End(NetEnding.ServiceClosed, "");
        if (serviceStatus.notice is { } notice) HandleNewMail(notice);
    }

    public void HandleUserStatus(string json)
    {
        userStatus = Parse<UserStatus>(json);
        if (StringTools.GetSafe(userStatus.status, USER_STATUS_NORMAL) is not USER_STATUS_NORMAL and var status)
            Notices?.End(NetEnding.AccountClosed, status);
        if (currentSessionId != null && userStatus.sid != null && currentSessionId != userStatus.sid)
            End(NetEnding.LoggedInElsewhere);
        else
            HandleNewMail(userStatus.mail ?? 0);
    }

    public void HandleNewMail(long recentMailTs) => onRecentMailTs?.Invoke(recentMailTs);

    public void HandleMessage(string title, string subTitle, string summary, JsonElement? jo)
    {
        if (jo is not { } content) Notices?.Say(title, $"{subTitle}\n{summary}");
        else if (content.TryGetProperty("kind", out var kind) && kind.ValueEquals("ServerCheck")) Notices?.SayServerCheck();
        else onSvrMessage?.Invoke(title, subTitle, summary, content);
    }

    T Parse<T>(string json) where T : new()
    {
        if (json == "") return new();
        try { return JsonSerializer.Deserialize<T>(json, PacketJson.options) ?? new(); }
        catch (JsonException)
        {
            this.W("Failed to parse: {0}", json);
            return new();
        }
    }
}

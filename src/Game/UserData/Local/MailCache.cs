using System.Text.Json.Serialization;

namespace LanternMarch.UserData;

/// <summary>The mailbox on this device. Times are milliseconds since 1970.</summary>
public sealed class MailCache
{
    public Mails mails { get; } = [];

    /// <summary>When the newest mail held was sent; the next sync asks for what came later.</summary>
    [JsonInclude] public long syncTs { get; private set; }

    /// <summary>When the backend's newest mail was sent, as last seen.</summary>
    [JsonInclude] public long svrTs { get; private set; }

    public bool CheckSvrHasNew(long recentMailTs) => recentMailTs != svrTs;
    public void MarkCheckedNew(long recentMailTs) => svrTs = recentMailTs;

    /// <summary>
    /// Has the next sync ask for all mails. The backend may have gone back to an older copy than this device knows, and a mail that was
    /// dated ahead by a wrong clock would hide all later ones.
    /// </summary>
    public void Forget() => syncTs = 0;

    public void AddRecentMails(IReadOnlyDictionary<string, Mail>? mails, long nowJs)
    {
        if (mails is { Count: > 0 })
            syncTs = this.mails.AddMails(mails).CheckMails(removeAll: false, nowJs).FindRecentTs();
    }
}

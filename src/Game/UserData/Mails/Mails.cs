using System.Globalization;

namespace LanternMarch.UserData;

/// <summary>The player's mail by its ids. It is no part of the record, but kept on the device.</summary>
public class Mails : DicTUD<Mail>, ILoggable
{
    public string LogPrefix() => Mail.MakePrefix();

    public Mails AddMails(IEnumerable<KeyValuePair<string, Mail>> mails)
    {
        Copy(mails);
        return this;
    }

    /// <summary>Drops what has expired and, on request, all but notices.</summary>
    public Mails CheckMails(bool removeAll, long nowJs)
    {
        Removes(MakeMailIds(mail => mail.IsExpired(nowJs)));
        return removeAll ? RemoveAll(Mail.Tag.notice) : this;
    }

    public Mails RemoveAll(Mail.Tag exceptTag)
    {
        Removes(MakeMailIds(mail => !mail.IsTag(exceptTag)));
        return this;
    }

    public Mail? FindRecent() => Values.MaxBy(mail => mail.sent);

    /// <summary>When the newest mail was sent; 0 without mail.</summary>
    public long FindRecentTs() => FindRecent()?.sent ?? 0;

    public Dictionary<string, Mail> MakeMails(Predicate<Mail> check) => new(this.Where(mail => check(mail.Value)));
    public Dictionary<string, Mail> GetMails(long ts) => MakeMails(mail => mail.sent > ts);
    public List<string> MakeMailIds(Predicate<Mail> check) => [.. MakeMails(check).Keys];

    public bool HasClaimable(IReadOnlyList<Mail.Tag> tags) => Values.Any(mail => mail.HasTag(tags) && mail.CanClaim());
    public bool IsClaimable(string id) => Get(id)?.CanClaim() ?? false;

    /// <summary>Takes over from copies of the same mails when each was claimed.</summary>
    public Mails ApplyClaimInfo(IEnumerable<KeyValuePair<string, Mail>> others)
    {
        foreach (var (id, other) in others)
            Get(id)?.SetClaimed(other.claimed);
        return this;
    }

    /// <summary>A mail with the text of a template. It is in no mailbox yet: <see cref="Mail.Post"/> puts it there.</summary>
    public static Mail CreateFromTable(string tblId) => new Mail().SetTableBody(tblId);

    /// <summary>Adds a mail that this device writes itself.</summary>
    public void Regist(Mail mail, long nowJs)
    {
        var id = nowJs + Count;
        while (!TryAdd(id.ToString(CultureInfo.InvariantCulture), mail))
            id++;
    }

    public override void Copy(IUserData data) => Set(((Mails)data).Select(mail => KeyValuePair.Create(mail.Key, new Mail(mail.Value))));
}

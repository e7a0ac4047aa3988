using LanternMarch.Network.Packet;

namespace LanternMarch;

public sealed partial class Client
{
    /// <summary>Asks for the mails sent after ts, in milliseconds since 1970.</summary>
    public SentPacket? ClaimMails(long? ts) => SendReq(PID.ClaimMails, new ClaimMailsReq { ts = ts });

    /// <summary>
    /// Claims mails' attachments, which come with the reply. Without ids, it claims all mails but notices, and with removeAll also deletes
    /// those mails.
    /// </summary>
    public SentPacket? ClaimMailRewards(IReadOnlyCollection<string>? ids, bool removeAll)
    {
        var (mailbox, now) = (MailMan.In.GetMails(), TimeSvr.NowJs);
        var req = new ClaimMailRewardsReq { cmd = ids != null ? 0 : removeAll ? 2 : 1 };
        foreach (var id in ids ?? MailMan.In.GetNormalIds())
        {
            if (mailbox.Get(id) is not { } mail || !mail.CanClaim()) continue;
            mail.SetClaimed(now);
            mail.MakeHints(req.hints ??= []);
            ListOf(req, mail).Add(id);
        }
        if (ids == null && removeAll) mailbox.RemoveAll(Mail.Tag.notice);
        return Send<ClaimMailRewardsRes>(PID.ClaimMailRewards, req, res => Receive(res.rb, res.now));
    }

    static List<string> ListOf(ClaimMailRewardsReq req, Mail mail) => mail.GetTag() switch
    {
        Mail.Tag.post or Mail.Tag.emergency => req.posts ??= [],
        Mail.Tag.notice => req.notices ??= [],
        _ => req.mails ??= [],
    };
}

using LanternMarch.Network.Packet;
using LanternMarch.UserData;

namespace LanternMarch;

public sealed partial class Client
{
    /// <summary>What a claim of letters takes: those that are named, all but notices, or all of these and then throws them away.</summary>
    const int Named = 0, All = 1, AllAndDrop = 2;

    /// <summary>The letters sent after a time, in milliseconds since 1970.</summary>
    public SentPacket? ClaimMails(long? ts) => SendReq(PID.ClaimMails, new ClaimMailsReq { ts = ts });

    /// <summary>Marks the letters' attachments as taken. They come with the reply.</summary>
    public SentPacket? ClaimMailRewards(int command, IReadOnlyCollection<string>? ids)
    {
        var (mailbox, now) = (LocalData.mail.mailCache.mails.CheckMails(removeAll: false, TimeSvr.NowJs), TimeSvr.NowJs);
        var req = new ClaimMailRewardsReq { cmd = command };
        foreach (var id in command == Named ? ids ?? [] : [.. mailbox.Keys])
        {
            if (mailbox.Get(id) is not { } mail || !mail.CanClaim() || command != Named && mail.IsTag(Mail.Tag.notice)) continue;
            mail.SetClaimed(now);
            ListOf(req, mail).Add(id);
        }
        if (command == AllAndDrop) mailbox.RemoveAll(Mail.Tag.notice);
        return Send<ClaimMailRewardsRes>(PID.ClaimMailRewards, req, res => Receive(res.rb, res.now));
    }

    static List<string> ListOf(ClaimMailRewardsReq req, Mail mail) => mail.GetTag() switch
    {
        Mail.Tag.post or Mail.Tag.emergency => req.posts ??= [],
        Mail.Tag.notice => req.notices ??= [],
        _ => req.mails ??= [],
    };
}

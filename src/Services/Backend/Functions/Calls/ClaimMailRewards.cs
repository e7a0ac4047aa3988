using LanternMarch.Network.Packet;
using LanternMarch.UserData;

namespace LanternMarch.Services;

/// <summary>Takes what is attached to letters. One that was sent to all is kept as claimed in the player's own mailbox.</summary>
static class ClaimMailRewards
{
    const int DropLetters = 2;

    internal static ClaimMailRewardsRes Run(FunctionCall call, ClaimMailRewardsReq req)
    {
        var (rewards, mailbox) = (new RewardBox(), call.Mailbox);
        foreach (var id in req.mails ?? [])
            if (mailbox.Get(id) is { } mail) Claim(mail);
        foreach (var id in req.posts ?? [])
        {
            Take("posts", id);
            call.Delete($"posts/{id}");
        }
        foreach (var id in req.notices ?? []) Take("notices", id);
        // A letter that still holds something came after the player had looked, and stays.
        if (req.cmd == DropLetters) mailbox.Removes(mailbox.MakeMailIds(mail => !mail.IsTag(Mail.Tag.notice) && !mail.CanClaim()));
        call.Mailbox = mailbox;
        rewards.ToUserData(call.Record, call.Now);
        return new() { rb = rewards };

        void Take(string collection, string id)
        {
            // The player's own copy wins: he may have claimed it before.
            if (mailbox.ContainsKey(id) || call.Read<Mail>($"{collection}/{id}") is not { } mail) return;
            Claim(mail);
            mailbox[id] = mail;
        }

        void Claim(Mail mail)
        {
            if (mail.CanClaim() && !mail.IsExpired(call.Now)) mail.ClaimAttached(rewards, call.Now, call.Fighters);
        }
    }
}

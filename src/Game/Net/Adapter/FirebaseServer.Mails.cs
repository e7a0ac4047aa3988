using LanternMarch.Network.Packet;

namespace LanternMarch.Network;

public sealed partial class FirebaseServer
{
    /// <summary>
    /// Answers with the mails sent since a time: the player's own, those posted to him by hand, and notices to all. Expired mails of his
    /// are deleted on the way.
    /// </summary>
    IEnumerator<Wait> ClaimMails(SentPacket packet, long since)
    {
        (string, long)? newer = since > 0 ? (nameof(Mail.sent), since) : null;
        var letters = FirebaseDb.In.Get($"mails/{UserId}");
        var posts = FirebaseDb.In.Find("posts", new() { Is = ("uid", UserId), Above = newer });
        var notices = FirebaseDb.In.Find("notices", new() { Above = newer });
        yield return Until(letters, posts, notices);

        List<Task> cleared = [];
        var mailbox = FirebaseDb.GetVal<Dictionary<string, Mail>>(letters.Result) ?? [];
        if (mailbox.Where(mail => mail.Value.IsExpired(packet.ts)).Select(mail => mail.Key).ToList() is { Count: > 0 } expired)
        {
            cleared.Add(FirebaseDb.In.Update($"mails/{UserId}", expired.ToDictionary(id => id, object? (_) => null)));
            expired.ForEach(id => mailbox.Remove(id));
        }
        foreach (var (id, document) in posts.Result)
            if (Read(document) is var post && !post.IsExpired(packet.ts)) mailbox.TryAdd(id, post);
            else cleared.Add(FirebaseDb.In.Delete($"posts/{id}"));
        foreach (var (id, document) in notices.Result)
            if (Read(document) is var notice && !notice.IsExpired(packet.ts)) mailbox.TryAdd(id, notice);
        yield return Until([.. cleared]);

        // Throws if a deletion failed, which fails the request.
        Task.WaitAll(cleared);
        Answer(packet, new ClaimMailsRes { mails = mailbox.Where(mail => mail.Value.sent > since).ToDictionary() });

        static Mail Read(System.Text.Json.JsonElement document) => FirebaseDb.GetVal<Mail>(document)!;
    }
}

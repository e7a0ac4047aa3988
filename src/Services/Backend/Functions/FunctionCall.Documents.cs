using LanternMarch.Network;
using LanternMarch.UserData;

namespace LanternMarch.Services;

// What is kept beside the record.
sealed partial class FunctionCall
{
    /// <summary>When the player first came, and what his files on the device are called.</summary>
    internal sealed class AccountData
    {
        public long created;
        public string shortId = "";
    }

    /// <summary>He has logged in, and not deleted everything since.</summary>
    internal bool IsKnown => Account != null;

    internal AccountData? Account { get => Read<AccountData>($"user/{User}"); set => Write($"user/{User}", value!); }
    internal Mails Mailbox { get => Read<Mails>($"mails/{User}") ?? []; set => Write($"mails/{User}", value); }

    internal void SendMail(Mail mail)
    {
        var mailbox = Mailbox;
        mail.Post(mailbox, Now);
        Mailbox = mailbox;
        changes.Set(Realtime.PathOf($"user/{User}/status/mail"), $"{Now}");
    }

    /// <summary>Null if there is no such document.</summary>
    internal T? Read<T>(string document) where T : class =>
        changes.Get(Documents.PathOf(document)) is { } json ? PacketJson.Read<T>(json) : null;

    internal void Write(string document, object value) => changes.Set(Documents.PathOf(document), PacketJson.Write(value));
    internal void Delete(string document) => changes.Set(Documents.PathOf(document), null);

    internal long GetStamp(TimeStamps.Kind kind) =>
        changes.Get(PathOf(kind)) is { } json ? PacketJson.Read<long>(json) : 0;

    /// <summary>Notes that something happened now.</summary>
    internal void Stamp(TimeStamps.Kind kind) => changes.Set(PathOf(kind), $"{Now}");

    /// <summary>Whatever stands under the player's id, but for what he signs in with.</summary>
    internal void DeleteAll() => changes.RemoveAll(path =>
        (path.Split('/').Contains(User) && !path.StartsWith("signin/", StringComparison.Ordinal)) || ChatChannels.IsLine(path));

    string PathOf(TimeStamps.Kind kind) => Realtime.PathOf($"ts/{User}/{kind}");
}

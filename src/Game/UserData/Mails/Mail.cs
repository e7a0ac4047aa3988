using LanternMarch.UserData;

namespace LanternMarch;

/// <summary>
/// One mail to the player: fields by name, the same on the backend, on the way and on this device. Times are
/// milliseconds since 1970.
/// </summary>
public sealed partial class Mail : DicObj, ILoggable
{
    /// <summary>Posts and emergencies were sent to this player by hand, notices to all.</summary>
    public enum Tag { normal = 0, post = 1, emergency = 2, notice = 3 }

    public Mail()
    {
    }

    public Mail(Mail other) => Copy(other);

    public long sent { get => GetReadable(nameof(sent), 0L); set => Set(nameof(sent), value); }

    /// <summary>When the attachment was taken; 0 if it wasn't.</summary>
    public long claimed => GetReadable(nameof(claimed), 0L);

    /// <summary>How many milliseconds the mail lasts from <see cref="sent"/> on.</summary>
    public long exp { get => GetReadable(nameof(exp), 0L); set => Set(nameof(exp), value); }

    /// <summary>The name of a <see cref="Tag"/>.</summary>
    public string tag { get => GetReadable(nameof(tag), nameof(Tag.normal)); set => Set(nameof(tag), value); }

    /// <summary>Below zero once it has expired.</summary>
    public long GetLeftJsTime(long nowJs) => sent + exp - nowJs;

    public TimeSpan GetLeftTime(long nowJs) => ConvertJsTime.ToTimeSpan(GetLeftJsTime(nowJs));
    public bool IsExpired(long nowJs) => GetLeftJsTime(nowJs) <= 0;
    public bool IsRecent(long ts) => sent > ts;
    public bool IsClaimed() => claimed > 0;
    public void SetClaimed(long nowJs) => Set(nameof(claimed), nowJs);

    public Tag GetTag() => PrimTools.ToEnum(tag, Tag.normal, ignoreCase: false);
    public bool IsTag(Tag tag) => this.tag == tag.ToString();
    public bool HasTag(IEnumerable<Tag> tags) => tags.Any(IsTag);

    public Mail SetTag(Tag tag)
    {
        this.tag = tag.ToString();
        return this;
    }

    /// <summary>Puts the mail into a mailbox.</summary>
    public void Post(Mails mails, long nowJs)
    {
        sent = nowJs;
        mails.Regist(this, nowJs);
    }

    public static string MakePrefix() => Dbg.Prefix(nameof(Mail));
    public string LogPrefix() => MakePrefix();
}

using LanternMarch.Tables;

namespace LanternMarch;

/// <summary>
/// One letter to the player: fields by name, the same on the backend, on the way and on this device. Times are
/// milliseconds since 1970.
/// </summary>
public sealed partial class Mail : DicObj, ILoggable
{
    public enum Tag { normal = 0, post = 1, emergency = 2, notice = 3 }

    /// <summary>What is attached, as a box to open or as a reward bag, stands under the kind's name.</summary>
    public enum AttachKind { NONE = 0, ib = 1, rb = 2 }

    public Mail()
    {
    }

    public Mail(Mail other) => Copy(other);

    public long sent { get => GetReadable(nameof(sent), 0L); set => Set(nameof(sent), value); }

    /// <summary>When the attachment was taken; 0 if it wasn't.</summary>
    public long claimed => GetReadable(nameof(claimed), 0L);

    /// <summary>How many milliseconds the letter lives from <see cref="sent"/> on.</summary>
    public long exp { get => GetReadable(nameof(exp), 0L); set => Set(nameof(exp), value); }

    /// <summary>The name of a <see cref="Tag"/>.</summary>
    public string tag { get => GetReadable(nameof(tag), nameof(Tag.normal)); set => Set(nameof(tag), value); }

    /// <summary>Lets it say what a template says, and live as long.</summary>
    public Mail SetTableBody(string tblId)
    {
        Set("tbl", tblId);
        exp = MsgTemplate.GetExpiry(tblId);
        return this;
    }

    public bool IsExpired(long nowJs) => sent + exp <= nowJs;
    public bool HasAttach() => ContainsKey(nameof(AttachKind.ib)) || ContainsKey(nameof(AttachKind.rb));

    /// <summary>A letter that has expired counts too: who claims asks for both.</summary>
    public bool CanClaim() => HasAttach() && claimed <= 0;

    public void SetClaimed(long nowJs) => Set(nameof(claimed), nowJs);

    public bool IsTag(Tag tag) => this.tag == tag.ToString();
    public bool HasTag(IEnumerable<Tag> tags) => tags.Any(IsTag);

    public static string MakePrefix() => Dbg.Prefix(nameof(Mail));
    public string LogPrefix() => MakePrefix();
}

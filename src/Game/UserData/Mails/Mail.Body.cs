using LanternMarch.Tables;

namespace LanternMarch;

// A mail's text. It stands under its kind's name; should there be several, the first kind counts.
public sealed partial class Mail
{
    public enum BodyKind { NONE = 0, free = 1, tbl = 2, pvp = 3 }

    public interface IBody
    {
        string GetTitle();
        string GetContents();
        string GetSender();
    }

    /// <summary>Texts written out in full, not by their ids.</summary>
    public sealed record FreeBody(string title, string content, string sender) : IBody
    {
        public string GetTitle() => title;
        public string GetContents() => content;
        public string GetSender() => sender;
    }

    /// <summary>The texts of a row in <see cref="MsgTemplate"/>.</summary>
    public record TableBody(string tblId) : IBody
    {
        protected MsgTemplate.Data? tbl => MsgTemplate.Get(tblId);

        public string GetTitle() => MsgTemplate.GetTitle(tblId);
        public virtual string GetContents() => StringTools.ToLang(tbl?.contents ?? 0);
        public string GetSender() => StringTools.ToLang(tbl?.senderID ?? 0);
    }

    /// <summary>A template with the place that the player took in a league.</summary>
    public sealed record PvpBody(string tblId, string league, int rank) : TableBody(tblId)
    {
        public override string GetContents() => StringTools.ToLangForm(tbl?.contents ?? 0, PvpLeagueInfo.GetLeagueName(league) ?? "", rank);
    }

    /// <summary>Null for a mail without a text.</summary>
    public IBody? GetBody() => FindKind<BodyKind>() switch
    {
        BodyKind.free => GetVal<FreeBody?>(nameof(BodyKind.free), null),
        BodyKind.tbl => new TableBody(GetVal(nameof(BodyKind.tbl), "")),
        BodyKind.pvp => GetVal<PvpBody?>(nameof(BodyKind.pvp), null),
        _ => null,
    };

    public Mail SetFreeBody(string title, string content, string sender, int expSec) =>
        SetBody(BodyKind.free, new FreeBody(title, content, sender), expSec * TimeTools.ONE_SEC_MIL);

    /// <summary>The mail expires after the time in its template.</summary>
    public Mail SetTableBody(string tblId) => SetBody(BodyKind.tbl, tblId, MsgTemplate.GetExpiry(tblId));

    /// <inheritdoc cref="SetTableBody"/>
    public Mail SetPvpBody(string tblId, string league, int rank) =>
        SetBody(BodyKind.pvp, new PvpBody(tblId, league, rank), MsgTemplate.GetExpiry(tblId));

    Mail SetBody(BodyKind kind, object body, long expiry)
    {
        Set(kind.ToString(), body);
        exp = expiry;
        return this;
    }

    /// <summary>The first kind that the mail has.</summary>
    T FindKind<T>() where T : struct, Enum => Array.Find(Enum.GetValues<T>(), kind => ContainsKey(kind.ToString()));
}

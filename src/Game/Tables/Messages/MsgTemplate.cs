namespace LanternMarch.Tables;

/// <summary>The mails that the game itself writes.</summary>
public sealed class MsgTemplate : TableBase<MsgTemplate, MsgTemplate.DataSet>
{
    public const string FIRST_LOGIN = "firstLogin";
    public const string FIRST_SAM = "firstSam";

    /// <summary>Tells that the other players, in rankings, duels and chat, are made by this program.</summary>
    public const string COMPANY = "company";

    const string Payback = "payback";

    public sealed class DataSet : DataBase
    {
        public Dictionary<string, Data> data = [];
    }

    public sealed class Data
    {
        public string id = "";

        /// <summary>In a payback mail's title, {0} is the threshold it is for.</summary>
        [TextId] public int title;
        [TextId] public int contents, senderID;

        /// <summary>Seconds.</summary>
        public int expiry;
    }

    public static Data? Get(string kind) => Find(Db.data, kind, "Wrong ID {0}");

    public static string GetPaybackMailId(int point) => $"{Payback}{point}";
    public static Data? GetPaybackMail(int point) => Get(GetPaybackMailId(point));

    public static string GetTitle(string id)
    {
        if (Get(id) is not { } row) return "";
        return row.id.StartsWith(Payback, StringComparison.Ordinal)
            ? StringTools.ToLangForm(row.title, row.id[Payback.Length..])
            : StringTools.ToLang(row.title);
    }

    /// <summary>Milliseconds.</summary>
    public static long GetExpiry(string id) => (Get(id)?.expiry ?? 0) * TimeTools.ONE_SEC_MIL;
}

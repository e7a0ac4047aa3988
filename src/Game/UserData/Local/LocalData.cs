using LanternMarch.UserData;

namespace LanternMarch;

/// <summary>What this device keeps for the account that is logged in, in a few files of its own.</summary>
public sealed class LocalData : SingletonPure<LocalData>
{
    public sealed class GameDataHandler : SaveData
    {
        public readonly DicPrefs prefs;
        public readonly LoginCache loginCache;
        public readonly GameCache gameCache;

        internal GameDataHandler(string? path) : base(path, "20201109-00-00")
        {
            prefs = Load<DicPrefs>(nameof(prefs));
            loginCache = Load<LoginCache>(nameof(loginCache));
            gameCache = Load<GameCache>(nameof(gameCache));
        }
    }

    public sealed class MailDataHandler : SaveData
    {
        public readonly MailCache mailCache;

        internal MailDataHandler(string? path) : base(path, "20200402-0001") => mailCache = Load<MailCache>(nameof(mailCache));
    }

    public sealed class RankDataHandler : SaveData
    {
        public readonly RankingCache rankingCache;

        internal RankDataHandler(string? path) : base(path, "20200803-01") => rankingCache = Load<RankingCache>(nameof(rankingCache));
    }

    /// <summary>The files; their names begin with these.</summary>
    public enum Kind { data = 0, mail = 1, rank = 2 }

    sealed record Files(GameDataHandler data, MailDataHandler mail, RankDataHandler rank);

    Files? files;

    /// <summary>Where the files lie. While it is null, nothing is written.</summary>
    public string? folder { get; set; }

    /// <summary>Empty while no files are open.</summary>
    public string account { get; private set; } = "";

    public static GameDataHandler data => In.Opened.data;
    public static MailDataHandler mail => In.Opened.mail;
    public static RankDataHandler rank => In.Opened.rank;

    public SaveData Get(Kind kind) => kind switch
    {
        Kind.mail => Opened.mail,
        Kind.rank => Opened.rank,
        _ => Opened.data,
    };

    public T? Get<T>(Kind kind, string tag) where T : class => Get(kind).Get<T>(tag);

    Files Opened => files ?? throw new InvalidOperationException("No account's local files are open: call LocalData.Open at the login.");

    /// <summary>Opens an account's files. Those of another one are dropped without being saved.</summary>
    public void Open(string account)
    {
        files = new(
            new(GetPath(Kind.data, account)),
            new(GetPath(Kind.mail, account)),
            new(GetPath(Kind.rank, account)));
        this.account = account;
    }

    public bool IsOpened() => files != null;

    public void SaveAll()
    {
        files?.data.SaveAll();
        files?.mail.SaveAll();
        files?.rank.SaveAll();
    }

    public void Close()
    {
        SaveAll();
        Forget();
    }

    /// <summary>
    /// Clears the way for a new player: deletes the files that are open, and those that an earlier player of the same
    /// account left here.
    /// </summary>
    public void ResetAll(string newAccount)
    {
        if (IsOpened())
            Delete(account);
        Delete(newAccount);
        Forget();
    }

    void Forget() => (files, account) = (null, "");

    void Delete(string account)
    {
        foreach (var kind in Enum.GetValues<Kind>())
            SaveData.RemoveData(GetPath(kind, account));
    }

    string? GetPath(Kind kind, string account)
    {
        // The name comes from outside and must not lead to another folder.
        if (account == "" || !account.All(char.IsAsciiLetterOrDigit))
            throw new ArgumentException($"\"{account}\" can't name a file: an account has only letters and digits.");
        return folder == null ? null : Path.Combine(folder, $"{kind}_{account}.json");
    }
}

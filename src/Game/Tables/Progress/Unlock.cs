namespace LanternMarch.Tables;

/// <summary>What the player unlocks, by the names of <see cref="UnlockID"/>, and when.</summary>
public sealed class Unlock : TableBase<Unlock, Unlock.DataSet>
{
    const int ConditionEnd = 2001000;

    public enum UnlockID
    {
        intro = 0,
        hanbing = 1,
        gumsu = 2,
        hwatang = 3,
        pungdo = 4,
        hunter = 5,
        teamSetting = 6,
        shop = 7,
        dun = 8,
        pvp = 9,
        samsara = 10,
        fever = 11,
        assassin = 12,
        exorcist = 13,
        voodooDoctor = 14,
        essenceRefund = 15,
        weaponCw = 16,
        darkKnight = 17,
        weaponPreset = 18,
        foldingBtns = 19,
        inventory = 20,
        present = 21,
        altar = 22,
        expedit = 23,
        MAX = 24,
    }

    /// <summary>A hell, a page beside the march, a hunter (whose id the unlock then has) or a function.</summary>
    public enum ContentsType { theme = 0, outgame = 1, hunter = 2, function = 3 }

    public sealed class DataSet : DataBase
    {
        public Dictionary<string, Data> data = [];

        /// <summary>The unlocks' ids by the kind of progress that opens them.</summary>
        public Dictionary<ConditionKind, List<string>> unlocks = [];

        /// <summary>Adds a row with all that follows from it. Whoever writes the table uses this; the game only reads.</summary>
        public void Add(Data row)
        {
            data.Add(row.id, row);
            unlocks.TryAdd(row.conKind, []);
            unlocks[row.conKind].Add(row.id);
        }
    }

    public sealed class Data
    {
        public string id = "";
        [TextId] public int nameLangID;
        public ContentsType type;
        public string contentTypeID = "";

        // Opens when this progress has reached require. With a target, only progress of that target counts.
        public ConditionKind conKind;
        public int eventNo;
        public string target = "";
        public int require;

        /// <summary>Not read: whatever opens on the march is announced.</summary>
        public bool isNotiStage;

        /// <summary>Announced after a rebirth; require is a team rank then.</summary>
        public bool isNotiSamsara;

        /// <summary>{0} is require.</summary>
        [TextId] public int conditionDesc;
    }

    public static Data? Get(string id) => Find(Db.data, id);

    /// <summary>0 for what needs no unlocking.</summary>
    public static int GetRequire(string id) => Db.data.GetValueOrDefault(id)?.require ?? 0;

    /// <summary>Null if this kind of progress opens nothing.</summary>
    public static List<string>? GetUnlocks(ConditionKind kind) => Db.unlocks.GetValueOrDefault(kind);

    public static List<string> GetUnlockNotiOnSamsaras() => [.. Db.data.Values.Where(row => row.isNotiSamsara).Select(row => row.id)];

    /// <summary>The names of what a rebirth opens by raising the team's rank.</summary>
    public static List<string> GetUnlockTeamRank(int beforeLv, int afterLv) =>
    [
        .. Db.data.Values.Where(row => row.isNotiSamsara && beforeLv < row.require && row.require <= afterLv)
            .Select(row => StringTools.ToLang(row.nameLangID)),
    ];

    public static string GetConditionStr(UnlockID id) => Get(id.ToString()) is { } row
        ? $"{StringTools.ToLangForm(row.conditionDesc, row.require)}\n{StringTools.ToLang(ConditionEnd)}"
        : "";
}

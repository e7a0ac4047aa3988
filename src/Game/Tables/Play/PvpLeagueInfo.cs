namespace LanternMarch.Tables;

/// <summary>The leagues of the duels, each for a band of team ranks. Where two overlap, the first counts.</summary>
public sealed class PvpLeagueInfo : TableBase<PvpLeagueInfo, PvpLeagueInfo.DataSet>
{
    public sealed class DataSet : DataBase
    {
        public Dictionary<string, Data> data = [];
    }

    public sealed class Data
    {
        public string id = "";
        [TextId] public int nameLangID;

        /// <summary>The number behind the name, 0 for none.</summary>
        public int leagueIndex;
        [SpriteIn("pvp")] public string iconSpriteName = "";

        /// <summary>The lowest and the highest team rank in the league.</summary>
        public int teamRankMin, teamRankMax;
    }

    public static Data? Get(string id) => Find(Db.data, id);

    public static Data? GetInfoWithRank(int teamRank)
    {
        foreach (var league in Db.data.Values)
            if (league.teamRankMin <= teamRank && teamRank <= league.teamRankMax) return league;
        LogEx.E(Log.to, "팀랭크가 리그 범위내에 포함되지 않습니다 {0}", teamRank);
        return null;
    }

    public static string? GetLeagueID(int teamRank) => GetInfoWithRank(teamRank)?.id;
    public static string? GetLeagueName(int teamRank) => GetLeagueName(GetInfoWithRank(teamRank));
    public static string? GetLeagueName(string league) => GetLeagueName(Get(league));

    static string? GetLeagueName(Data? league)
    {
        if (league == null) return null;
        var name = StringTools.ToLang(league.nameLangID);
        return league.leagueIndex == 0 ? name : $"{name} {league.leagueIndex}";
    }
}

using System.Text.Json;

namespace LanternMarch;

/// <summary>The players' rankings; the names are sent and stored.</summary>
public enum RankingKind { pvp = 0, stage = 1, samsara = 2, pvpPoint = 3 }

public class RankingData
{
    /// <summary>The team's name.</summary>
    public string title = "";

    public string guild = "";
    public long point;

    /// <summary>Of a duel ranking, a <see cref="PvpRecord"/>.</summary>
    public JsonElement? ext;

    public PvpRecord? ExtractPvpRecord() =>
        ext is { ValueKind: JsonValueKind.Object } json ? json.Deserialize<PvpRecord>(UserData.RecordJson.options) : null;

    public void Set(string title, string guild, long point, JsonElement? ext) =>
        (this.title, this.guild, this.point, this.ext) = (title, guild, point, ext);
}

/// <summary>How somebody's duels went.</summary>
public sealed class PvpRecord
{
    public int win, draw, lose;

    public int GetTotal() => win + draw + lose;
}

public sealed class RankingDisp : RankingData
{
    public const int NoRank = -1;

    public int rank = NoRank;

    public RankingDisp()
    {
    }

    public RankingDisp(RankingData row, int rank) => Set(row.title, row.guild, row.point, row.ext, rank);
    public RankingDisp(RankingDisp other) : this(other, other.rank)
    {
    }

    public void Set(string title, string guild, long point, JsonElement? ext, int rank)
    {
        Set(title, guild, point, ext);
        this.rank = rank;
    }
}

/// <summary>A ranking as it was last fetched.</summary>
public sealed partial class Ranking
{
    /// <summary>The name of a <see cref="RankingKind"/>.</summary>
    public string kind = "";

    /// <summary>Of a weekly ranking, how many weeks ago.</summary>
    public int param;

    public List<RankingDisp> list = [];

    /// <summary>The player's own row, if there is one.</summary>
    public RankingDisp? myData;

    public JsonElement? ext;

    /// <summary>When it was fetched, in milliseconds since 1970; 0 for one that is out of date.</summary>
    public long ts;
}

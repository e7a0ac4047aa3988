using System.Text.Json;

namespace LanternMarch;

/// <summary>The players' rankings; the names travel and are stored.</summary>
public enum RankingKind { pvp = 0, stage = 1, samsara = 2, pvpPoint = 3 }

public class RankingData
{
    /// <summary>The team's name.</summary>
    public string title = "";

    public string guild = "";
    public long point;

    /// <summary>Of a duel ranking, the duels won and lost.</summary>
    public JsonElement? ext;
}

public sealed class RankingDisp : RankingData
{
    /// <summary>-1 for none.</summary>
    public int rank = -1;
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

namespace LanternMarch;

/// <summary>The rankings as this device last fetched them.</summary>
public sealed class RankingMan : SingletonMono<RankingMan>
{
    public static string MakeKey(RankingKind kind, int param) => $"{kind}.{param}";

    /// <summary>Has it fetched anew when somebody next looks.</summary>
    public void ClearRanking(RankingKind kind, int param)
    {
        if (LocalData.rank.rankingCache.ranks.Get(MakeKey(kind, param)) is { } known) known.ts = 0;
    }
}

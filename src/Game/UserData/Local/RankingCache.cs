namespace LanternMarch.UserData;

/// <summary>The rankings last fetched, by kind and parameter.</summary>
public sealed class RankingCache
{
    public readonly DicObj<Ranking> ranks = [];
}

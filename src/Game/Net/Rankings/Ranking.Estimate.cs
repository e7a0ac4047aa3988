namespace LanternMarch;

public sealed partial class Ranking
{
    public const int LEAGUE_RANKING_NUM = 100, WEEKLY_RANKING_NUM = 100;

    /// <summary>The place of a player who is not among the listed ones: the fewer points, the further down.</summary>
    public static long EstimateMyRank(RankingKind kind, long myPoint, long realLastPoint, long totalPlayerCount) =>
        // Where the players aren't counted, the estimate is still a place below the last one listed.
        WEEKLY_RANKING_NUM + InterpolateRank(
            myPoint, GetMinPoint(kind), realLastPoint, Math.Max(1, totalPlayerCount - WEEKLY_RANKING_NUM + 1));

    /// <summary>The fewest points that a player in such a ranking can have.</summary>
    public static long GetMinPoint(RankingKind kind) => kind switch { RankingKind.stage => 40, RankingKind.pvpPoint => 101, _ => 1 };

    public static long InterpolateRank(long myPoint, long minPoint, long maxPoint, long playerCount)
    {
        // Where all have the same points, the player is as good as the last one listed.
        var share = maxPoint == minPoint ? 1 : Math.Pow((double)(myPoint - minPoint) / (maxPoint - minPoint), 3);
        var below = (long)Math.Floor((1 - share) * (playerCount - 1));
        return below + (long)Math.Floor((1 - share) * Visuals.Chance.Value * 100.0) + 1;
    }
}

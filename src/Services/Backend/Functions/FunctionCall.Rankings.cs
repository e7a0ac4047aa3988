namespace LanternMarch.Services;

// His rows in the week's rankings.
sealed partial class FunctionCall
{
    /// <summary>Changes his points there, which begin at 0 each week.</summary>
    internal void Rank(RankingKind kind, Func<long, long> change)
    {
        var path = WeeklyRankings.RowOf(kind, Now, User);
        var row = Read<RankingData>(path) ?? new();
        row.Set(Record.teamInfo.title ?? "", "", change(row.point), null);
        Write(path, row);
        Write(WeeklyRankings.CounterOf(kind, Now, User), new { count = 1 });
    }

    /// <summary>Puts his new name on them, last week's too.</summary>
    internal void RenameRows()
    {
        if (LeagueRow is { } standing)
        {
            standing.title = Record.teamInfo.title!;
            LeagueRow = standing;
        }
        foreach (var kind in Enum.GetValues<RankingKind>())
            foreach (var moment in (long[])[Now, Now - Week.Length])
                if (WeeklyRankings.RowOf(kind, moment, User) is var path && Read<RankingData>(path) is { } row)
                {
                    row.title = Record.teamInfo.title!;
                    Write(path, row);
                }
    }
}

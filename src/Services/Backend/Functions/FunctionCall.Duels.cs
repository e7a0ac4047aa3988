namespace LanternMarch.Services;

// His duels.
sealed partial class FunctionCall
{
    /// <summary>Null before his first duel of a week. Without it, there is no row either.</summary>
    internal DuelWeek? DuelWeek
    {
        get => Read<DuelWeek>($"pvp/{User}");
        set
        {
            if (value != null) Write($"pvp/{User}", value);
            else
            {
                Delete(RowPath!);
                Delete($"pvp/{User}");
            }
        }
    }

    /// <summary>Null before the first result of a week.</summary>
    internal LeagueRow? LeagueRow { get => RowPath is { } path ? Read<LeagueRow>(path) : null; set => Write(RowPath!, value!); }

    string? RowPath => DuelWeek is { } week ? $"leagues/{week.league}/players/{User}" : null;

    /// <summary>This week, which begins now if it hasn't yet.</summary>
    internal DuelWeek BeginDuels()
    {
        if (DuelWeek is { } begun) return begun;
        var league = League.For(Record.stageInfo.GetTeamRank(), Now);
        return DuelWeek = new() { league = league.Id, group = league.Number, paid = LeaguePay.LastPayday(Now) };
    }
}

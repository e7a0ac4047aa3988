namespace LanternMarch.Services;

/// <summary>What is kept of a player's week in the ring, beside his row in the league.</summary>
sealed class DuelWeek
{
    const int LongMemory = 5;

    public string league = "";

    /// <summary>The league's number.</summary>
    public int group;

    /// <summary>The last reading of the list for which he was paid, in milliseconds since 1970.</summary>
    public long paid;

    /// <summary>The ids of those whom he met last.</summary>
    public List<string> met = [];

    internal void Remember(string id)
    {
        met.Add(id);
        if (met.Count > LongMemory) met.RemoveAt(0);
    }
}

// His duels.
sealed partial class Visit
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
        return DuelWeek = new() { league = league.Id, group = league.Number, paid = Reading.Before(Now) };
    }
}

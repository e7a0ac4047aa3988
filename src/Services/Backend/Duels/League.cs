using System.Text.Json;
using LanternMarch.Network;
using LanternMarch.Tables;

namespace LanternMarch.Services;

/// <summary>
/// A league for one week: those nearest in lantern rank to the player whom it is made for, as all stood on Sunday. Its number tells the week
/// and his rank, and so who belongs to it: nothing else is stored.
/// </summary>
readonly record struct League(int Number)
{
    const int Others = Ranking.LEAGUE_RANKING_NUM - 1, Ranks = 10_000;

    internal static League For(int rank, long now) => new(Week.At(now).Number * Ranks + Math.Min(rank, Ranks - 1));

    internal Week Week => new(Number / Ranks);

    /// <summary>Of those that the tables know.</summary>
    internal string Id => PvpLeagueInfo.GetLeagueID(Rank)!;

    int Rank => Number % Ranks;

    /// <summary>How the others stand at a moment of the week, the best first.</summary>
    internal List<Standing> At(long now, Company company)
    {
        var (start, rank) = (Week.Start, Rank);
        now = Math.Clamp(now, start, Week.End - 1);
        return
        [
            .. company.At(start).ToArray()
                .Where(who => who.Habits.LastSeenAt(start) > start - Week.Length) // the others have stopped playing
                .OrderBy(who => Math.Abs(who.At(start).Rank - rank)).ThenBy(who => who.Fate.For(start).Seed)
                .Take(Others).Select(who => who.At(now)).OrderByDescending(standing => standing.DuelPoints),
        ];
    }

    /// <summary>The place that so many points give him then.</summary>
    internal int PlaceOf(long points, long now, Company company) => 1 + At(now, company).Count(other => other.DuelPoints > points);
}

/// <summary>A line in a league's list.</summary>
sealed class LeagueRow : RankingData
{
    /// <summary>The league's number.</summary>
    public int group;

    internal static LeagueRow Of(Standing standing, League league)
    {
        var (won, drawn, lost) = standing.Duels;
        var row = new LeagueRow { group = league.Number };
        row.Set(standing.Who.Name, "", standing.DuelPoints, PacketJson.ToElement(new PvpRecord { win = won, draw = drawn, lose = lost }));
        return row;
    }
}

/// <summary>The lists of the leagues: "leagues/league3/players". The player's own row is stored.</summary>
sealed class Leagues(Lazy<Company> company) : IWorkedOut
{
    public JsonElement? Get(string path) => null;

    public IEnumerable<KeyValuePair<string, JsonElement>> Find(string collection, Query query)
    {
        if (!collection.StartsWith("leagues/", StringComparison.Ordinal) || query.Is is not (nameof(LeagueRow.group), int number)) return [];
        var league = new League(number);
        return league.At(ConvertJsTime.ToJsTime(Time.UtcNow), company.Value)
            .Select(standing => KeyValuePair.Create(standing.Who.Id, PacketJson.ToElement(LeagueRow.Of(standing, league))));
    }
}

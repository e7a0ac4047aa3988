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
            .. company.ListActiveAt(start)
                .OrderBy(who => Math.Abs(who.At(start).Rank - rank)).ThenBy(who => who.Fate.For(start).Seed)
                .Take(Others).Select(who => who.At(now)).OrderByDescending(standing => standing.DuelPoints),
        ];
    }

    /// <summary>The place that so many points give him then.</summary>
    internal int PlaceOf(long points, long now, Company company) => 1 + At(now, company).Count(other => other.DuelPoints > points);
}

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

    /// <summary>The id of its row in the table of leagues.</summary>
    internal string Id => PvpLeagueInfo.GetLeagueID(Rank)!;

    int Rank => Number % Ranks;

    /// <summary>How the others stand at a moment of the week, the best first.</summary>
    internal List<Standing> At(long now, Processions processions)
    {
        var (start, rank) = (Week.Start, Rank);
        now = Math.Clamp(now, start, Week.End - 1);
        return
        [
            .. processions.ListActiveAt(start)
                .OrderBy(who => Math.Abs(who.At(start).Rank - rank)).ThenBy(who => who.Chance.For(start).Seed)
                .Take(Others).Select(who => who.At(now)).OrderByDescending(standing => standing.DuelPoints),
        ];
    }

    /// <summary>The place that the player has at that moment with so many points.</summary>
    internal int PlaceOf(long points, long now, Processions processions) => 1 + At(now, processions).Count(other => other.DuelPoints > points);
}

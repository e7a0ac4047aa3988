/*
 * Lists the other members of a league on demand, whenever a collection under "leagues/" is queried
 * by group number. League works the members out from that number alone, and LeagueRow turns each
 * standing into a row, keyed by the member's id.
 */
using System.Text.Json;
using LanternMarch.Network;

namespace LanternMarch.Services;

/// <summary>The lists of the leagues: "leagues/league3/players". The player's own row is stored.</summary>
sealed class Leagues(Lazy<Processions> processions) : IComputedDocuments
{
    public JsonElement? Get(string path) => null;

    public IEnumerable<KeyValuePair<string, JsonElement>> Find(string collection, Query query)
    {
        // The group must be given as an int; anything else gets an empty list.
        if (!collection.StartsWith("leagues/", StringComparison.Ordinal) || query.Is is not (nameof(LeagueRow.group), int number)) return [];
        var league = new League(number);
        // League.At holds the time within the league's week, so a past league shows its last
        // millisecond.
        return league.At(ConvertJsTime.ToJsTime(Time.UtcNow), processions.Value)
            .Select(standing => KeyValuePair.Create(standing.Who.Id, PacketJson.ToElement(LeagueRow.Of(standing, league))));
    }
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

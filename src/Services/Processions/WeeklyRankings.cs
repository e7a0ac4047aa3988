using System.Text.Json;
using LanternMarch.Network;

namespace LanternMarch.Services;

/// <summary>
/// The weekly rankings: "ranks/stage.info" tells the season, "ranks/stage.2950/players" who stands there. A week that is over reads as it
/// did at its end. The player's rows are stored, all others computed.
/// </summary>
sealed class WeeklyRankings(Lazy<Processions> processions) : IComputedDocuments
{
    const string Root = "ranks/", Players = "players", Counters = "counters";

    static long Now => ConvertJsTime.ToJsTime(Time.UtcNow);

    /// <summary>The document of the player's own row.</summary>
    internal static string RowOf(RankingKind kind, long now, string user) => $"{Root}{kind}.{Week.At(now).Number}/{Players}/{user}";

    /// <summary>The document that counts him among the others.</summary>
    internal static string CounterOf(RankingKind kind, long now, string user) => $"{Root}{kind}.{Week.At(now).Number}/{Counters}/{user}";

    public JsonElement? Get(string path)
    {
        if (path.StartsWith(Root, StringComparison.Ordinal) && path.EndsWith(".info", StringComparison.Ordinal))
            return PacketJson.ToElement(new { sn = Week.At(Now).Number });
        return Read(path) is var (kind, week, list, id) && list == Players && processions.Value.Find(id) is { } procession
            && PointsOf(procession, kind, week, Now) is > 0 and var points
                ? ToRow(procession, points)
                : null;
    }

    public IEnumerable<KeyValuePair<string, JsonElement>> Find(string collection, Query query)
    {
        if (Read(collection) is not var (kind, week, list, _)) return [];
        var ranked = Rank(kind, week, Now);
        var wanted = query is { Highest: "point", Is: null, Above: null } ? query.Limit : int.MaxValue;
        return list == Counters
            ? [KeyValuePair.Create("all", PacketJson.ToElement(new { count = ranked.Count }))]
            : ranked.Take(wanted).Select(place => KeyValuePair.Create(place.Who.Id, ToRow(place.Who, place.Points)));
    }

    /// <summary>Everybody who did something of that kind in the week, the best first.</summary>
    List<(long Points, Procession Who)> Rank(RankingKind kind, Week week, long now)
    {
        var ranked = new List<(long Points, Procession Who)>();
        foreach (var procession in processions.Value.At(Math.Min(now, week.End)))
            if (PointsOf(procession, kind, week, now) is > 0 and var points) ranked.Add((points, procession));
        ranked.Sort(static (one, other) =>
            one.Points != other.Points ? other.Points.CompareTo(one.Points) : one.Who.Number.CompareTo(other.Who.Number));
        return ranked;
    }

    /// <summary>0 for who has no place. A stage counts once a rebirth has left it behind, as with the player.</summary>
    static long PointsOf(Procession procession, RankingKind kind, Week week, long now)
    {
        now = Math.Min(now, week.End - 1);
        if (now < week.Start || procession.Habits.LastSeenAt(now) < week.Start) return 0;
        var points = kind == RankingKind.pvpPoint
            ? procession.At(now).DuelPoints - Standing.FirstDuelPoints
            : procession.RebirthsAt(now) - procession.RebirthsAt(week.Start);
        if (kind == RankingKind.stage && points > 0) points = procession.BestStageAt(now);
        return points >= Ranking.GetMinPoint(kind) ? points : 0;
    }

    static JsonElement ToRow(Procession procession, long points) =>
        PacketJson.ToElement(new RankingData { title = procession.Name, point = points });

    /// <summary>Takes "ranks/stage.2950/players/id" apart. Null for any other path.</summary>
    static (RankingKind Kind, Week Week, string List, string Id)? Read(string path)
    {
        if (!path.StartsWith(Root, StringComparison.Ordinal)) return null;
        var parts = path.Split('/', '.');
        return parts.Length >= 4 && Enum.TryParse(parts[1], out RankingKind kind) && int.TryParse(parts[2], out var number)
            ? (kind, new(number), parts[3], parts.ElementAtOrDefault(4) ?? "")
            : null;
    }
}

/*
 * ClaimRanking chooses a routine by the request's kind: the pvp one first looks up the player's
 * league and group, the weekly one the current season. Each then reads the best players there and
 * lets Fill put them into the reply. Both are stepped by Run, which turns an exception into a
 * failed request. A player without a pvp place still gets an answer, with only kind and param set.
 */
using System.Text.Json;
using LanternMarch.Network.Packet;

namespace LanternMarch.Network;

public sealed partial class FirebaseServer
{
    const string Point = "point";

    IEnumerator<Wait> ClaimRanking(SentPacket packet, ClaimRankingReq req) =>
        PrimTools.ToEnum<RankingKind>(req.kind, ignoreCase: true) == RankingKind.pvp ? QueryPvp(packet, req) : QueryWeekly(packet, req);

    /// <summary>The ranking of the player's group within his league.</summary>
    IEnumerator<Wait> QueryPvp(SentPacket packet, ClaimRankingReq req)
    {
        var res = new ClaimRankingRes { kind = req.kind, param = req.param };
        var place = FirebaseDb.In.Get($"pvp/{UserId}");
        yield return Until(place);
        if (place.Result is { } mine)
        {
            var league = mine.GetProperty("league").GetString();
            var group = mine.GetProperty("group").GetInt32();
            var best = new Query { Is = ("group", group), Highest = Point, Limit = Ranking.LEAGUE_RANKING_NUM };
            var players = FirebaseDb.In.Find($"leagues/{league}/players", best);
            yield return Until(players);
            Fill(res, players.Result, new RankingPvpExt { league = league });
        }
        Answer(packet, res);
    }

    /// <summary>The best players of a week, and the estimated place of a player who is not among them.</summary>
    IEnumerator<Wait> QueryWeekly(SentPacket packet, ClaimRankingReq req)
    {
        var res = new ClaimRankingRes { kind = req.kind, param = req.param };
        var info = FirebaseDb.In.Get($"ranks/{req.kind}.info");
        yield return Until(info);
        // The parameter counts back from the current season: with sn 12 and param 1 the board is
        // that of season 11. Without an info document or its sn, the season is 0.
        var season = info.Result is { } now && now.TryGetProperty("sn", out var number) ? number.GetInt32() - req.param : 0;
        var board = $"ranks/{req.kind}.{season}";
        var own = FirebaseDb.In.Get($"{board}/players/{UserId}");
        var players = FirebaseDb.In.Find($"{board}/players", new() { Highest = Point, Limit = Ranking.WEEKLY_RANKING_NUM });
        // A board without counters gives -1, which EstimateMyRank receives as it is.
        var count = FirebaseDb.GetCount(board);
        yield return Until(own, players, count);

        var ext = new RankingWeeklyExt { mine = FirebaseDb.GetVal<RankingData>(own.Result) };
        Fill(res, players.Result, ext);
        // Estimates only if Fill looked for the player and didn't find him, he has an entry of his
        // own, and there is a last listed player to compare with.
        if (ext is { myIdx: < 0, mine: { } mine } && res.ranks is [.., var last])
        {
            var kind = PrimTools.ToEnum<RankingKind>(req.kind, ignoreCase: true);
            ext.myIdx = (int)Ranking.EstimateMyRank(kind, mine.point, last.point, count.Result);
            // Fill has already turned ext into JSON, so the changed index needs a second
            // conversion to reach the reply.
            res.ext = PacketJson.ToElement(ext);
        }
        Answer(packet, res);
    }

    void Fill(ClaimRankingRes res, IReadOnlyList<KeyValuePair<string, JsonElement>> players, RankingExt ext)
    {
        // With nobody listed, ranks and ext stay as the reply was made.
        if (players.Count == 0) return;
        res.ranks = [.. players.Select(player => FirebaseDb.GetVal<RankingData>(player.Value)!)];
        // Zero-based, in the order the query gave: 0 for the first player, -1 for one who isn't
        // listed, which QueryWeekly tests for.
        ext.myIdx = players.Select(player => player.Key).ToList().IndexOf(UserId);
        res.ext = PacketJson.ToElement(ext);
    }
}

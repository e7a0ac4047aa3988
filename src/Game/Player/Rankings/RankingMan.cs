using LanternMarch.Network.Packet;

namespace LanternMarch;

/// <summary>The rankings as this device last fetched them.</summary>
public sealed class RankingMan : SingletonMono<RankingMan>, ILoggable
{
    /// <summary>In milliseconds.</summary>
    public const long UPDATE_INTERVAL = 300_000;

    /// <summary>Rankings that were asked for while another request was under way.</summary>
    readonly List<(RankingKind kind, int param)> next = [];

    /// <summary><see cref="Ranks"/> is sent with each <see cref="Ranking"/> that was asked for.</summary>
    public enum Event { Ranks = 0 }

    public Messenger<Event> events { get; } = new();

    /// <summary>A reply is on its way.</summary>
    public bool waitingResponse { get; set; }

    public DicObj<Ranking> ranks { get; private set; } = LocalData.rank.rankingCache.ranks;

    public string LogPrefix() => Dbg.Prefix("Ranking");

    /// <summary>Takes over the rankings in the player's local file.</summary>
    public void Init() => ranks = LocalData.rank.rankingCache.ranks;

    public static string MakeKey(RankingKind kind, int param) => MakeKey(kind.ToString(), param);
    public static string MakeKey(string kind, int param) => $"{kind}.{param}";

    /// <summary>The ranking as last fetched, however old; null if it never was.</summary>
    public Ranking? GetRanking(RankingKind kind, int param) => ranks.Get(MakeKey(kind, param));

    /// <summary>Marks a ranking as out of date, so that the next request fetches it.</summary>
    public void ClearRanking(RankingKind kind, int param) => GetRanking(kind, param)?.SetNeedUpdate();

    /// <summary>Sends <see cref="Event.Ranks"/> with the ranking: at once (false), or after fetching it (true).</summary>
    public bool RequestRank(RankingKind kind, int param, bool forceUpdate)
    {
        if (waitingResponse)
        {
            if (!next.Contains((kind, param))) next.Add((kind, param));
            return true;
        }
        if (!forceUpdate && GetRanking(kind, param) is { } known && !known.NeedUpdate(UPDATE_INTERVAL))
        {
            events.Broadcast(Event.Ranks, known);
            return false;
        }
        waitingResponse = true;
        Client.In.ClaimRanking(kind, param)?.AddWaiter((_, _, res) => Receive((ClaimRankingRes)res!), isModal: false);
        return true;
    }

    void Receive(ClaimRankingRes res)
    {
        var ranking = new Ranking(res);
        ranks[MakeKey(res.kind, res.param)] = ranking;
        LocalData.rank.SaveAll();
        waitingResponse = false;
        events.Broadcast(Event.Ranks, ranking);
        while (!waitingResponse && next.Count > 0)
        {
            var (kind, param) = next[0];
            next.RemoveAt(0);
            RequestRank(kind, param, forceUpdate: false);
        }
    }
}

using System.Text.Json;

namespace LanternMarch.Network.Packet;

public sealed class ClaimRankingReq : ReqData
{
    /// <summary>The name of a <see cref="RankingKind"/>.</summary>
    public string kind = "";

    /// <summary>Of a weekly ranking, how many weeks ago.</summary>
    public int param;
}

public sealed class ClaimRankingRes : ResData
{
    public string kind = "";
    public int param;
    public List<RankingData>? ranks;

    /// <summary>A <see cref="RankingExt"/> of the ranking's own kind.</summary>
    public JsonElement? ext;

    public T? GetExtData<T>() where T : RankingExt =>
        ext is { ValueKind: JsonValueKind.Object } json ? json.Deserialize<T>(PacketJson.options) : null;
}

/// <summary>The player's own place.</summary>
public class RankingExt
{
    public enum MyRankState { NoRecord = 0, InRank = 1, OutOfRank = 2 }

    /// <summary>The index among the rows, or an estimate beyond them; below 0 if the player isn't ranked.</summary>
    public int myIdx = -1;

    public MyRankState GetMyRankState(int ranksCount) =>
        myIdx < 0 ? MyRankState.NoRecord : myIdx < ranksCount ? MyRankState.InRank : MyRankState.OutOfRank;
}

public sealed class RankingPvpExt : RankingExt
{
    public string? league;
}

public sealed class RankingWeeklyExt : RankingExt
{
    /// <summary>The player's own row.</summary>
    public RankingData? mine;
}

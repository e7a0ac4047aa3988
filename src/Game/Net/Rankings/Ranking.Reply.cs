using System.Text.Json;
using LanternMarch.Network.Packet;
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch;

public sealed partial class Ranking
{
    public Ranking()
    {
    }

    /// <summary>Made from a reply; one without rows gives an empty ranking.</summary>
    public Ranking(ClaimRankingRes res)
    {
        (kind, param, ts) = (res.kind, res.param, TimeSvr.NowJs);
        if (res is not { ranks: { Count: > 0 } rows, ext: { } ext }) return;
        this.ext = ext;
        list = [.. rows.Select(row => new RankingDisp(row, RankingDisp.NoRank))];
        var isPvp = kind == nameof(RankingKind.pvp);
        myData = isPvp ? PickMine(res.GetExtData<RankingPvpExt>()!, null) : PickMine(res.GetExtData<RankingWeeklyExt>()!);
        list.Sort(isPvp ? ComparePvp : CompareRankPoint);
        SetRankingReorder();
    }

    public static RankingKind ConvKind(string text) => PrimTools.ToEnum<RankingKind>(text, ignoreCase: true);

    public bool IsEmpty() => list is not { Count: > 0 };

    /// <summary>Older than so many milliseconds, of a week that is over, or from a clock that ran ahead.</summary>
    public bool NeedUpdate(long interval) => Math.Abs(TimeSvr.NowJs - ts) > interval
        || TimeTools.IsNextWeekUTC(ts, TimeSvr.NowJs, DayOfWeek.Sunday, TimeTools.UTC_MIDNIGHT_KR);

    public void SetNeedUpdate() => ts = 0;

    /// <summary>Whether that row is the player's own. No two teams have one name.</summary>
    public bool IsMine(RankingDisp row) => myData != null && row.rank == myData.rank && row.title == myData.title;

    /// <summary>The league that it ranks, else the player's; null if he belongs to none.</summary>
    public string? GetPvpLeague() => ext is { ValueKind: JsonValueKind.Object } json && json.TryGetProperty("league", out var league)
        ? league.GetString()
        : PvpLeagueInfo.GetLeagueID(UserDataMan.data.stageInfo.GetTeamRank());

    RankingDisp? PickMine(RankingWeeklyExt ext) => PickMine(ext, ext.mine == null ? null : new(ext.mine, ext.myIdx));

    RankingDisp? PickMine(RankingExt ext, RankingDisp? below) => ext.GetMyRankState(list.Count) switch
    {
        RankingExt.MyRankState.NoRecord => null,
        RankingExt.MyRankState.InRank => list[ext.myIdx],
        _ => below ?? new(),
    };

    static int CompareRankPoint(RankingDisp one, RankingDisp other) => other.point.CompareTo(one.point);

    /// <summary>Among equals, who won more, then who lost less, then who drew less.</summary>
    static int ComparePvp(RankingDisp one, RankingDisp other)
    {
        var (mine, his) = (one.ExtractPvpRecord() ?? new(), other.ExtractPvpRecord() ?? new());
        return (other.point, his.win, mine.lose, mine.draw).CompareTo((one.point, mine.win, his.lose, his.draw));
    }

    /// <summary>Numbers the rows. Equal points share a place.</summary>
    void SetRankingReorder()
    {
        for (var i = 0; i < list.Count; i++) list[i].rank = i > 0 && list[i].point == list[i - 1].point ? list[i - 1].rank : i + 1;
    }
}

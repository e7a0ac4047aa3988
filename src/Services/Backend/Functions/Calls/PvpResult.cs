using LanternMarch.Network.Packet;
using LanternMarch.Tables;

namespace LanternMarch.Services;

/// <summary>What a duel brings.</summary>
static class PvpResult
{
    internal static PvpResultRes Run(Visit visit, PvpResultReq req)
    {
        var (record, result) = (visit.Record, PrimTools.ToEnum<PvpResultType>(req.result, ignoreCase: false));
        record.playInfo.pvpWinStack = result == PvpResultType.win ? record.playInfo.pvpWinStack + 1 : 0;
        record.playInfo.pvpRankPoint += DuelPoints.Of(result, record.playInfo.pvpWinStack);
        var row = PvpSingleReward.Get(req.result)!;
        foreach (var box in (string[])[row.itemBox, row.jewelBox]) record.boxes.AddVal(box, 1);
        return new()
        {
            point = record.playInfo.pvpRankPoint, winStack = record.playInfo.pvpWinStack, itemBox = row.itemBox, jewelBox = row.jewelBox,
        };
    }
}

using LanternMarch.Network.Packet;
using LanternMarch.Tables;

namespace LanternMarch.Services;

/// <summary>A cleared level of the dungeon: the weapons that waited in it, a box, and whetstones.</summary>
static class DunResult
{
    internal static DunResultRes Run(FunctionCall call, DunResultReq req)
    {
        var record = call.Record;
        // With 12 as the next level, a claimed 50 counts as 12, and box and stones follow that. It
        // must be read before maxLv is raised below.
        var lv = Math.Clamp(req.lv, 1, record.dungeon.GetNextLv());
        FunctionCall.Compare("the dungeon's level", req.lv, lv);

        call.UseTicket(TicketKind.dun);
        record.dungeon.maxLv = Math.Max(record.dungeon.maxLv, lv);
        DungeonRewards.Take(record);
        var box = Dun.GetAdditionalBox(lv);
        if (box != null) record.boxes.AddVal(box, 1);
        // The + 1 lets the larger figure be drawn too; a level without exactly two figures gives
        // 0.
        var stones = Dun.Get(lv) is { stones: [var fewest, var most] } ? Rands.RangeEx(fewest, most + 1) : 0;
        record.bigset.stone += stones;
        return new() { itemBox = box, stoneCnt = stones };
    }
}

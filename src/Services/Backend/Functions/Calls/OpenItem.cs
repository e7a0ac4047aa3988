using LanternMarch.Network.Packet;

namespace LanternMarch.Services;

/// <summary>Opens boxes: some of one kind, or all there are.</summary>
static class OpenItem
{
    internal static OpenItemRes Run(Visit visit, OpenItemReq req)
    {
        var record = visit.Record;
        var opened = req.box == null ? new DicInt(record.boxes) : new DicInt { [req.box] = CountOf(visit, req.box, req.count) };
        var unpacked = new RewardBox();
        foreach (var (box, count) in opened)
        {
            record.boxes.Remove(box, count);
            unpacked.Unpack(box, count, visit.Fighters);
        }
        unpacked.ToUserData(record, visit.Now);
        return new() { unpacked = unpacked, box = req.box, count = req.box == null ? null : opened[req.box] };
    }

    static int CountOf(Visit visit, string box, int? wanted)
    {
        var owned = visit.Record.boxes.Get(box);
        var count = Math.Clamp(wanted ?? owned, 0, owned);
        Visit.Compare($"the number of boxes {box}", wanted ?? owned, count);
        return count;
    }
}

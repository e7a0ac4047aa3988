using LanternMarch.Network.Packet;

namespace LanternMarch.Services;

/// <summary>Opens boxes: some of one kind, or all there are.</summary>
static class OpenItem
{
    internal static OpenItemRes Run(Visit visit, OpenItemReq req)
    {
        var record = visit.Record;
        var opened = req.box == null ? new DicInt(record.boxes) : new DicInt { [req.box] = CountOf(visit, req.box, req.count ?? 1) };
        var unpacked = new RewardBox();
        foreach (var (box, count) in opened)
        {
            record.boxes.Remove(box, count);
            unpacked.Unpack(box, count, visit.Joined);
        }
        unpacked.ToUserData(record, visit.Now);
        return new() { unpacked = unpacked, box = req.box, count = req.box == null ? null : opened[req.box] };
    }

    static int CountOf(Visit visit, string box, int wanted)
    {
        var count = Math.Clamp(wanted, 0, visit.Record.boxes.Get(box));
        Visit.Compare($"the number of boxes {box}", wanted, count);
        return count;
    }
}

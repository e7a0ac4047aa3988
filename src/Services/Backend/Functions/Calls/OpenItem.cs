/*
 * Takes boxes out of the record, unpacks them all into one RewardBox and adds that to the record
 * at the end.
 */
using LanternMarch.Network.Packet;

namespace LanternMarch.Services;

/// <summary>Opens boxes: some of one kind, or all there are.</summary>
static class OpenItem
{
    internal static OpenItemRes Run(FunctionCall call, OpenItemReq req)
    {
        var record = call.Record;
        // A dictionary apart from record.boxes, since the loop removes from that one.
        var opened = req.box == null ? new DicInt(record.boxes) : new DicInt { [req.box] = CountOf(call, req.box, req.count) };
        var unpacked = new RewardBox();
        foreach (var (box, count) in opened)
        {
            record.boxes.Remove(box, count);
            unpacked.Unpack(box, count, call.Fighters);
        }
        unpacked.ToUserData(record, call.Now);
        return new() { unpacked = unpacked, box = req.box, count = req.box == null ? null : opened[req.box] };
    }

    static int CountOf(FunctionCall call, string box, int? wanted)
    {
        var owned = call.Record.boxes.Get(box);
        // Without a count all are opened; 10 wanted of 4 owned gives 4, and a negative count 0.
        var count = Math.Clamp(wanted ?? owned, 0, owned);
        FunctionCall.Compare($"the number of boxes {box}", wanted ?? owned, count);
        return count;
    }
}

using LanternMarch.Network.Packet;
using LanternMarch.Tables;
using static LanternMarch.CondiInfo.ValueType;

namespace LanternMarch;

public sealed partial class Client
{
    /// <summary>Opens boxes: all, unless a kind or a number of it is told. The backend draws what lies in them.</summary>
    public SentPacket? OpenItem(string? itemID, int? count)
    {
        var hints = new HashSet<string>();
        foreach (var box in itemID == null ? Record.boxes.Keys.ToList() : [itemID]) ItemBox.GetRefUserDatas(hints, box, fromBoxes: true);
        return Send<OpenItemRes>(PID.OpenItem, new OpenItemReq { box = itemID, count = count, hints = hints }, OnOpenItem);
    }

    static void OnOpenItem(OpenItemRes res)
    {
        var opened = res.box == null ? Record.boxes.Values.Sum() : res.count ?? 0;
        // First, as there may be boxes in boxes.
        if (res.box == null) Record.boxes.Clear();
        else Record.boxes.Remove(res.box, opened);
        Receive(res.unpacked, res.now);
        CondiMan.BroadCast(ConditionKind.inventory, 0, null, add, opened);
    }
}

using LanternMarch.Network.Packet;
using LanternMarch.Tables;
using static LanternMarch.CondiInfo.ValueType;

namespace LanternMarch;

public sealed partial class Client
{
    /// <summary>Opens boxes: all, or only those of a kind, or only some of them. The backend draws their contents.</summary>
    public SentPacket? OpenItem(string? itemID, int? count)
    {
        var hints = new HashSet<string>();
        foreach (var box in itemID == null ? Record.boxes.Keys.ToList() : [itemID]) ItemBox.GetRefUserDatas(hints, box, fromBoxes: true);
        return Send<OpenItemRes>(PID.OpenItem, new OpenItemReq { box = itemID, count = count, hints = hints }, OnOpenItem);
    }

    static void OnOpenItem(OpenItemRes res)
    {
        var opened = res.box == null ? Record.boxes.Values.Sum() : res.count ?? 0;
        // Before the contents are added, as there may be boxes among them.
        if (res.box == null) Record.boxes.Clear();
        else Record.boxes.Remove(res.box, opened);
        Receive(res.unpacked, res.now);
        CondiMan.BroadCast(ConditionKind.inventory, 0, null, add, opened);
    }
}

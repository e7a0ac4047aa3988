using LanternMarch.Network;
using LanternMarch.Network.Packet;
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.UIBoxes;

/// <summary>The boxes that the march brought home, to be opened one by one, kind by kind or all together.</summary>
public sealed partial class Pop_Inventory : UIObject
{
    const float SecondsForOne = 0.5f, SecondsForAll = 3;

    List<string> boxes = [];
    string? chosen;
    bool isOpening;
    Pop_InventoryLoading? loading;
    RewardBox? unpacked;

    static DicInt Owned => UserDataMan.data.boxes;

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        Hear(Constant.EVENT.REFRESH_UI_INVENTORY, Refresh);
        Choose(null);
        Refresh();
    }

    public override void OnClose()
    {
        StopWaiting();
        base.OnClose();
    }

    void Refresh()
    {
        if (isOpening) return;
        boxes = [.. Owned.Keys];
        ItemBox.SortBoxListWithPrority(boxes);
        ShowBoxes();
        // The march may bring another one while the player chooses.
        Choose(boxes.Find(box => box == chosen));
    }

    /// <summary>Without an id, opens everything.</summary>
    void OpenBoxes(string? boxID, int? count)
    {
        if (isOpening || Owned.Count == 0) return;
        Choose(null);
        (isOpening, unpacked) = (true, null);
        Item_Slot[] opened = [.. Slots.Where(slot => boxID == null ? slot.itemBoxID != null : slot.itemBoxID == boxID)];
        loading = (Pop_InventoryLoading?)UIID.Pop_InventoryLoading.Open(boxID ?? boxes[0]);
        StartRoutine(WaitOpenDisplayCo(opened, count));
        Logic_Network.In.RequestOpenItem(boxID, count, OnOpenComplete);
    }

    void OnOpenComplete(long pn, int code, ResData? data)
    {
        ServerMan.In.RemoveListener(PID.OpenItem, OnOpenComplete);
        unpacked = ((OpenItemRes)data!).unpacked;
    }

    /// <summary>Counts down, waits for the reply if that takes longer, lets the box burst, and shows what came out.</summary>
    IEnumerator<Wait> WaitOpenDisplayCo(Item_Slot[] opened, int? count)
    {
        var seconds = Math.Min(SecondsForOne, SecondsForAll / opened.Length);
        foreach (var slot in opened)
        {
            slot.CountDownAniCo(count, seconds);
            yield return Wait.Seconds(seconds);
        }
        yield return Wait.For(() => unpacked != null);
        loading?.Burst();
        yield return Wait.Seconds(Pop_InventoryLoading.BurstSeconds);
        isOpening = false;
        StopWaiting();
        Refresh();
        ShowSpoils();
    }

    /// <summary>Hides this window meanwhile: two windows of nearly one size would lie askew on each other.</summary>
    void ShowSpoils()
    {
        if (UIID.Pop_GetItems.Open(unpacked) is not { } spoils) return;
        opacity.Value = 0;
        spoils.onCloseOnce += () => opacity.Value = 1;
    }

    void StopWaiting()
    {
        ServerMan.In.RemoveListener(PID.OpenItem, OnOpenComplete);
        loading?.Close();
        loading = null;
    }
}

/*
 * Shows the expedition's map with its markers, the counts of teams and the button for other ways.
 * All of it is drawn by refreshUI from one Data object, which comes from OnOpen at first and from
 * the followed source later. The clicks read their actions from _data, so they use those that came
 * last.
 */
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;
using static LanternMarch.UIData.SoulExpedition;
using static LanternMarch.UIData.SoulExpedition.Data;
using Slot = LanternMarch.UIData.SoulExpedition.Data.Slot;

namespace LanternMarch.UIExpedition;

/// <summary>The map: hells that a team can be sent to, that it walks through, or that it is back from.</summary>
public sealed class SoulExpedition : UIObject
{
    const int Hells = 27;

    CurrencyPill jewels;
    Row counts;
    Grid map;
    TextButton refresh;
    /// <summary>
    /// Starts as an empty object, so that a click before the first refresh finds no action instead
    /// of a null.
    /// </summary>
    Data _data = new();

    protected override void Build() => this.With(Page("dungeon",
        Header("dungeon", Say(1014170), Close, jewels = CurrencyPill("jewel", more: () => _data.onAddJewel?.Invoke())),
        counts = Row(gap: 12).At(Align.TopLeft, 24, 88),
        map = Grid(columns: 9, cell: 120, gap: 16).At(Align.Centre, 0, -14),
        refresh = PrimaryButton("", OnClickRefresh).Size(280, 64).At(Align.BottomRight, 24, 20)));

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        Follow(UIData.SoulExpedition.In, refreshUI);
        refreshUI(new()
        {
            isFree = true, jewel = 90, refreshCost = 100, runningCount = 1, waitingCount = 2, completeCount = 1,
            slots = [.. Enumerable.Range(0, Hells).Select(static i => new Slot
            {
                id = "1", index = i, hellStatus = Status.running, hellLv = Rands.Range(1, 5),
            })],
        });
    }

    void refreshUI(Data data)
    {
        _data = data;
        jewels.Amount = $"{data.jewel}";
        // With adds to the row, so without this each refresh would append three more chips.
        counts.Object.DestroyChildren();
        counts.With(
            AmountChip("sleep", $"{data.waitingCount}"), AmountChip("speed_1", $"{data.runningCount}"), AmountChip("quest", $"{data.completeCount}"));
        var isPaid = !data.isFree;
        refresh.Text = Say("Other ways", "다른 길 찾기") + (isPaid ? $"  {data.refreshCost}" : "");
        (refresh.Icon, refresh.LooksOff) = (isPaid ? Sprite("icon_jewel") : null, isPaid && data.jewel < data.refreshCost);
        map.Show(data.slots ?? [], static (Dungeon marker, Slot slot) =>
            marker.SetData(slot.index, slot.hellLv, slot.hellStatus, slot.onDetail).Appear(!slot.isClosed));
    }

    void OnClickRefresh()
    {
        UIID.Pop_SoulExpeditionRefresh.Open();
        _data.onRefresh?.Invoke();
    }
}

/*
 * Shows a single altar in a popup and raises it through a callback in its data. OnOpen hands
 * refreshUI to the UIData source and then draws a first set of values. Every refresh replaces
 * _data and redraws all that depends on it, so OnClickLevelUp calls the callback that belongs to
 * what is on screen. The button is there only while no reason for refusal is found.
 */
using System.Numerics;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;
using static LanternMarch.UIData.HellAltarConfirm;

namespace LanternMarch.UIAltar;

/// <summary>One altar: its offering, now and next, and the button that raises it.</summary>
public sealed class HelllAltarConfirm : UIObject
{
    PopupFrame frame;
    CurrencyPill tmpHellCoin;
    ItemSlot item;
    Image arrow;
    Label itemName, tmpItemCount, tmpCurLevel, tmpNextLevel, refusal;
    Bar fill;
    TextButton levelUp;
    /// <summary>
    /// Starts as an empty object, so a click has something to read even before the first refresh.
    /// </summary>
    Data _data = new();

    protected override void Build() => this.With(Veil(), frame = PopupFrame("", "rebirth", Close).Width(720).With(
        tmpHellCoin = CurrencyPill("hellCoin"),
        item = ItemSlot(100).With(arrow = RisingArrow(26).At(Align.TopRight, -5, -7)),
        Row(gap: 12).With(itemName = Label("", Theme.Text), tmpItemCount = Label("", Theme.Text)),
        fill = Bar("progress", 0, 220),
        Row(gap: 24).With(tmpCurLevel = Label("", Theme.Heading), Ornament("chevron"), tmpNextLevel = Label("", Theme.Heading.In(Theme.Jade))),
        levelUp = PriceButton("", "hellCoin", OnClickLevelUp).Size(208, 56),
        refusal = Label("", Theme.Text.In(Theme.Mist))));

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        Follow(UIData.HellAltarConfirm.In, refreshUI);
        // Both items and coins fall short here, 10 of 20 and 10 of 100; the items are tested
        // first, so the refusal is 1013030 and the bar stands at half.
        refreshUI(new()
        {
            cost = 100, currnetLevel = 1, hellCoin = 10, curAmount = 100, nextAmount = 200, strEffect = "효과1", strItemName = "무슨제물",
            strTitle = "무슨무슨제단", unit = "개", curCount = 10, needCount = 20,
            spItem = World.Current.Content.Sprites.Find("icon/sac_candle"),
        });
    }

    void refreshUI(Data data)
    {
        _data = data;
        item.Show(data.spItem, 1);
        tmpHellCoin.Amount = data.hellCoin.ToString();
        (frame.Title.Text, itemName.Text, tmpItemCount.Text) = (data.strTitle, data.strItemName, $"{data.curCount}/{data.needCount}");
        // The cast keeps the fraction, since whole numbers would give 0 for 10/20. The test avoids
        // dividing by zero.
        fill.Value = data.needCount > 0 ? (float)data.curCount / data.needCount : 0;
        tmpCurLevel.Text = $"{data.currnetLevel}{Say(1013060)}  {data.strEffect} {data.curAmount}{data.unit}";
        // At the highest level a text takes the place of the next number, and the same text serves
        // as the refusal below.
        var next = data.isMax ? Say(1013070) : $"{data.currnetLevel + 1}{Say(1013060)}";
        tmpNextLevel.Text = $"{next}  {data.strEffect} {data.nextAmount}{data.unit}";
        levelUp.Text = data.cost.ToString();
        // The first reason that holds wins: highest level, then items, then coins. A need of 0 is
        // no obstacle here.
        var reason = data.isMax ? 1013070 : data.curCount < data.needCount ? 1013030 : data.hellCoin < data.cost ? 1013040 : 0;
        arrow.Appear(reason == 0);
        levelUp.Appear(reason == 0);
        // Appear's result decides whether the text is written, so a hidden label keeps its old
        // one.
        if (refusal.Appear(reason > 0)) refusal.Text = Say(reason);
    }

    /// <summary>
    /// The item is punched whether or not the data brings a callback.
    /// </summary>
    public void OnClickLevelUp()
    {
        item.Object.Punch(new Vector3(0.12f, 0.12f, 0), 0.25f);
        _data.onLevelUp?.Invoke();
    }
}

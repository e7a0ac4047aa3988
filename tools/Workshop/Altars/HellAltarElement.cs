/*
 * Draws one altar as a row and passes on a press of its button. SetData copies the slot into the
 * labels, works out the reason for a refusal and lets ShowRise switch the row between its two
 * looks. It also keeps the slot's index and callback, which OnLevelUp uses later, so a row that is
 * filled again reports its newest altar.
 */
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;
using Slot = LanternMarch.UIData.HellAltar.Data.Slot;

namespace LanternMarch.UIAltar;

/// <summary>An altar: what it takes, what it gives, and its price or why it can't rise.</summary>
public sealed class HellAltarElement : Component
{
    Image ground, arrow;
    ItemSlot item;
    Label title, explain, effect, tmpPercent, tmpLevel, tmpCurrentCount, refusal;
    Bar fill;
    TextButton levelUp;
    int index;
    Action<int>? onLevelUp;

    protected override void Build() => this.Size(1180, 136).With(
        ground = RowFrame().Fill(),
        item = ItemSlot(100).At(Align.Left, 20),
        arrow = RisingArrow(26).At(Align.TopLeft, 98, 12),
        Row(gap: 16).At(Align.TopLeft, 140, 16).With(title = Label("", Theme.Heading), tmpLevel = Label("", Theme.Text.In(Theme.Lantern))),
        explain = Label("", Theme.Body).At(Align.TopLeft, 140, 50),
        Row(gap: 12).At(Align.TopLeft, 140, 84).With(
            effect = Label("", Theme.Text.In(Theme.Jade)), tmpPercent = Label("", Theme.Text.In(Theme.Jade))),
        fill = Bar("progress", 0, 180).At(Align.Right, 250, -14),
        tmpCurrentCount = Label("", Theme.Small).At(Align.Right, 250, 12),
        levelUp = PriceButton("", "hellCoin", OnLevelUp).Size(190, 56).At(Align.Right, 24),
        refusal = Label("", Theme.Text.In(Theme.Mist)).Width(200).At(Align.Right, 24).Aligned(Align.Top));

    public void SetData(Slot altar, BigNum hellCoins)
    {
        (index, onLevelUp) = (altar.index, altar.onLevelUp);
        (title.Text, explain.Text, effect.Text) = (altar.title, altar.explain, altar.effect);
        (tmpLevel.Text, tmpPercent.Text) = ($"{altar.level}Lv", $"+ {altar.percent} %");
        (levelUp.Text, tmpCurrentCount.Text) = (altar.cost.ToString(), $"{altar.itemCount}/{altar.itemCost}");
        // False only when the altar neither holds nor needs items, as with 0/0.
        var takesItems = altar.itemCount > 0 || altar.itemCost > 0;
        // An altar that needs nothing has nothing to fill.
        fill.Value = altar.itemCost > 0 ? (float)altar.itemCount / altar.itemCost : 0;
        item.Show(altar.itemSprite, 1);
        item.Art.Colour = takesItems ? Colour.White : Theme.Ink;
        // Items are judged before coins, and 0 means that the altar can rise. With 100 coins, 4/3
        // items at a cost of 100 gives 0, and 6/5 at 150 gives 1013040; 0/2 gives 1013030 whatever
        // the cost. An altar with items that needs none is judged by its cost alone.
        var reason = !takesItems || altar.itemCount < altar.itemCost ? 1013030 : altar.cost > hellCoins ? 1013040 : 0;
        ShowRise(canRise: reason == 0);
        if (reason > 0) refusal.Text = Say(reason);
    }

    /// <summary>
    /// Button and refusal share the same place at the right edge, so exactly one of them may
    /// appear.
    /// </summary>
    void ShowRise(bool canRise)
    {
        ground.Sprite = Sprite(canRise ? "list_row_on" : "list_row");
        arrow.Appear(canRise);
        levelUp.Appear(canRise);
        refusal.Appear(!canRise);
    }

    /// <summary>
    /// A slot without a callback makes the press do nothing.
    /// </summary>
    public void OnLevelUp() => onLevelUp?.Invoke(index);
}

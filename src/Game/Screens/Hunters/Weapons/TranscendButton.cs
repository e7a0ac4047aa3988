/*
 * Shows a star and up to two prices on one button. Offer sets the texts and whether the button can
 * be pressed, while the override of Show colours them to match the state of the button.
 */
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.UIHunters;

/// <summary>Lifts a weapon to a star, and says what that costs: star whetstones, and below the highest level jewels too.</summary>
sealed class TranscendButton : PlateButton
{
    Label star, stones, jewels;
    Image stone, jewel;
    Row stonePrice, jewelPrice;

    protected override void Build()
    {
        base.Build();
        this.With(Row(gap: 24, Align.Centre).Fill(16, 0, 16, 4).With(
            star = Label("", Theme.Heading),
            stonePrice = Row(gap: 10).With(stone = Kit.Icon("stoneCw", 36), stones = Label("", Theme.Heading)),
            jewelPrice = Row(gap: 10).With(jewel = Kit.Icon("jewel", 36), jewels = Label("", Theme.Heading))));
    }

    /// <summary>
    /// The parameters hide the labels of the same names, hence "this" before each label.
    /// </summary>
    internal void Offer(string star, BigNum stones, BigNum jewels, bool isOn)
    {
        (this.star.Text, Interactable) = (star, isOn);
        // A price of zero hides its icon and number together, and its text is left as it was.
        if (stonePrice.Appear(stones > 0)) this.stones.Text = $"{stones}";
        if (jewelPrice.Appear(jewels > 0)) this.jewels.Text = jewels.InFull();
    }

    protected override void Show(Colour ink, bool isOff)
    {
        star.Colour = stones.Colour = jewels.Colour = ink;
        stone.IsGrey = jewel.IsGrey = isOff;
    }
}

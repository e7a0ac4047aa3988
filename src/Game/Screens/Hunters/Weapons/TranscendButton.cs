using LanternMarch.UI;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.UIHunters;

/// <summary>Lifts a weapon to a star, and says what that costs: star whetstones, and below the highest level jewels too.</summary>
sealed class TranscendButton : PlateButton
{
    Label star, stones, jewels;
    Image stone, jewel;

    protected override void Build()
    {
        base.Build();
        this.With(Row(gap: 10, Align.Centre).Fill(16, 0, 16, 4).With(
            star = Label("", Theme.Heading), Area().Width(8),
            stone = Kit.Icon("stoneCw", 36), stones = Label("", Theme.Heading), Area().Width(4),
            jewel = Kit.Icon("jewel", 36), jewels = Label("", Theme.Heading)));
    }

    internal void Offer(string star, BigNum stones, BigNum jewels, bool isOn)
    {
        (this.star.Text, Interactable) = (star, isOn);
        Show(stone, this.stones, stones);
        Show(jewel, this.jewels, jewels);

        static void Show(Image icon, Label amount, BigNum cost)
        {
            icon.Object.SetActive(cost > 0);
            amount.Text = cost > 0 ? $"{cost}" : "";
        }
    }

    protected override void Show(Colour ink, bool isOff)
    {
        star.Colour = stones.Colour = jewels.Colour = ink;
        stone.IsGrey = jewel.IsGrey = isOff;
    }
}

using LanternMarch.UI;
using LanternMarch.UIData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIShop;

/// <summary>Buys what is offered. While the player can't, it is off, and says why unless he is only short of money.</summary>
public sealed class BuyButton : PlateButton
{
    Row deal;
    Image icon;
    Label does, price, obstacle;
    Countdown wait;

    public event Action? Bought;

    /// <summary>It only opens the popup that sells the thing, so the player can press it without the money, too.</summary>
    public bool OpensPopup { get; set; }

    /// <summary>Says over the price what it does, where one thing is sold in several ways.</summary>
    public string Does
    {
        set
        {
            does.Text = value;
            does.Appear(value != "");
        }
    }

    protected override void Build()
    {
        base.Build();
        this.With(
            deal = Row(gap: 8, Align.Centre).Fill(20, 0, 20, 4).With(
                icon = Picture(null, 32),
                Column(align: Align.Left).With(
                    does = Label("", Theme.Small).OneLine().Hidden(),
                    price = Label("", Theme.Heading).OneLine(smallest: 14))),
            obstacle = Label("", Theme.Text).Fill(8, 0, 8, 4).Aligned(Align.Centre),
            wait = Countdown(default, Theme.Small).Fill(8, 0, 8, 4));
        (wait.SaysLeft, wait.Label.Align) = (true, Align.Centre);
        wait.Ended += static () => Logic_Network.Tell(Constant.EVENT.REFRESH_SCROLLVIEW);
        Clicked += () => Bought?.Invoke();
    }

    public void Show(Offer offer, bool isLit = false)
    {
        (price.Text, obstacle.Text, icon.Sprite) = (offer.priceStr, offer.obstacle, offer.priceIcon);
        icon.Object.SetActive(offer.priceIcon != null);
        deal.Object.SetActive(offer.obstacle == "");
        obstacle.Object.SetActive(offer.obstacle != "" && offer.returns == null);
        wait.Object.SetActive(offer.returns != null);
        if (offer.returns is { } end) wait.End = end;
        Interactable = OpensPopup ? offer.obstacle == "" : offer.isOpen;
        Kind = isLit && offer.isOpen ? ButtonKind.Primary : ButtonKind.Price;
    }

    protected override void Show(Colour ink, bool isOff) =>
        (does.Colour, price.Colour, obstacle.Colour, wait.Label.Colour, icon.IsGrey) = (ink, ink, ink, ink, isOff);
}

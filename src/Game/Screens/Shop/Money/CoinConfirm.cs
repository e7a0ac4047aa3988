/*
 * Asks before coins are spent on a box. OnOpen follows CoinPackConfirm's model, and Refresh shows
 * name, explanation, icon and price. From here the player can look into the box, or buy it, which
 * also closes the popup.
 */
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIShop;

/// <summary>Asks whether the player wants to spend coins, and explains what he gets.</summary>
public sealed class CoinConfirm : UIObject
{
    /// <summary>
    /// The detail button and OnBuy read this when pressed, so they act on the Data of the latest
    /// Refresh.
    /// </summary>
    UIData.CoinPackConfirm.Data _data;
    PopupFrame frame;
    Label txtExplain;
    ItemSlot imgItemIcon;
    BuyButton buy;

    protected override void Build()
    {
        this.With(frame = PopupFrame("", "shop", Close).With(
            imgItemIcon = ItemSlot(128),
            txtExplain = Label("", Theme.Body),
            SecondaryButton(Say("What may come out", "무엇이 나올까"), () => _data.onDetail()).Size(232, 48),
            buy = Part<BuyButton>().Size(232, 64)));
        buy.Bought += OnBuy;
    }

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        Follow(UIData.CoinPackConfirm.In, Refresh, param);
    }

    /// <summary>
    /// The model picks the explanation: one text for a box that belongs to a hunter, another for
    /// the rest.
    /// </summary>
    void Refresh(UIData.CoinPackConfirm.Data data)
    {
        _data = data;
        (frame.Title.Text, txtExplain.Text) = (data.product.name, data.explain);
        imgItemIcon.Show(data.icon, 1);
        imgItemIcon.Corner = "x1";
        buy.Show(data.product.offer, isLit: true);
    }

    void OnBuy()
    {
        _data.product.Buy();
        Close();
    }
}

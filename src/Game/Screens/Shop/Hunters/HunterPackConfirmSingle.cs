/*
 * Sells a package that holds a single hunter. OnOpen follows the model, Refresh shows portrait,
 * words, limit and price, and a press on the price runs the model's onBuy and closes the popup.
 */
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIShop;

/// <summary>Asks whether a hunter shall join for his price.</summary>
public sealed class HunterPackConfirmSingle : UIObject
{
    UIData.HunterPackConfirmSingle.Data _data;
    Image imgIcon;
    HunterWords words;
    Label buyLimit;
    BuyButton btnBuy;

    protected override void Build()
    {
        this.With(PopupFrame(Say("A new companion", "새 동료"), "hunters", Close).With(Row(gap: 32).Padding(16, 0, 16, 0).With(
            imgIcon = Picture(null, 300),
            Column(gap: 20).With(
                words = Part<HunterWords>(),
                buyLimit = Label("", Theme.Small),
                btnBuy = Part<BuyButton>().Size(232, 64)))));
        // Belongs here and not in Refresh, where each refresh would add one more call of OnBuy per
        // press.
        btnBuy.Bought += OnBuy;
    }

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        Follow(UIData.HunterPackConfirmSingle.In, Refresh, param);
    }

    void Refresh(UIData.HunterPackConfirmSingle.Data data)
    {
        _data = data;
        buyLimit.Text = data.product.limitText;
        imgIcon.Sprite = data.hunter.portrait;
        words.Show(data.hunter);
        btnBuy.Show(data.product.offer, isLit: true);
    }

    void OnBuy()
    {
        // The model's onBuy checks canPay itself; the popup closes whether or not it bought.
        _data.onBuy();
        Close();
    }
}

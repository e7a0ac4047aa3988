/*
 * Tells the player that jewels are short, and opens the shop at its jewels before closing itself.
 */
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIShop;

/// <summary>Opens wherever jewels are short, and leads to more.</summary>
public sealed class Pop_NotEnoughJewel : UIObject
{
    protected override void Build() => this.With(
        PopupFrame(Say("Not enough jewels", "보석이 모자라요"), "jewel", Close).With(
            Label(Say("The merchant has some left. He always has.", "야시장에는 남아 있어요. 늘 그래요."), Theme.Speech),
            PrimaryButton(Say("To the night market", "야시장으로"), OnClickShopBtn).Size(280, 64)));

    void OnClickShopBtn()
    {
        // The kind alone is enough here, whereas a hunter's offers are opened with his id as well.
        UIID.Pop_Shop.Open(new UIData.Shop.OpenData(UIData.Shop.ShopKind.jewel));
        Close();
    }
}

using LanternMarch.Tables;

namespace LanternMarch.UIData;

/// <summary>Large pictures of the boxes that the shop sells.</summary>
static class LargeBox
{
    const string Opened = "_Open";

    /// <summary>The merchant's own two boxes are told apart by their price: bone coins or jewels.</summary>
    internal static Sprite? Of(Tables.Shop.Data product, bool isOpen = false)
    {
        if (product.buyKind != BuyKind.itemBox) return null;
        var name = Tables.Shop.GetKind(product.id) != ShopKind.helldom ? ItemBox.GetBoxSpriteName(product.buyTargetID)
            : Tables.Shop.GetHellDomSlotType(product) == 1 ? "box_stage1" : "box_stage6";
        return World.Current.Content.Sprites.Find($"large/{name}{(isOpen ? Opened : "")}");
    }
}

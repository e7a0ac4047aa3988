using LanternMarch.Tables;

namespace LanternMarch.UIData;

/// <summary>Jewels for money.</summary>
public sealed class JewelPack : ProductModel<JewelPack, JewelPack.Data>
{
    public sealed class Data : IUIData
    {
        public List<Slot> slots = [];
    }

    /// <param name="fakeAmount">Half the real amount, which is shown struck out, as if the merchant had doubled it.</param>
    public sealed record Slot(Product product, Sprite? icon, int fakeAmount, int amount);

    public override void SetData(object? param) => Db.slots =
    [
        .. Tables.Shop.GetDatas(ShopKind.jewel).Select(row =>
            new Slot(new(row), DynamicResourceManager.GetShopIcons(row.category), row.quantity / 2, row.quantity)),
    ];
}

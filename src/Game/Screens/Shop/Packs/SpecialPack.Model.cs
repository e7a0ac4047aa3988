/*
 * Makes a Pack of each special row in the shop table, with the actions for its two buttons.
 */
namespace LanternMarch.UIData;

/// <summary>The bundles that the shop sells.</summary>
public sealed class SpecialPack : ProductModel<SpecialPack, SpecialPack.Data>
{
    public sealed class Data : IUIData
    {
        public List<Pack> slots = [];
    }

    public override void SetData(object? param) => Db.slots = [.. Tables.Shop.GetDatas(ShopKind.special).Select(MakeSlot)];

    static Pack MakeSlot(Tables.Shop.Data row)
    {
        var product = new Product(row);
        // Here the price buys at once, whatever the currency; only the detail action opens a
        // popup.
        return new(product, () => UIID.Pop_SpecialPackDetail.Open(new SpecialPackDetail.GetDataSet(row.id)), product.Buy);
    }
}

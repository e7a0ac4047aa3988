/*
 * Finds a pack's shop row and fills Db with its product, its hunter and the action that buys it.
 */
namespace LanternMarch.UIData;

/// <summary>A package that holds nothing but a hunter.</summary>
public sealed class HunterPackConfirmSingle : ProductModel<HunterPackConfirmSingle, HunterPackConfirmSingle.Data>
{
    public sealed record GetDataSet(string packID);

    public sealed class Data : IUIData
    {
        public Product product;
        public Introduction hunter;
        public Action onBuy = () => { };
    }

    public override void SetData(object? param)
    {
        // packID must name an existing row, since the ! checks nothing at run time.
        var row = Tables.Shop.Get(((GetDataSet)param!).packID)!;
        (Db.product, Db.hunter, Db.onBuy) = (new(row), new(Tables.Shop.GetHunterFromHunterPack(row)), OnBuy);
    }

    static void OnBuy()
    {
        // Whether it can be paid is asked at the press, not when the popup opens.
        if (Db.product.offer.canPay) Db.product.Buy();
        else Log.UI.E("보석이 부족한대 헌터를 구매시도를 했습니다 {0}", Db.product.packID);
    }
}

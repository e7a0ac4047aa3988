using LanternMarch.Tables;

namespace LanternMarch.UIData;

/// <summary>What can be bought for company coins and hell coins.</summary>
public sealed class CoinPack : ProductModel<CoinPack, CoinPack.Data>
{
    public sealed class Data : IUIData
    {
        public List<Slot> slots = [];
    }

    /// <param name="hunterIcon">The face of whom it is for; null if it is for everybody.</param>
    public sealed record Slot(Product product, Sprite? icon, Sprite? hunterIcon)
    {
        public void OnBuy() => UIID.Pop_CoinPackConfirm.Open(new CoinPackConfirm.GetDataSet(product.packID));
    }

    public override void SetData(object? param) => Db.slots =
    [
        .. Tables.Shop.GetDatas(ShopKind.coin).Select(row => new Slot(
            new(row, between: "\n"), ItemBox.GetBoxSprite(row.buyTargetID),
            Tables.Shop.GetHunter(row) is { } hunter ? Actor.GetSpriteFace(hunter) : null)),
    ];
}

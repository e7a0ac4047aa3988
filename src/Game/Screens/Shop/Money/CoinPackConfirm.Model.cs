using LanternMarch.Tables;

namespace LanternMarch.UIData;

/// <summary>The product that the player is about to buy for coins.</summary>
public sealed class CoinPackConfirm : ProductModel<CoinPackConfirm, CoinPackConfirm.Data>
{
    /// <summary>The values are the numbers of the texts that explain each kind.</summary>
    public enum CoinProductKind { sacrifice = 1011700, weaponcase = 1011710 }

    public sealed record GetDataSet(string packID);

    public sealed class Data : IUIData
    {
        public Product product;
        public string explain = "";
        public Sprite? icon;
        public Action onDetail = () => { };
    }

    public override void SetData(object? param)
    {
        var row = Tables.Shop.Get(((GetDataSet)param!).packID)!;
        Db.product = new(row);
        var kind = ItemBox.GetHunter(row.buyTargetID) == null ? CoinProductKind.sacrifice : CoinProductKind.weaponcase;
        Db.explain = StringTools.ToLang((int)kind);
        Db.icon = ItemBox.GetBoxSprite(row.buyTargetID);
        Db.onDetail = () => UIID.Pop_ItemBoxDetail.Open(new ItemBoxDetail.GetDataSet(row.buyTargetID));
    }
}

namespace LanternMarch.UIData;

/// <summary>A hunter who joins without luggage.</summary>
public sealed class HunterPackConfirmSingle : ProductModel<HunterPackConfirmSingle, HunterPackConfirmSingle.Data>
{
    public sealed record GetDataSet(string packID);

    public sealed class Data : IUIData
    {
        public Product product;
        public Introduction hunter;
    }

    public override void SetData(object? param)
    {
        var row = Tables.Shop.Get(((GetDataSet)param!).packID)!;
        (Db.product, Db.hunter) = (new(row), new(Tables.Shop.GetHunterFromHunterPack(row)));
    }
}

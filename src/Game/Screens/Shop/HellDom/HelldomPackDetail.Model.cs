using LanternMarch.Tables;

namespace LanternMarch.UIData;

/// <summary>What may come out of one of the merchant's boxes, and how likely that is.</summary>
public sealed class HelldomPackDetail : ProductModel<HelldomPackDetail, HelldomPackDetail.Data>
{
    public sealed record GetDataSet(string product);

    public sealed class Data : IUIData
    {
        public string productName = "";
        public List<Slot> slots = [];
    }

    /// <param name="chance">In percent.</param>
    public sealed record Slot(string name, int count, float chance, Sprite? picture);

    public override void SetData(object? param)
    {
        var row = Tables.Shop.Get(((GetDataSet)param!).product)!;
        Db.productName = Tables.Shop.GetName(row);
        Db.slots = ItemBox.GetRandPickRatio(row.buyTargetID).ConvertAll(line => new Slot(line.name, line.count, line.rate * 0.1f, line.picture));
    }
}

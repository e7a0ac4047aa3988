using LanternMarch.Tables;

namespace LanternMarch.UIData;

/// <summary>The merchant's own boxes, each sold singly and by the ten.</summary>
public sealed class HelldomPack : ProductModel<HelldomPack, HelldomPack.Data>
{
    public sealed class Data : IUIData
    {
        public List<Slot> slots = [];
    }

    /// <param name="best">The rarest thing that may come out.</param>
    public sealed record Slot(Sprite? icon, string best, Product x1, Product x10)
    {
        public void OnDetail() => UIID.Pop_HelldomDetail.Open(new HelldomPackDetail.GetDataSet(x1.packID));
    }

    /// <summary>Of each box, the table lists the single one first and the ten right behind it.</summary>
    public override void SetData(object? param) =>
        Db.slots = [.. Tables.Shop.GetDatas(ShopKind.helldom).Chunk(2).Select(rows => MakeSlot(rows[0], rows[1]))];

    static Slot MakeSlot(Tables.Shop.Data one, Tables.Shop.Data ten)
    {
        var rarest = ItemBox.GetRandPickRatio(one.buyTargetID).MinBy(line => line.rate);
        return new(LargeBox.Of(one), rarest.name, new(one), new(ten));
    }
}

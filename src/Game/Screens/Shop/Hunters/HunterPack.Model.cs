using LanternMarch.UserData;

namespace LanternMarch.UIData;

/// <summary>What there is for one hunter: ways to win him or, once he marches, what he likes.</summary>
public sealed class HunterPack : ProductModel<HunterPack, HunterPack.Data>
{
    public sealed record GetDataSet(string hunterID);

    public sealed class Data : IUIData
    {
        public Introduction? hunter;

        /// <summary>He has joined, and nobody has called him into the procession.</summary>
        public bool isWaiting;

        public List<Pack> slots = [];
    }

    public override void SetData(object? param)
    {
        // Nobody was chosen yet.
        if (param is not GetDataSet(var hunter)) return;
        var isOwn = UserDataMan.data.hunters.HasHunter(hunter);
        Db.hunter = new(hunter);
        Db.isWaiting = isOwn && Joining.IsWaiting(UserDataMan.data, hunter);
        Db.slots = Tables.Shop.GetHunters(hunter, isOwn).ConvertAll(MakeSlot);
    }

    static Pack MakeSlot(Tables.Shop.Data row)
    {
        var product = new Product(row);
        Action ask = Tables.Shop.IsSinglePack(row)
            ? () => UIID.Pop_HunterPackConfirmSingle.Open(new HunterPackConfirmSingle.GetDataSet(row.id))
            : () => UIID.Pop_HunterPackDetail.Open(new HunterPackDetail.GetDataSet(row.id));
        // The store asks once more anyway.
        return new(product, ask, row.payKind == PayKind.cash ? product.Buy : ask);
    }
}

using LanternMarch.UserData;

namespace LanternMarch.UIData;

/// <summary>The packages for one hunter: those that bring him or, once he has joined, those with things for him.</summary>
public sealed class HunterPack : ProductModel<HunterPack, HunterPack.Data>
{
    public sealed record GetDataSet(string hunterID);

    public sealed class Data : IUIData
    {
        public Introduction? hunter;

        /// <summary>The hunter has joined, but the player hasn't called him into the procession yet.</summary>
        public bool isWaiting;

        public List<Pack> slots = [];
    }

    public override void SetData(object? param)
    {
        // Asked for without a hunter, while none is chosen yet.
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
        // What costs money needs no popup before: the store asks anyway.
        return new(product, ask, row.payKind == PayKind.cash ? product.Buy : ask);
    }
}

namespace LanternMarch.UIData;

/// <summary>A hunter who hasn't joined, and the way to the shop's offers for him.</summary>
public sealed partial class HunterBuyConfirm : UIDataBase<HunterBuyConfirm, HunterBuyConfirm.Data>
{
    public sealed class Data : IUIData
    {
        public Introduction hunter;
        public Action goShop = () => { };
    }

    public override void SetData(object? param)
    {
        var hunter = ((GetDataSet)param!).hunterID;
        Db.hunter = new(hunter);
        Db.goShop = () => UIID.Pop_Shop.Open(new Shop.OpenData(Shop.ShopKind.hunter, hunter));
    }
}

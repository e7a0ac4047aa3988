/*
 * Works out which numbered bundle the player may buy next, and carries its purchase through to the
 * reward. SetData fills Db from the shop table and the player's purchase counts, and hands the
 * screen Purchase as a delegate. The reply comes separately, to OnRequestBuyBox, which listens
 * only between OnOpenUI and OnCloseUI; until then _onCompleted holds the caller's callback.
 */
using LanternMarch.Network;
using LanternMarch.Network.Packet;
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.UIData;

/// <summary>Numbered bundles, of which each opens the next.</summary>
public sealed class AlivePackage : UIDataBase<AlivePackage, AlivePackage.Data>
{
    Action? _onCompleted;

    public sealed class Data : IUIData
    {
        /// <summary>The bundle that is for sale now.</summary>
        public Product product;

        public int no;
        public List<UIItemInfo> slots = [];
        public bool isBuyAll;

        /// <summary>Buys the bundle, and calls back once the player has it.</summary>
        public Action<Action> purchase = _ => { };
    }

    /// <summary>The number of the bundle that can be bought next, -1 after the last.</summary>
    public static int GetAlivePackCurNo()
    {
        // The highest number bought decides, not the first gap. With nothing bought,
        // DefaultIfEmpty supplies 0 and bundle 1 is next; if there are 10 and number 10 is bought,
        // the result is -1.
        var last = Tables.Shop.GetDatas(ShopKind.alive).Where(row => UserDataMan.data.shopInfo.GetBoughtCount(row.id, 0) > 0)
            .Select(Tables.Shop.GetNumAlivePackData).DefaultIfEmpty().Max();
        return last < Rules.Db.data.alivePackStep ? last + 1 : -1;
    }

    public override void SetData(object? param)
    {
        var no = GetAlivePackCurNo();
        Db.isBuyAll = no == -1;
        // Leaves the other fields as they were, so whoever reads Db has to look at isBuyAll first.
        if (Db.isBuyAll) return;
        var row = Tables.Shop.GetDataAlivePack(no)!;
        (Db.no, Db.product) = (no, new(row));
        Db.slots = AttendanceReward.Preview(row.buyTargetID);
        Db.purchase = Purchase;
    }

    void Purchase(Action complete)
    {
        _onCompleted = complete;
        Db.product.Buy();
    }

    protected override void OnOpenUI() => ServerMan.In.AddListener(PID.BuyBox, OnRequestBuyBox);

    protected override void OnCloseUI()
    {
        if (ServerMan.HasInstance) ServerMan.In.RemoveListener(PID.BuyBox, OnRequestBuyBox);
    }

    void OnRequestBuyBox(long pn, int code, ResData? data)
    {
        RefreshUI();
        Logic_Network.Tell(Constant.EVENT.REFRESH_UI);
        if (((BuyBoxRes)data!).unpacked is { } bought) UIItemInfo.OpenRewardPopup(UIItemInfo.ConvFromRewardBox(bought));
        // Cleared before the call, so that a callback that starts another purchase doesn't lose
        // its own, and a later reply can't run this one again.
        var completed = _onCompleted;
        _onCompleted = null;
        completed?.Invoke();
    }
}

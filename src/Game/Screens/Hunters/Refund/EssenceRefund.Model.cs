using LanternMarch.Tables;
using LanternMarch.UserData;
using static LanternMarch.Constant;

namespace LanternMarch.UIData;

/// <summary>The essence that a hunter's levels have cost, and what it takes to have it back.</summary>
public sealed class EssenceRefund : UIDataBase<EssenceRefund, EssenceRefund.Data>
{
    /// <summary>The hunter whose levels are to be refunded.</summary>
    public sealed record GetDataSet(string hunterID);

    public sealed class Data : IUIData
    {
        public string hunterID = "";
        public int curJewel, cost;
        public BigNum refundAmount;

        /// <summary>Asks for the refund, and calls back with its amount.</summary>
        public Action<Action<BigNum>> refund = _ => { };
    }

    protected override void OnOpenUI() => Hear(EVENT.REFRESH_UI, PushSoon);

    public override void SetData(object? param)
    {
        if (param is GetDataSet wanted) Db.hunterID = wanted.hunterID;
        Db.curJewel = UserDataMan.data.asset.jewel;
        Db.refundAmount = Logic_EssenceRefund.CalculateTotalRefund(Db.hunterID);
        Db.cost = Rules.Db.data.essenceRefundFee;
        Db.refund = onComplete => OnRefund(Db.hunterID, onComplete);
    }

    public void OnRefund(string hunterID, Action<BigNum> onComplete)
    {
        var total = Logic_EssenceRefund.CalculateTotalRefund(hunterID);
        if (total <= 0) Log.UI.W("회수할 양이 없습니다.");
        Client.In.EssenceRefund(hunterID)?.AddWaiter((_, _, _) =>
        {
            Logic_Network.Tell(EVENT.REFRESH_UI, EVENT.REFRESH_SCROLLVIEW);
            NotiMan.In.CheckNotiCondition(NotiConKind.skill);
            onComplete(total);
        }, isModal: true);
    }
}

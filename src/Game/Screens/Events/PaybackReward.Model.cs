/*
 * Compares what the player has paid with the sums that earn a gift, and describes a single gift
 * for its popup. PaybackReward makes a Slot for each sum in the rules; PaybackRewardPop takes the
 * ID and price from such a slot and looks up the contents itself. Both ask FirstEvent whether a
 * gift is still claimable, so list and popup agree on what is received.
 */
using LanternMarch.Gift;
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.UIData;

/// <summary>The gifts that come by mail once the player has paid certain sums.</summary>
public sealed class PaybackReward : UIDataBase<PaybackReward, PaybackReward.Data>
{
    public sealed class Data : IUIData
    {
        public int paymentStack;

        /// <summary>How much more the player has to pay for the next gift; 0 after the last.</summary>
        public int paymentLeft;

        public List<Slot> slots = [];
    }

    public sealed record Slot(string itemboxId, bool isReceived, int reqPoint, Sprite? sprite);

    protected override void OnOpenUI() => Hear(Constant.EVENT.REFRESH_SCROLLVIEW, PushSoon);

    public override void SetData(object? param)
    {
        Db.slots = [.. Rules.Db.data.giftPaybackAmount.Select(MakeSlot)];
        Db.paymentStack = (int)UserDataMan.data.shopInfo.GetTotalPay(PayKind.cash);
        // With 7,000 paid and the next gift at 10,000, 3,000 are left. A next point at or below
        // the sum gives 0.
        Db.paymentLeft = Math.Max(Rules.GetNextPaybackPoint(Db.paymentStack) - Db.paymentStack, 0);
    }

    static Slot MakeSlot(int amount, int i)
    {
        var id = MsgTemplate.GetPaybackMailId(amount);
        // Pictures go by place in the list, from 1 with two digits: the third sum gets icon_03.
        // Inserting a sum shifts the pictures after it.
        var icon = DynamicResourceManager.GetEventSprite($"icon_{i + 1:00}");
        return new(id, !FirstEvent.IsClaimable(UserDataMan.data.gifts, id), amount, icon);
    }
}

/// <summary>What one of these gifts holds.</summary>
public sealed class PaybackRewardPop : UIDataBase<PaybackRewardPop, PaybackRewardPop.Data>
{
    public sealed record GetDataSet(string itemboxId, int price);

    public sealed class Data : IUIData
    {
        public int price;
        public bool isReceived;
        public List<UIItemInfo> slots = [];
    }

    public override void SetData(object? param)
    {
        // The popup has to be opened with a GetDataSet: another type fails at the cast, and null
        // on the next line.
        var asked = (GetDataSet)param!;
        (Db.price, Db.slots) = (asked.price, AttendanceReward.Preview(asked.itemboxId));
        Db.isReceived = !FirstEvent.IsClaimable(UserDataMan.data.gifts, asked.itemboxId);
    }
}

/*
 * Prepares the current present for its popup and claims it. SetData puts the picture, the amounts
 * and the two actions into Db. Both actions check again that the present is due, and end in
 * RequestGift, the bonus one by way of an ad.
 */
using LanternMarch.Gift;
using LanternMarch.UserData;
using static LanternMarch.Constant;

namespace LanternMarch.UIData;

/// <summary>The present that is ready: its amount as it is, and after an ad.</summary>
public sealed class Present : UIDataBase<Present, Present.Data>
{
    public sealed class Data : IUIData
    {
        public Sprite? icon;
        public int count, bonusRatio, bonusCount;
        public Action onReceive = () => { }, onBonusReceive = () => { };
    }

    /// <summary>
    /// Looked up anew at each use, so it follows the user data instead of keeping an old present.
    /// </summary>
    static Gift.Present Gift => LanternMarch.Gift.Present.GetCurrent(UserDataMan.data.gifts);

    public override void SetData(object? param)
    {
        // Only the first thing inside is shown. An amount of 50 with a multiplier of 3 gives a
        // bonusCount of 150.
        var first = Preview(Gift, 1).infos[0];
        (Db.icon, Db.count) = (first.sprite, Math.Abs(first.min));
        (Db.bonusRatio, Db.bonusCount) = (Gift.GetMulVal(), Db.count * Gift.GetMulVal());
        (Db.onReceive, Db.onBonusReceive) = (OnReceive, OnBonusReceive);
    }

    /// <summary>What a present holds, multiplied.</summary>
    public static PreviewBox Preview(Gift.Present gift, int mul) => new PreviewBox().CollectContentInfos(gift.MakeRewardId(), mul);

    void OnReceive()
    {
        if (Gift.IsClaimable(TimeSvr.NowJs)) RequestGift(adSeen: false);
    }

    void OnBonusReceive()
    {
        // Checked before the ad starts, so nobody watches one for a present that is not due.
        if (AdsMan.In.IsReady(Ads.Kind.present) && Gift.IsClaimable(TimeSvr.NowJs))
            AdsMan.In.Show(Ads.Kind.present, () => RequestGift(adSeen: true), "Gift2x");
    }

    static void RequestGift(bool adSeen)
    {
        var claim = new Gift.Present.Param { m = adSeen ? Gift.GetMulVal() : 1, s = adSeen ? AdsMan.In.GetShowTs() : null };
        // Opens from the local preview, with the same multiplier as the claim, and does not wait
        // for the answer.
        UIItemInfo.OpenRewardPopup(UIItemInfo.ConvFromPreviewBox(Preview(Gift, claim.m)));
        Client.In.ClaimGift(Kind.present, claim)?.AddWaiter(
            (_, _, _) => Logic_Network.Tell(EVENT.REFRESH_UI, EVENT.REFRESH_SCROLLVIEW, EVENT.REFRESH_UI_INVENTORY), isModal: false);
        CondiMan.BroadCast(ConditionKind.present, 0, null, CondiInfo.ValueType.add, 1);
        // Told at once, whereas the refreshes above wait for the answer.
        Logic_Network.Tell(EVENT.PRESENT_CHANGE);
    }
}

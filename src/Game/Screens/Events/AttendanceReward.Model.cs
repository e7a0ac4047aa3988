/*
 * Turns the player's daily login gift into the pages of a book, and claims the page that is due.
 * SetData builds a Pack for each step, and passes OnReceivePack to the screen as a delegate. A
 * successful trip through it ends in the refresh events, one of which OnOpenUI listens to, so the
 * pages are built anew after a claim.
 */
using LanternMarch.Gift;
using LanternMarch.Tables;
using LanternMarch.UserData;
using static LanternMarch.Constant;

namespace LanternMarch.UIData;

/// <summary>The attendance book: a page for each day, from the first again after the last.</summary>
public sealed class AttendanceReward : UIDataBase<AttendanceReward, AttendanceReward.Data>
{
    public sealed class Data : IUIData
    {
        public bool isReceivePossible;

        /// <summary>The day that is claimed next, from 1.</summary>
        public int dayCount;

        public List<Pack> packts = [];
        public Action<string> receivePackage = _ => { };
    }

    public sealed record Pack(string itemBoxId, int day, List<UIItemInfo> slots, bool isReceived);

    protected override void OnOpenUI() => Hear(EVENT.REFRESH_SCROLLVIEW, PushSoon);

    public override void SetData(object? param)
    {
        var gift = DailyLogin.GetCurrent(UserDataMan.data.gifts);
        // Steps count from 0 and days from 1: at step 3, days 1 to 3 are received and day 4 is
        // next.
        Db.dayCount = gift.step + 1;
        Db.packts = [.. Enumerable.Range(0, Rules.Db.data.giftDailyLoginStep).Select(step =>
            new Pack(DailyLogin.MakeRewardId(step), step + 1, Preview(DailyLogin.MakeRewardId(step)), step < gift.step))];
        Db.isReceivePossible = gift.IsClaimable(TimeSvr.NowJs);
        Db.receivePackage = OnReceivePack;
    }

    internal static List<UIItemInfo> Preview(string itemBoxId) =>
        UIItemInfo.ConvFromPreviewBox(new PreviewBox().CollectContentInfos(itemBoxId, 1));

    static void OnReceivePack(string itemBoxId)
    {
        // Asked again at the press, since the answer in Db dates from the last SetData.
        if (!DailyLogin.IsClaimable(UserDataMan.data.gifts, TimeSvr.NowJs)) return;
        Client.In.ClaimGift(Kind.dailyLogin)?.AddWaiter((_, _, _) =>
        {
            Logic_Network.Tell(EVENT.REFRESH_UI, EVENT.REFRESH_SCROLLVIEW);
            NotiMan.In.CheckAttendance();
            CondiMan.BroadCast(ConditionKind.attendance, 0, null, CondiInfo.ValueType.add, 1);
            // Goes by the ID of the page that was pressed, because the current step may have moved
            // on by now.
            UIItemInfo.OpenRewardPopup(Preview(itemBoxId));
        }, isModal: true);
    }
}

/*
 * Turns an OfflineReward into the numbers that OfflineModeReward shows. SetData fills Db from the
 * reward and the player's record and puts three actions there, which the popup calls when the
 * reward is taken or doubled, or when it closes.
 */
using LanternMarch.Gift;
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.UIData;

/// <summary>What the hunters found while the player was away, and what the same once more would bring.</summary>
public sealed class OfflineMode : UIDataBase<OfflineMode, OfflineMode.Data>
{
    public sealed record BoxInfo(Sprite? sprite, int grade, int count);

    public sealed class Data : IUIData
    {
        public int seconds;
        public int beforeStage, afterStage;
        public BigNum getCoin;
        public List<BoxInfo> boxes = [];
        public int beforeStage2X, afterStage2X;
        public BigNum getCoin2X;
        public int offlineLimitStage, jewel, cost2XJewel;
        /// <summary>
        /// Empty actions instead of null, so that a call before SetData does nothing.
        /// </summary>
        public Action onClosed = () => { }, onReceived = () => { }, buy2Xreward = () => { };
    }

    static UserDataCore Record => UserDataMan.data;

    public override void SetData(object? param)
    {
        var (found, info) = ((OfflineReward)param!, Record.stageInfo);
        var limit = Math.Max(1, Logic_OfflineMode.GetOfflineLimitStage(info.GetMaxStage(), 0));
        Db.seconds = found.seconds;
        (Db.beforeStage, Db.afterStage, Db.beforeStage2X) = (found.beforeStage, found.jumpStage, found.jumpStage);
        // Twice the way, but not past the limit: from 100 with a warpAmount of 30 and a limit of
        // 150 it ends at 150, not 160. A jumpStage already beyond the limit stays as it is.
        Db.afterStage2X = found.jumpStage > limit ? found.jumpStage : Math.Min(found.beforeStage + 2 * found.warpAmount, limit);
        Db.getCoin = found.soul.CutDecimalPoint();
        Db.getCoin2X = Db.getCoin * 2;
        (Db.offlineLimitStage, Db.jewel, Db.cost2XJewel) = (limit, Record.asset.jewel, found.cost);
        // Each box of the theme gets an entry, found or not; the popup leaves out counts of zero.
        Db.boxes = [.. Themes.Get(info.theme)!.boxIds.Select(id => new BoxInfo(ItemBox.GetBoxSprite(id), ItemBox.GetGrade(id), found.boxes.Get(id)))];
        (Db.onClosed, Db.onReceived, Db.buy2Xreward) = (OnClosed, OnReceiveReward, OnBuy2XReward);
    }

    public void OnClosed() => ShowEvent();

    /// <summary>Opens the events if the day's gift hasn't been taken yet.</summary>
    public void ShowEvent()
    {
        if (DailyLogin.IsClaimable(Record.gifts, TimeSvr.NowJs)) UIID.Pop_Event.Open();
    }

    /// <summary>Does nothing: the reward is already in the record.</summary>
    public void OnReceiveReward() { }

    public void OnBuy2XReward()
    {
        // Asks the record again, since Db.jewel holds the count from when SetData ran.
        if (Record.asset.jewel < Db.cost2XJewel) Log.UI.W("보석부족으로 구매 불가");
        else Logic_OfflineMode.In.TakeOfflineReward2X();
    }
}

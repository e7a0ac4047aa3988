/*
 * Shows the slots that have a waiting time: coins for an ad, and boosts that run out. Refresh
 * takes the times from the player's record, and the text methods format them. These times don't
 * count down by themselves, so a display that should tick has to call Refresh again.
 */
namespace LanternMarch.Tables;

public sealed partial class PassivePack
{
    const int Watch = 1011150, WaitFor = 1011750;

    /// <summary>A slot that must wait after a purchase.</summary>
    public abstract class WaitTimer(Data data) : Info(data)
    {
        public TimeSpan waitTime { get; protected set; }

        public override string GetButtonText() =>
            !IsBuyable() ? GetWaitTimeStr() : isAd ? StringTools.ToLang(Watch) : base.GetButtonText();

        /// <summary>
        /// IsBuyable is judged at the moment of the call, but waitTime dates from the last Refresh.
        /// </summary>
        public string GetWaitTimeStr() => IsBuyable() ? "" : StringTools.ToLangForm(WaitFor, TimeTools.ToText(waitTime, 0));

        protected TimeSpan GetLockTime() => TimeSpan.FromSeconds(Record.shopInfo.GetRemainedTime(data.id));
    }

    /// <summary>Souls for watching an ad.</summary>
    public sealed class BuyCoinAd(Data data) : WaitTimer(data)
    {
        public BigNum coin { get; private set; }

        public override void Refresh() => (coin, waitTime) = (GetSouls(shopData), GetLockTime());
    }

    /// <summary>Time that runs out: quicker battles, or levels that rise by themselves.</summary>
    public sealed class Timer(Data data) : WaitTimer(data)
    {
        public TimeSpan leftTime { get; private set; }
        public bool timeRunning { get; private set; }

        // The smallest unit that is shown even when it is 0: see TimeTools.MakeTimeText.
        int SmallestUnit => data.kind == SlotKind.buy2X ? 2 : 3;

        public override void Refresh()
        {
            if (data.kind == SlotKind.autoLv) RefreshRemainTime();
            else RefreshTasset(data.kind == SlotKind.buy2X ? UserData.TAssetKind.spd2x : UserData.TAssetKind.spd3x);
        }

        public void RefreshTasset(UserData.TAssetKind kind)
        {
            leftTime = TimeSpan.FromSeconds(Record.tasset.Get(kind));
            // The wait covers only what is held above the limit, not all of leftTime. With a
            // quantity of 600 and a stack limit of 3, holding 2000 seconds means waiting 200;
            // holding 1800 or less means no wait.
            waitTime = TimeSpan.FromSeconds(ShopLocks.GetExcessTime(Record, shopData));
            // Time can be left without running: outside a battle no IBattleSpeed is found, and
            // this is false.
            timeRunning = World.Current.Scenes.Find<IBattleSpeed>()?.IsRunning(kind) ?? false;
        }

        public void RefreshRemainTime()
        {
            // For autoLv the lock after the purchase is itself the time that runs, so both values
            // are the same.
            leftTime = waitTime = GetLockTime();
            timeRunning = leftTime > TimeSpan.Zero;
        }

        public string GetLeftTimeStr() => leftTime > TimeSpan.Zero ? TimeTools.ToText(leftTime, SmallestUnit) : "";

        /// <summary>What one purchase brings.</summary>
        public string GetBuyTimeStr() => TimeTools.ToText(TimeSpan.FromSeconds(shopData.quantity), SmallestUnit);
    }
}

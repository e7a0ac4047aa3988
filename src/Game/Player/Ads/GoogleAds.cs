/*
 * Keeps one rewarded ad loaded per kind, so that showing one needs no wait. Init starts the SDK,
 * whose callback sets activated and loads each kind; until then IsReady is false. Each SingleAd
 * receives the SDK's events for its own ad, and has the owner put a new SingleAd in its place once
 * it was closed, couldn't be shown or failed to load.
 */
namespace LanternMarch;

public static partial class Ads
{
    /// <summary>The network of first choice: for each kind it has an ad loaded ahead.</summary>
    public sealed class GoogleAds : SingletonPure<GoogleAds>, IAdsHandler, ILoggable
    {
        /// <summary>
        /// A failed load is tried again after five minutes, and IsReady is false for that kind
        /// meanwhile.
        /// </summary>
        const float SecondsUntilRetry = 300;

        readonly Dictionary<Kind, SingleAd> ads = [];
        string unit = "";

        public bool activated { get; private set; }

        static IRewardedAds Sdk => Outside.In.Ads;

        public string LogPrefix() => LogEx.AddPrefix(AdsMan.In, "GoogleAds");

        public void Init()
        {
            unit = PickUnitId();
            // Empty entries are dropped: "a,,b" gives the two devices a and b.
            Sdk.Start(Settings.Current.GetText("ads.testDevices").Split(',', StringSplitOptions.RemoveEmptyEntries), sources =>
            {
                // Without sources activated stays false, so AdsMan passes over this network and
                // asks the next one.
                if (sources == null) return;
                this.L("GoogleAds initialized.");
                foreach (var (name, status, about) in sources) this.L("Adapter: {0} - status: {1}, desc: {2}", name, status, about);
                activated = true;
                foreach (var kind in Enum.GetValues<Kind>()) LoadAd(kind);
            });
        }

        /// <summary>
        /// A kind that has no entry yet gives null, which counts as not ready.
        /// </summary>
        public bool IsReady(Kind kind) => activated && ads.GetValueOrDefault(kind)?.IsLoaded == true;

        public void Show(Kind kind, Action onSucceeded, string? reason)
        {
            if (IsReady(kind)) ads[kind].Show(onSucceeded, reason);
        }

        /// <summary>The id for real ads in the live game, else that for test ads. Both are settings of the device.</summary>
        string PickUnitId()
        {
            var live = Settings.Current.GetText("ads.unit");
            if (AdsMan.IsLiveAds() && live != "") return live;
            this.L("UnitId : TestAds");
            return Settings.Current.GetText("ads.testUnit");
        }

        void LoadAd(Kind kind)
        {
            this.L("LoadAd: {0}", kind);
            var ad = ads[kind] = new SingleAd(this, kind);
            ad.Load(unit);
        }

        /// <summary>One ad, to be shown once. Then the next one is loaded.</summary>
        sealed class SingleAd(GoogleAds owner, Kind kind) : IAdEvents, ILoggable
        {
            IRewardedAd? rewardedAd;
            Action? onSucceeded;
            string reason = "";

            internal bool IsLoaded => rewardedAd?.IsLoaded == true;

            public string LogPrefix() => LogEx.AddPrefix(owner, $"{kind}");

            internal void Load(string unit) => rewardedAd = Sdk.Load(unit, this);

            internal void Show(Action onSucceeded, string? reason)
            {
                (this.onSucceeded, this.reason) = (onSucceeded, StringTools.ToSafeStr(reason));
                AdsMan.HandleOnOpenAd();
                this.L("Show RewardedAd - kind: {0}, reason: {1}", kind, this.reason);
                // Not null here, since the outer Show has just checked IsReady.
                rewardedAd!.Show();
            }

            void IAdEvents.FailedToLoad(string msg)
            {
                this.L("OnAdFailedToLoad({0}) - msg: {1}", kind, msg);
                rewardedAd = null;
                // LoadAd makes a new SingleAd for the kind; this one isn't used again.
                AdsMan.In.DelayedCall(() => owner.LoadAd(kind), SecondsUntilRetry);
            }

            void IAdEvents.FailedToShow(string msg)
            {
                this.L("OnAdFailedToShow({0}) - msg: {1}", kind, msg);
                Leave();
            }

            void IAdEvents.Earned()
            {
                // Cleared before the call, so a second Earned for the same ad pays nothing.
                var reward = onSucceeded;
                onSucceeded = null;
                if (reward == null) return;
                AdsMan.HandleOnRewarded();
                this.L("Show RewardedAd Succeeded! - kind: {0}, reason: {1}", kind, reason);
                reward();
            }

            void IAdEvents.Closed() => Leave();

            /// <summary>
            /// Ends the pause that Show began, and loads the successor. The callback is left in
            /// place, so an Earned that arrives after Closed still pays.
            /// </summary>
            void Leave()
            {
                AdsMan.HandleOnCloseAd();
                owner.LoadAd(kind);
            }
        }
    }
}

/*
 * Shows rewarded ads of the spare network through one SDK object that serves all kinds alike. Show
 * keeps the caller's callback and pauses the game; the SDK's result or error then leads to Leave,
 * which resumes the game and pays if the ad was watched to its end.
 */
using static LanternMarch.ISpareAds;

namespace LanternMarch;

public static partial class Ads
{
    /// <summary>The second network, used while <see cref="GoogleAds"/> has no ad.</summary>
    public sealed class VaktAds : SingletonPure<VaktAds>, IAdsHandler, ILoggable
    {
        Action? _onSucceeded;

        public bool activated { get; private set; }

        static ISpareAds Sdk => Outside.In.SpareAds;

        public string LogPrefix() => LogEx.AddPrefix(AdsMan.In, "VaktAds");

        public void Init()
        {
            Sdk.Start(Settings.Current.GetText("ads.spareGame"), isTest: !AdsMan.IsLiveAds());
            // Set without waiting for the SDK, so it is Sdk.IsReady that tells whether an ad can
            // be shown.
            activated = true;
        }

        public bool IsReady(Kind kind) => activated && Sdk.IsReady;

        public void Show(Kind kind, Action onSucceeded, string? reason)
        {
            if (!IsReady(kind)) return;
            var why = StringTools.ToSafeStr(reason);
            _onSucceeded = onSucceeded;
            this.L("Show RewardedAd - kind: {0}, reason: {1}", kind, why);
            AdsMan.HandleOnOpenAd();
            Sdk.Show(result =>
            {
                this.L("ShowResult.{0} - kind: {1}, reason: {2}", result, kind, why);
                // Any other result closes the ad without a reward.
                Leave(isEarned: result == Result.Finished);
            }, error =>
            {
                this.E("Error: {0}", error);
                Leave(isEarned: false);
            });
        }

        void Leave(bool isEarned)
        {
            // Taken out first, so that a second call of Leave finds null and pays nothing.
            var reward = _onSucceeded;
            _onSucceeded = null;
            AdsMan.HandleOnCloseAd();
            if (!isEarned || reward == null) return;
            AdsMan.HandleOnRewarded();
            reward();
        }
    }
}

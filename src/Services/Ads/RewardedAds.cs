/*
 * Serves both ad interfaces from AdPage, which calls its earned callback before closed when the
 * countdown ends, and closed alone when the player leaves early. Ads trouble set on the owner
 * makes loading fail in the first and IsReady false in the second.
 */
namespace LanternMarch.Services;

/// <summary>Stands in for the first ad network: all its ads are the night market's.</summary>
sealed class RewardedAds(StandIns owner) : IRewardedAds
{
    public void Start(IReadOnlyList<string> testDevices, Action<IReadOnlyList<AdSource>?> onStarted) =>
        World.Current.Post(() => onStarted([new("night market", "open", "shows its own ads")]));

    public IRewardedAd Load(string unit, IAdEvents events)
    {
        var ad = new Ad(events);
        World.Current.Post(() =>
        {
            if (owner.Has(Trouble.Ads)) events.FailedToLoad("The night market has nothing to say.");
            else ad.IsLoaded = true;
        });
        return ad;
    }

    sealed class Ad(IAdEvents events) : IRewardedAd
    {
        public bool IsLoaded { get; internal set; }

        public void Show()
        {
            // Cleared before the page opens, so one load counts for one showing.
            IsLoaded = false;
            World.Current.Post(() => AdPage.Open(events.Earned, events.Closed));
        }
    }
}

/// <summary>The second network shows the same pages.</summary>
sealed class SpareAds(StandIns owner) : ISpareAds
{
    public bool IsReady => !owner.Has(Trouble.Ads);

    public void Start(string gameId, bool isTest) { }

    public void Show(Action<ISpareAds.Result> onFinished, Action<string> onError)
    {
        // Both callbacks share this variable: it stays Skipped unless earned runs, which happens
        // before closed reads it.
        var result = ISpareAds.Result.Skipped;
        World.Current.Post(() => AdPage.Open(() => result = ISpareAds.Result.Finished, () => onFinished(result)));
    }
}

using LanternMarch.Network;

namespace LanternMarch;

/// <summary>Shows ads that the player watches for a reward. Whoever shows one buys the reward then, with the ad as payment.</summary>
public sealed class AdsMan : SingletonMono<AdsMan>, ILoggable
{
    Ads.IAdsHandler[] handlers = [];
    long? _showTs;

    /// <summary>An ad covers the game.</summary>
    public bool isShowing { get; private set; }

    public string LogPrefix() => Dbg.Prefix("Ad");

    /// <summary>The order counts: the first network that has an ad ready shows it.</summary>
    public void Init()
    {
        if (handlers.Length > 0) return;
        handlers = [Ads.GoogleAds.In, Ads.VaktAds.In];
        foreach (var handler in handlers) handler.Init();
    }

    public bool IsReady(Ads.Kind kind) => Array.Exists(handlers, handler => handler.IsReady(kind));

    /// <summary>One at a time. Without an ad nothing happens: ask before, or use an <see cref="UI.AdButtonToggler2"/>.</summary>
    public void Show(Ads.Kind kind, Action onSucceeded, string? reason)
    {
        if (isShowing || Array.Find(handlers, handler => handler.IsReady(kind)) is not { } ready) return;
        _showTs = TimeSvr.NowJs;
        ready.Show(kind, onSucceeded, reason);
    }

    /// <summary>When the last ad was shown, in milliseconds since 1970. It pays once: then there is none until the next one.</summary>
    public long? GetShowTs()
    {
        var shown = _showTs;
        _showTs = null;
        return shown;
    }

    public void DelayedCall(Action callback, float delaySec) => AppMan.In.DelayedCall(callback, delaySec);

    public static bool IsLiveAds()
    {
        var isLive = NetInit.isAllReady && NetInit.isLiveAds;
        In.L("SeriousLiveAds: {0}", isLive);
        return isLive;
    }

    /// <summary>Pauses the game while an ad covers it.</summary>
    public static void HandleOnOpenAd()
    {
        Cover(true);
        AppMan.SetIgnoreSleep();
    }

    public static void HandleOnCloseAd()
    {
        Cover(false);
        AppMan.SetIgnoreSleep(false);
    }

    static void Cover(bool isOn)
    {
        if (In.isShowing == isOn) return;
        In.isShowing = isOn;
        AppMan.In.PauseGamePlay(isOn);
    }

    public static void HandleOnRewarded() => CondiMan.BroadCast(ConditionKind.ad, 0, null, CondiInfo.ValueType.add, 1);
}

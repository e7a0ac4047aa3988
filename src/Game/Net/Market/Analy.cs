using System.Collections.Immutable;
using LanternMarch.Network;
using LanternMarch.UserData;

namespace LanternMarch;

/// <summary>Reports to the analytics services what the player does for the first time, and what he buys.</summary>
public sealed class Analy : Singleton<Analy>, ILoggable
{
    public const string ANALY_KEY = "Analy", TOTAL_KEY = ANALY_KEY + ".purchase", FIRST_KEY = ANALY_KEY + ".first";

    /// <summary>What a player has spent in all, in the shop table's prices.</summary>
    static readonly ImmutableArray<int> thresholds = [10000, 30000, 70000, 120000, 180000, 300000, 500000];

    readonly bool _isFirstPlay;
    bool readyFacebook, readyAppsflyer;

    Analy()
    {
        _isFirstPlay = IsFirst(FIRST_KEY + ".play");
        _ = FacebookMan.In;
        _ = AppsFlyerMan.In;
    }

    public static bool isRealLive => NetInit.IsRealLiveService();

    public string LogPrefix() => Dbg.Prefix("Analy");

    public bool IsAllReady() => readyFacebook && readyAppsflyer;

    public void OnReadyFacebook()
    {
        readyFacebook = true;
        if (IsAllReady()) LogFirstOpen();
    }

    public void OnReadyAppsflyer()
    {
        readyAppsflyer = true;
        if (IsAllReady()) LogFirstOpen();
    }

    public void LogFirstOpen() => LogFirst("af_app_open");
    public void LogFirstLogin() => LogFirst("af_login");
    public void LogFirstLoginSucc() => LogFirst("af_login_clear");
    public void LogGuideQuest(int index) => LogEvent($"af_questguide_{index}", null);

    void LogFirst(string eventKey)
    {
        if (_isFirstPlay) LogEvent(eventKey, null);
    }

    /// <summary>To each service that is ready by now.</summary>
    public void LogEvent(string eventKey, DicStr? eventVals)
    {
        if (!isRealLive) this.L("LogEvent key: {0}, vals: {1}", eventKey, StringTools.ToSafeStr(eventVals));
        if (readyAppsflyer) AppsFlyerMan.In.SendEvent(eventKey, eventVals);
        if (readyFacebook) FacebookMan.In.LogAppEvent(eventKey, eventVals);
        FirebaseLogAppEvent(eventKey, eventVals);
    }

    /// <summary>To be called after a purchase in cash. The highest threshold that the player has reached is reported once.</summary>
    public void LogPurchaseEvent(string productId)
    {
        var (currency, price) = (QuonIAP.In.currencyCode, QuonIAP.In.GetPrice(productId));
        var content = productId[(productId.LastIndexOf('.') + 1)..];
        AppsFlyerMan.In.SendPurchaseEvent(currency, content, price);
        FirebasePurchaseEvent(currency, content, price);
        var total = UserDataMan.data.shopInfo.GetTotalPay(PayKind.cash);
        var reached = thresholds.LastOrDefault(threshold => threshold <= total);
        if (reached > 0 && IsFirst($"{TOTAL_KEY}.{reached}")) LogEvent($"af_purchase_{reached}", null);
    }

    public void FirebaseLogAppEvent(string eventName, DicStr? eventVals) => Outside.In.Events.Write("firebase", eventName, eventVals);

    public void FirebasePurchaseEvent(string currencyCode, string contentId, double price) => FirebaseLogAppEvent("purchase", new()
    {
        ["price"] = AppsFlyerMan.ToText(price), ["currency"] = currencyCode, ["item_id"] = contentId,
    });

    /// <summary>True only for the first call with this key on this device.</summary>
    static bool IsFirst(string key)
    {
        if (Settings.Current.GetInt(key) != 0) return false;
        Settings.Current.Set(key, 1);
        Settings.Current.Flush();
        return true;
    }
}

using System.Globalization;

namespace LanternMarch;

/// <summary>The service that finds out which advert brought a player here.</summary>
public sealed class AppsFlyerMan : SingletonMono<AppsFlyerMan>, ILoggable
{
    public string LogPrefix() => Dbg.Prefix("AppsFlyer");

    protected override void Start() => Analy.In.OnReadyAppsflyer();

    public void SendEvent(string eventName, DicStr? eventVals) => Outside.In.Events.Write("appsflyer", eventName, eventVals);

    /// <summary>The values come as names and texts in turn.</summary>
    public void SendEvent(string eventName, params string[] pairs)
    {
        var vals = new DicStr();
        foreach (var pair in pairs.Chunk(2)) vals[pair[0]] = pair[1];
        SendEvent(eventName, vals);
    }

    public void SendPurchaseEvent(string currencyCode, string contentId, double revenue) =>
        SendEvent("af_purchase", "af_currency", currencyCode, "af_revenue", ToText(revenue), "af_content_id", contentId);

    internal static string ToText(double amount) => amount.ToString(CultureInfo.InvariantCulture);
}

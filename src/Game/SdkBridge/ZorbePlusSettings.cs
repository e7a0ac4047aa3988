using static LanternMarch.ZorbePlus.Vakt.Constants;

namespace LanternMarch.ZorbePlus.Vakt;

/// <summary>
/// The game's ids and keys at the publisher. They are settings of the device, such as publisher.appId: the game brings none.
/// </summary>
public sealed class ZorbePlusSettings
{
    static readonly WorldLocal<ZorbePlusSettings> instance = new(static () => new());

    public static ZorbePlusSettings Instance => instance.Value;

    public int ZorbeAppId { get; set; } = Settings.Current.GetInt("publisher.appId");
    public string ZorbeAppKey { get; set; } = Settings.Current.GetText("publisher.appKey");
    public string ZorbeAppSecret { get; set; } = Settings.Current.GetText("publisher.appSecret");

    public TargetServer TargetServer { get; set; }
    public LogLevel LogLevel { get; set; } = LogLevel.DEBUG;

    public Android.Market AndroidMarket { get; set; } = Android.Market.GOOGLEPLAY;
    public Android.ScreenOrientation AndroidScreenOrientation { get; set; } = Android.ScreenOrientation.LANDSCAPE;
    public Android.ScreenOrientation AndroidCSBoardOrientation { get; set; } = Android.ScreenOrientation.LANDSCAPE;

    // For other systems and services: the game needs none of them here.
    public bool SupportGoogleGame { get; set; }
    public string GoogleGameAppId { get; set; } = "";
    public string GcmSenderId { get; set; } = "";
    public string FirebaseAppId { get; set; } = "";
    public string FirebaseSenderId { get; set; } = "";
    public iOS.SupportedScreenOrientation iOSScreenOrientation { get; set; } = iOS.SupportedScreenOrientation.ALL;
    public iOS.SupportedScreenOrientation iOSCSBoardOrientation { get; set; } = iOS.SupportedScreenOrientation.ALL;
    public iOS.PurchaseVersion iOSPurchaseVersion { get; set; } = iOS.PurchaseVersion.V3;
    public string WsaAppVersion { get; set; } = "";
    public int WindowsBrowserHeight { get; set; } = 640;
    public int WindowsBrowserWidth { get; set; } = 480;

    /// <summary>Logs the first thing that is missing.</summary>
    public bool IsValid()
    {
        var missing = ZorbeAppId < 1 ? "ID" : ZorbeAppKey == "" ? "Key" : ZorbeAppSecret == "" ? "Secret" : null;
        if (missing != null) ZQUtils.LogError($"You didn't specify a ZorbePlus App {missing}.");
        return missing == null;
    }

    /// <summary>Where the publisher's account service answers; empty without a target.</summary>
    public string GetBaseUrl() => TargetServer switch
    {
        TargetServer.QUON_QA => Settings.Current.GetText("publisher.qaUrl"),
        TargetServer.QUON_LIVE => Settings.Current.GetText("publisher.liveUrl"),
        _ => "",
    };
}

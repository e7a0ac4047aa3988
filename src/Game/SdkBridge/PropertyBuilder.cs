/*
 * Collects the SDK's start settings in a dictionary and gives them out as JSON. The constructor
 * lays down the defaults, each setter replaces or removes one entry and returns the builder for
 * chaining, and Build picks the entries that have a place in the order list. Setters may come in
 * any sequence; for the same key the last one wins. A new setting needs both a setter and a place
 * in that list to be sent.
 */
using System.Collections.Immutable;
using static LanternMarch.ZorbePlus.Vakt.Constants;

namespace LanternMarch.ZorbePlus.Vakt;

/// <summary>Puts together what the SDK is started with. What isn't set is left out, but for what always stands there.</summary>
public sealed class PropertyBuilder
{
    /// <summary>The order in which the SDK gets them.</summary>
    static readonly ImmutableArray<string> order =
    [
        "app_id", "app_key", "app_secret", "display_sdk_version", "request_timeout", "require_age_verification",
        "enable_camera_gallery_profile", "old_policy", "share_udid", "is_dsa", "use_analytics", "target_server", "log_level",
        "use_retry_unfinished_purchase_onlogin", "extra_session_info", "external_platform_session_id", "external_platform_code",
        "external_access_token", "external_nickname", "external_profile_img_url", "android_target_market",
        "android_onestore_application_id", "android_screen_orientation", "android_csboard_orientation", "use_imei",
    ];

    /// <summary>
    /// The current values by SDK key. A key that is absent is left out of the JSON, while a key
    /// that holds null is written as null.
    /// </summary>
    readonly Dictionary<string, object?> properties;

    /// <summary>
    /// Fills the dictionary directly and not through Set, so a missing appKey or appSecret keeps
    /// its key: without arguments, the JSON begins {"app_id":0,"app_key":null,"app_secret":null.
    /// </summary>
    public PropertyBuilder(int appId = 0, string? appKey = null, string? appSecret = null) => properties = new()
    {
        ["app_id"] = appId,
        ["app_key"] = appKey,
        ["app_secret"] = appSecret,
        ["target_server"] = 0,
        ["log_level"] = 0,
        ["external_platform_code"] = (int)PlatformCode.KAKAO,
        ["android_target_market"] = 0,
        ["android_screen_orientation"] = 0,
        ["android_csboard_orientation"] = 0,
    };

    /// <summary>
    /// For this flag and those below, false isn't the same as no call: false is stored and sent,
    /// and only a setter that was not called leaves its key out.
    /// </summary>
    public PropertyBuilder DisplaySdkVersion(bool flag) => Set("display_sdk_version", flag);
    public PropertyBuilder RequestTimeout(bool flag) => Set("request_timeout", flag);
    public PropertyBuilder RequireAgeVerification(bool flag) => Set("require_age_verification", flag);
    public PropertyBuilder EnableCameraGalleryProfile(bool flag) => Set("enable_camera_gallery_profile", flag);
    public PropertyBuilder AllowOldPolicy(bool flag) => Set("old_policy", flag);
    public PropertyBuilder ShareUdid(bool flag) => Set("share_udid", flag);
    public PropertyBuilder IS_DSA(bool flag) => Set("is_dsa", flag);
    public PropertyBuilder UseAnalytics(bool flag) => Set("use_analytics", flag);
    /// <summary>
    /// Replaces the constructor's 0 by the member's number, such as 4 for QUON_LIVE.
    /// </summary>
    public PropertyBuilder TargetServer(TargetServer target) => Set("target_server", (int)target);
    public PropertyBuilder LogLevel(LogLevel level) => Set("log_level", (int)level);
    public PropertyBuilder UseRetryUnfinishedPurchaseOnLogin(bool flag) => Set("use_retry_unfinished_purchase_onlogin", flag);
    public PropertyBuilder ExtraSessionInfo(string text) => SetText("extra_session_info", text);
    public PropertyBuilder ExternalPlatformSessionId(string text) => SetText("external_platform_session_id", text);
    /// <summary>
    /// The constructor has already put KAKAO here, so passing NONE is the way to send no platform
    /// at all: it becomes null and Set removes the key. NAVER, for example, stores 3.
    /// </summary>
    public PropertyBuilder ExternalPlatformCode(PlatformCode code) =>
        Set("external_platform_code", code == PlatformCode.NONE ? null : (int)code);
    public PropertyBuilder ExternalAccessToken(string text) => SetText("external_access_token", text);
    public PropertyBuilder ExternalNickname(string text) => SetText("external_nickname", text);
    public PropertyBuilder ExternalProfileImgUrl(string text) => SetText("external_profile_img_url", text);
    public PropertyBuilder AndroidMarket(Android.Market market) => Set("android_target_market", (int)market);
    public PropertyBuilder AndroidOnestoreApplicationId(string text) => SetText("android_onestore_application_id", text);
    public PropertyBuilder AndroidScreenOrientation(Android.ScreenOrientation orientation) =>
        Set("android_screen_orientation", (int)orientation);
    public PropertyBuilder AndroidCsboardOrientation(Android.ScreenOrientation orientation) =>
        Set("android_csboard_orientation", (int)orientation);
    public PropertyBuilder AndroidUseImei(bool flag) => Set("use_imei", flag);

    // For other systems: they have no place in the order, so the SDK never gets them.
    public PropertyBuilder iOSPurchaseVersion(iOS.PurchaseVersion purchaseVersion) => Set("ios_purchase_version", (int)purchaseVersion);
    public PropertyBuilder iOSScreenOrientation(iOS.SupportedScreenOrientation orientation) =>
        Set("ios_screen_orientation", (int)orientation);
    public PropertyBuilder iOSCsboardOrientation(iOS.SupportedScreenOrientation orientation) =>
        Set("ios_csboard_orientation", (int)orientation);
    public PropertyBuilder IOSUseNewPurchase(bool flag) => Set("ios_use_new_purchase", flag);
    public PropertyBuilder WsaAppVersion(string text) => SetText("wsa_app_version", text);

    /// <summary>
    /// Walks the order list and not the dictionary, so the sequence of the setter calls doesn't
    /// show. The pairs go into a new dictionary, which later setter calls leave unchanged; being
    /// filled without removals, it also keeps them in the listed order when it is serialized.
    /// </summary>
    public Dictionary<string, object?> Build() => order.Where(properties.ContainsKey).ToDictionary(key => key, key => properties[key]);

    public string ToJSON() => JSON.ToJson(Build());

    /// <summary>
    /// An empty text counts as not given, even after an earlier call: ExternalNickname("A")
    /// followed by ExternalNickname("") leaves no external_nickname.
    /// </summary>
    PropertyBuilder SetText(string key, string text) => Set(key, text == "" ? null : text);

    /// <summary>Null leaves it out.</summary>
    PropertyBuilder Set(string key, object? value)
    {
        // Remove does nothing for a key that isn't there, so a value that was never set can be
        // cleared too.
        if (value == null) properties.Remove(key);
        else properties[key] = value;
        return this;
    }
}

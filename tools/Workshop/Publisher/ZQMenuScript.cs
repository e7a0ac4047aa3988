using LanternMarch.Workshop;

namespace LanternMarch.ZorbePlus.Vakt.Example;

/// <summary>The first of the two menus.</summary>
sealed class ZQMenuScript : ZQMenu
{
    internal const string Scene = "ZQSampleScene";

    protected override string Title => "This is main sample scene";

    protected override Entry[] Left =>
    [
        new("init", "init", Init),
        new("login", "login"),
        new("openDashboard", "openDashboard"),
        new("openPromotionBanner", "openPromotionBanner"),
        new("openCustomerCenter", "openCustomerCenter", static () => Sdk.OpenCustomerCenter()),
        new("purchase", "testPayment", static () => Sdk.Purchase("inappid", Pair("request purchase suc: ", "request purchase fail: "))),
        new("openWebView", "openWebView", static () => Sdk.OpenWebView(Samples.Get("page"), Pair("openWebView suc: ", "openWebView fail: "))),
    ];

    protected override Entry[] Right =>
    [
        new("change scene to another scene", null, static () =>
        {
            Room.Open(ZQAnotherMenuScript.Scene);
            Sdk.LogTrackingEvent("category", "change");
        }),
        new("nickname profile", "openProfile for Nickname"),
        new("image profile", "openProfile for image"),
        new("LoginByExternProvider", "LoginByExternProvider"),
        new("LogoutByExternProvider", "LogoutByExternProvider"),
        new("UnregisterMemberByExternProvider", "UnregisterMemberByExternProvider"),
        new("RevokeMemberByExternProvider", "RevokeMemberByExternProvider"),
    ];

    static void Init()
    {
        var settings = ZorbePlusSettings.Instance;
        Sdk.Initialize(new PropertyBuilder(settings.ZorbeAppId, settings.ZorbeAppKey, settings.ZorbeAppSecret)
            .TargetServer(settings.TargetServer).LogLevel(settings.LogLevel).ShareUdid(false).AndroidUseImei(true).UseAnalytics(true)
            .AndroidMarket(settings.AndroidMarket).AndroidScreenOrientation(settings.AndroidScreenOrientation)
            .AndroidCsboardOrientation(settings.AndroidCSBoardOrientation).ToJSON());
    }
}

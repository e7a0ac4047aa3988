using System.Text.Json;
using LanternMarch.Workshop;

namespace LanternMarch.ZorbePlus.Vakt.Example;

/// <summary>The second menu. It also finishes what was bought in an earlier run.</summary>
sealed class ZQAnotherMenuScript : ZQMenu
{
    internal const string Scene = "ZQSampleAnotherScene";

    protected override string Title => "This is another sample scene";

    protected override Entry[] Left =>
    [
        new("CheckPublisherPolicy", "CheckPublisherPolicy",
            static () => Sdk.CheckPublisherPolicy(Pair("CheckPublisherPolicy suc: ", "CheckPublisherPolicy fail: "))),
        new("autologinWithSNS", "autologinWithSNS"),
        new("loginByGuest", "loginByGuest"),
        new("loginByFacebook", "loginByfacebook"),
        new("loginByGoogle", "loginByGoogle"),
        new("loginByNaver", "loginByNaver"),
        new("loginByKakao", "loginByKakao"),
    ];

    protected override Entry[] Right =>
    [
        new("change scene to main scene", null, static () => Room.Open(ZQMenuScript.Scene)),
        new("grantPermissions", "grantPermissions",
            static () => ZQAndroidExample.AskFor(Pair("grant permissions suc: ", "grant permission fail: "))),
        new("loginBySNS with access token", "loginBySNS with access token"),
        new("loginByMemberChoice", "loginByMemberChoice"),
        new("loginByAccessToken", "loginByAccessToken"),
        new("logoutWithSNS", "logoutWithSNS"),
        new("setAdvertisePolicy", "setAdvertisePolicy", FlipConsents),
    ];

    protected override void SetUp(BridgeEvents events) => (events.RetryLine, events.Retried) = ("OnRetryPurchase2", FinishRetried);

    static void FinishRetried(string msg)
    {
        if (JSON.FromJson<Dictionary<string, JsonElement>>(msg)?.GetValueOrDefault("value") is { ValueKind: JsonValueKind.Object } purchase)
            Sdk.FinishPurchase(Text("transaction_id"), Text("pay_id"));

        string? Text(string name) =>
            purchase.TryGetProperty(name, out var value) && value.ValueKind == JsonValueKind.String ? value.GetString() : null;
    }

    static void FlipConsents()
    {
        var (ads, nightAds) = (Sdk.IsAdvertiseTerm(), Sdk.IsAdvertiseNightTerm());
        Debug($"setAdvertisePolicy adTerm:{ads}, adNightTerm:{nightAds}");
        Sdk.SetAdvertisePolicy(!ads, !nightAds);
    }
}

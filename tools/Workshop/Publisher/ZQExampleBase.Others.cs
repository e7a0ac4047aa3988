using LanternMarch.Workshop;

namespace LanternMarch.ZorbePlus.Vakt.Example;

partial class ZQExampleBase
{
    Trial[] Others =>
    [
        Act("OpenCustomerCenter", static () =>
        {
            if (!Sdk.OpenCustomerCenter("EN")) ZQUtils.LogWarning("Open customer center failed?");
        }),
        Act("OpenTermsAndPolicy", Sdk.OpenTermsAndPolicy),
        Act("getAdvertisingID", () => LogResult.Text = Sdk.GetAdvertisingID()),
        Act("CheckNetworkStatus", static () => ZQUtils.Log($"result: {Sdk.CheckNetworkStatus()}")),
        Act("RegisterAlarm", static () => Sdk.RegisterAlarm(1000, 1000, "{}")),
        Act("CancelAlarm", static () => Sdk.CancelAlarm(1000)),
        .. OnAndOff("SetAdvertisePolicy", "SetAdvertisePolicy", static agree => Sdk.SetAdvertisePolicy(agree, agree)),
        Act("SetAdvertisePolicyLocalTrue", static () => Sdk.SetAdvertisePolicyLocal(true, true), "ZQ::SetAdvertisePolicyLocal true"),
        Act("SetAdvertisePolicyLocalFalse", static () => Sdk.SetAdvertisePolicyLocal(false, false), "ZQ::SetAdvertisePolicyLocal false"),
        Act("IsAdvertiseTerm", static () => ZQUtils.Log($"result: {Sdk.IsAdvertiseTerm()}")),
        Act("IsAdvertiseNightTerm", static () => ZQUtils.Log($"result: {Sdk.IsAdvertiseNightTerm()}")),
        Act("CheckPublisherPolicy", () => Sdk.CheckPublisherPolicy(Pair("CheckPublisherPolicy"))),
        new("CheckPublisherPolicyWithNation", () => Ask(CheckPublisherPolicyWithNation)),
        new("GeoIPRequest", () => Ask(GeoIPRequest)),
        new("IsPushAllow", static () => ZQUtils.Log($"ZQ::IsPushAllow : {Sdk.IsPushAllow()}")),
        new("IsLocalPushAllow", static () => ZQUtils.Log($"ZQ::IsLocalPushAllow : {Sdk.IsLocalPushAllow()}")),
        .. OnAndOff("SetPushAllow", "SetPushAllow - allow: {0}", Sdk.SetPushAllow),
        .. OnAndOff("SetLocalPushAllow", "SetLocalPushAllow - allow: {0}", Sdk.SetLocalPushAllow),
        new("PushPublish", () => PushPublish(Samples.Get("members"), "Hello")),
        new("ResetDevice", static () => ZQUtils.Log("ZQ:ResetDevice")),
        .. ((string[])["ExportContacts", "OpenFriendBlock", "CheckDeviceContacts", "CheckSMSEnable", "SetExternReferrer"])
            .Select(static name => Act(name)),
    ];

    static Trial[] OnAndOff(string name, string line, Action<bool> call) =>
        [.. ((bool[])[true, false]).Select(isOn => Act($"{name} {isOn}", () => call(isOn), "ZQ::" + string.Format(line, isOn)))];

    public bool CheckPublisherPolicyWithNation(string nation_cd)
    {
        ZQUtils.Log("ZQ::CheckPublisherPolicyWithNation nation" + nation_cd);
        Sdk.CheckPublisherPolicy(nation_cd, Pair("CheckPublisherPolicy"));
        return true;
    }

    public bool GeoIPRequest(string ip)
    {
        ZQUtils.Log("ZQ::GEO IP Check Region" + ip);
        Sdk.Request("/geoip/country/code/info", JSON.ToJson(new { ip }), "GET", false, "", Pair("GEO IP Request succ: ", "GEO IP Request fail: ", ""));
        return true;
    }

    /// <summary>The members' ids stand between bars.</summary>
    public void PushPublish(string memberIds, string message)
    {
        ZQUtils.Log($"ZQ:: - memberIds: {memberIds}, message: {message}");
        Sdk.PushPublish(memberIds.Split('|'), message, Pair("PushPublish"));
    }
}

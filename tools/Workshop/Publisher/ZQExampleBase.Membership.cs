using LanternMarch.Workshop;

namespace LanternMarch.ZorbePlus.Vakt.Example;

partial class ZQExampleBase
{
    Trial[] Membership =>
    [
        Login("LoginByPlayIDGuest", "LoginByGamePlayIDGuest", Sdk.LoginByGamePlayIdGuest),
        Login("LoginByPlayIDGuestCache", "LoginByGamePlayIDGuestCache",
            pair => ZQUtils.Log("ZQ::LoginByPlayIDGuestCache - member_id : " + Sdk.LoginByGamePlayIdGuestCache(pair))),
        Login("LoginByPlayIDGuest_DMQ", "LoginByGamePlayIDGuest_DMQ", Sdk.LoginByGamePlayIdGuest_DMQ),
        Login("LogoutWithGooglePlay", "LogoutWithGooglePlay", Sdk.LogoutWithGooglePlay),
        new("loginByProviderSNS", () => Ask(loginByProviderSNS)),
        Act("loginByProviderSNSTEST", () => LoginBySns("GOOGLE", Samples.Get("providerUser")), "ZQ:: loginByProviderSNS"),
        new("logoutByProviderSNS", Sdk.LogoutByProviderSNS),
        Act("checkOldMemeber", () => Sdk.CheckOldMember(
            Samples.Get("username"), Samples.Get("password"), Pair("ZQ:: -checkOldMember Success : ", "ZQ:: -checkOldMember Fail : ")),
            "ZQ:: username: " + Samples.Get("username")),
        .. ((ReadOnlySpan<string>)["Login", "AutoLogin", "AuthLoginWithSNS", "LoginByGuest", "GetProfileAll", "OpenMergeToZorbeId",
            "OpenMemberApprove", "OpenMemberApprovePurchase", "UnregisterAnonymousUser"]).ToArray().Select(static name => Act(name)),
    ];

    Trial Login(string name, string label, Action<ZQEventHandler> call) => Act(
        name, () => call(Pair($"{label} succ: ", $"{label} fail: ", "Login Success \n", "Login fail \n")),
        "ZQ::" + name, $"ZQ::small {char.ToLowerInvariant(name[0])}{name[1..]}");

    /// <summary>An empty text signs in as a guest.</summary>
    public bool loginByProviderSNS(string user)
    {
        ZQUtils.Log("ZQ:: loginByProviderSNS");
        ZQUtils.Log(user);
        LoginBySns(user == "" ? "GUEST" : "GOOGLE", user);
        return true;
    }

    void LoginBySns(string provider, string user) => Sdk.LoginByProviderSNS(
        provider, user, null, null, Pair("LoginByProviderSNS succ: ", "LoginByProviderSNS: ", "Login Success \n", "Login fail \n"));
}

using System.Collections.Immutable;
using LanternMarch.Workshop;
using static LanternMarch.ZorbePlus.Vakt.Constants.Android;

namespace LanternMarch.ZorbePlus.Vakt.Example;

/// <summary>The publisher's page for one kind of device. It neither listens to the SDK nor starts it.</summary>
class ZQIOSExample : ZQExampleBase
{
    protected override void Start() { }
}

sealed class ZQAndroidExample : ZQIOSExample
{
    protected override Trial[] Own => [Act("GrantPermissions", () => AskFor(Pair("GrantPermissions")))];

    /// <summary>Asks for those permissions that aren't granted yet.</summary>
    internal static void AskFor(ZQEventHandler answer)
    {
        var missing = Sdk.HasPermissions([Permission.CAMERA, Permission.READ_PHONE_STATE, Permission.GET_ACCOUNTS]);
        if (missing.Length > 0) Sdk.GrantPermissions(missing, answer);
    }
}

sealed class ZQWSAExample : ZQIOSExample
{
    const string ZQ_REQ_RANK_LIST = "/apps/{0}/leaderboards/{1}/@default/@default/friendsAll",
        ZQ_REQ_RANK_LIST_PARAM = """{ "app_friend_only" : "1" }""";

    protected override Trial[] Own =>
    [
        Act("PockerFriendsAll", () => Sdk.Request(
            string.Format(ZQ_REQ_RANK_LIST, Samples.Get("application"), Samples.Get("leaderboard")), ZQ_REQ_RANK_LIST_PARAM, "GET", true, "",
            Pair("Request succ:", "Request fail: "))),
    ];
}

sealed class ZQWindowsExample : ZQIOSExample
{
    static readonly ImmutableArray<string> urls = ["url1", "url2", "url3"];

    protected override Trial[] Own =>
    [
        OnlyThere("LoginByZorbeWeb", " - accessToken:"), OnlyThere("UpdateProfileImage"), OnlyThere("InitWebBrowser"),
        OnlyThere("NavigateModal1"), OnlyThere("NavigateModal2"), OnlyThere("Navigate1"), OnlyThere("Navigate2"), OnlyThere("MessageBox"),
    ];

    static Trial OnlyThere(string name, string more = "") =>
        Act(name, static () => ZQUtils.LogWarning("Only Windows works"), $"ZQ::{name}{more}");

    /// <summary>A random address from the list, but never the last.</summary>
    public static string getUrl() => Samples.Get(urls[Rands.RangeEx(0, urls.Length - 1)]);
}

using static LanternMarch.ZorbePlus.Vakt.Constants;

namespace LanternMarch.ZorbePlus.Vakt;

/// <summary>Puts a request to the publisher together, call by call. Device and language always stand in it.</summary>
public sealed class ParamBuilder
{
    readonly RequestValues values = new();
    string itemTitle = "";

    ParamBuilder() => DeviceCd(Constants.DeviceCd.IPHONE).Locale(Constants.Locale.KR);

    public ParamBuilder(string accessToken) : this() => AccessToken(accessToken);
    public ParamBuilder(string appId, string appKey, string appSecret) : this() => AppId(appId).AppKey(appKey).AppSecret(appSecret);

    public ParamBuilder AppId(string value) => Set("app_id", value);
    public ParamBuilder AppKey(string value) => Set("app_key", value);
    public ParamBuilder AppSecret(string value) => Set("app_secret", value);
    public ParamBuilder AppVersion(string value) => Set("app_ver", value);
    public ParamBuilder Udid(string value) => Set("udid", value);
    public ParamBuilder AccessToken(string value) => Set("access_token", value);
    public ParamBuilder Email(string value) => Set("email", value);
    public ParamBuilder Password(string value) => Set("passwd", value);
    public ParamBuilder OsVersion(string value) => Set("os_ver", value);
    public ParamBuilder DeviceCd(DeviceCd value) => Set("device_cd", value);
    public ParamBuilder Locale(Locale value) => Set("locale", value);
    public ParamBuilder ExtraInfo(string value) => Set("extra_info", value);
    public ParamBuilder DeviceToken(string value) => Set("device_token", value);
    public ParamBuilder InappId(string value) => Set("inapp_id", value);
    public ParamBuilder CheckFirst(bool value) => Set("check_first_yn", value);
    public ParamBuilder ProductId(string value) => Set("product_id", value);
    public ParamBuilder PayId(string value) => Set("pay_id", value);
    public ParamBuilder ExternAccessToken(string value) => Set("extern_access_token", value);
    public ParamBuilder MemberId(string value) => Set("member_id", value);
    public ParamBuilder MemberIds(string value) => Set("memberIds", value);
    public ParamBuilder Member_Ids(string value) => Set("member_ids", value);
    public ParamBuilder Allow(bool value) => Set("allow", value);
    public ParamBuilder Message(string value) => Set("message", value);
    public ParamBuilder Nickname(string value) => Set("nickname", value);
    public ParamBuilder ProfileImgUrl(string value) => Set("profile_img_url", value);
    public ParamBuilder PhoneNumber(string value) => Set("phone_number", value);
    public ParamBuilder Code(string value) => Set("code", value);
    public ParamBuilder Use(bool value) => Set("use", value);
    public ParamBuilder AppFriendOnly(bool value) => Set("app_friend_only", value);
    public ParamBuilder ZQFriendOnly(bool value) => Set("zq_friend_only", value);
    public ParamBuilder Score(long value) => Set("score", value);
    public ParamBuilder Start(int value) => Set("start", value);
    public ParamBuilder Size(int value) => Set("size", value);
    public ParamBuilder NewFriend(bool value) => Set("new_friend", value);
    public ParamBuilder Provider(ServiceProvider value) => Set("provider", $"{value}");
    public ParamBuilder ProviderClientId(string value) => Set("provider_client_id", value);
    public ParamBuilder ProviderUserSrl(string value) => Set("provider_user_srl", value);
    public ParamBuilder ProviderAccessToken(string value) => Set("provider_access_token", value);
    public ParamBuilder ProviderRefershToken(string value) => Set("provider_refresh_token", value);
    public ParamBuilder Ci(string value) => Set("ci", value);
    public ParamBuilder CiIssueDate(string value) => Set("ci_issue_date", value);
    public ParamBuilder Ad(bool value) => Set("ad_yn", value);
    public ParamBuilder AdNight(bool value) => Set("ad_night_yn", value);
    public ParamBuilder MemberCi(string value) => Set("member_ci", value);
    public ParamBuilder ChosenMemberId(long value) => Set("chosen_member_id", value);
    public ParamBuilder MobSvc(bool value) => Set("mob_svc_yn", value);
    public ParamBuilder Privacy(bool value) => Set("privacy_yn", value);
    public ParamBuilder Offline(string value) => Set("offline", value);
    public ParamBuilder IsForce(bool value) => Set("is_force", value);
    public ParamBuilder Gender(string value) => Set("gender", value);
    public ParamBuilder DistrictSrl(long value) => Set("district_srl", value);
    public ParamBuilder CountrySrl(long value) => Set("country_srl", value);
    public ParamBuilder Depth(int value) => Set("depth", value);

    /// <summary>Never sent.</summary>
    public ParamBuilder ItemTitle(string value)
    {
        itemTitle = value;
        return this;
    }

    public Dictionary<string, string> Build() => values.ToDictionary();

    ParamBuilder Set(string key, object? value)
    {
        values.Set(key, value);
        return this;
    }
}

using static LanternMarch.ZorbePlus.Vakt.Constants;

namespace LanternMarch.ZorbePlus.Vakt;

/// <summary>Puts a request to the publisher together, call by call. Device and language always stand in it.</summary>
public sealed class ParamBuilder
{
    readonly ZQParams values = new();

    ParamBuilder() => DeviceCd(Constants.DeviceCd.IPHONE).Locale(Constants.Locale.KR);

    public ParamBuilder(string accessToken) : this() => AccessToken(accessToken);
    public ParamBuilder(string appId, string appKey, string appSecret) : this() => AppId(appId).AppKey(appKey).AppSecret(appSecret);

    /// <summary>Kept as a text, so that zeros in front stay.</summary>
    public ParamBuilder AppId(string value) => Set(p => p.values.Set("app_id", value));

    public ParamBuilder AppKey(string value) => Set(p => p.appKey = value);
    public ParamBuilder AppSecret(string value) => Set(p => p.appSecret = value);
    public ParamBuilder AppVersion(string value) => Set(p => p.appVersion = value);
    public ParamBuilder Udid(string value) => Set(p => p.udid = value);
    public ParamBuilder AccessToken(string value) => Set(p => p.accessToken = value);
    public ParamBuilder Email(string value) => Set(p => p.email = value);
    public ParamBuilder Password(string value) => Set(p => p.password = value);
    public ParamBuilder OsVersion(string value) => Set(p => p.osVersion = value);
    public ParamBuilder DeviceCd(DeviceCd value) => Set(p => p.deviceCd = value);
    public ParamBuilder Locale(Locale value) => Set(p => p.locale = value);
    public ParamBuilder ExtraInfo(string value) => Set(p => p.extraInfo = value);
    public ParamBuilder DeviceToken(string value) => Set(p => p.deviceToken = value);
    public ParamBuilder InappId(string value) => Set(p => p.inappId = value);
    public ParamBuilder CheckFirst(bool value) => Set(p => p.checkFirst = value);
    public ParamBuilder ProductId(string value) => Set(p => p.productId = value);
    public ParamBuilder PayId(string value) => Set(p => p.payId = value);
    public ParamBuilder ExternAccessToken(string value) => Set(p => p.externAccessToken = value);
    public ParamBuilder MemberId(string value) => Set(p => p.memberId = value);
    public ParamBuilder MemberIds(string value) => Set(p => p.memberIds = value);
    public ParamBuilder Member_Ids(string value) => Set(p => p.member_ids = value);
    public ParamBuilder Allow(bool value) => Set(p => p.allow = value);
    public ParamBuilder Message(string value) => Set(p => p.message = value);
    public ParamBuilder Nickname(string value) => Set(p => p.nickname = value);
    public ParamBuilder ProfileImgUrl(string value) => Set(p => p.profileImgUrl = value);
    public ParamBuilder PhoneNumber(string value) => Set(p => p.phoneNumber = value);
    public ParamBuilder Code(string value) => Set(p => p.code = value);
    public ParamBuilder Use(bool value) => Set(p => p.use = value);
    public ParamBuilder AppFriendOnly(bool value) => Set(p => p.appFriendOnly = value);
    public ParamBuilder ZQFriendOnly(bool value) => Set(p => p.zqFriendOnly = value);
    public ParamBuilder Score(long value) => Set(p => p.score = value);
    public ParamBuilder Start(int value) => Set(p => p.start = value);
    public ParamBuilder Size(int value) => Set(p => p.size = value);
    public ParamBuilder NewFriend(bool value) => Set(p => p.newFriend = value);
    public ParamBuilder Provider(ServiceProvider value) => Set(p => p.provider = value);
    public ParamBuilder ProviderClientId(string value) => Set(p => p.providerClientId = value);
    public ParamBuilder ProviderUserSrl(string value) => Set(p => p.providerUserSrl = value);
    public ParamBuilder ProviderAccessToken(string value) => Set(p => p.providerAccessToken = value);
    public ParamBuilder ProviderRefershToken(string value) => Set(p => p.providerRefreshToken = value);
    public ParamBuilder Ci(string value) => Set(p => p.ci = value);
    public ParamBuilder CiIssueDate(string value) => Set(p => p.ciIssueDate = value);
    public ParamBuilder Ad(bool value) => Set(p => p.ad = value);
    public ParamBuilder AdNight(bool value) => Set(p => p.adNight = value);
    public ParamBuilder MemberCi(string value) => Set(p => p.memberCi = value);
    public ParamBuilder ChosenMemberId(long value) => Set(p => p.chosenMemberId = value);
    public ParamBuilder MobSvc(bool value) => Set(p => p.mobSvc = value);
    public ParamBuilder Privacy(bool value) => Set(p => p.privacy = value);
    public ParamBuilder Offline(string value) => Set(p => p.offline = value);
    public ParamBuilder IsForce(bool value) => Set(p => p.isForce = value);
    public ParamBuilder Gender(string value) => Set(p => p.gender = value);
    public ParamBuilder DistrictSrl(long value) => Set(p => p.districtSrl = value);
    public ParamBuilder CountrySrl(long value) => Set(p => p.countrySrl = value);
    public ParamBuilder Depth(int value) => Set(p => p.depth = value);
    public ParamBuilder ItemTitle(string value) => Set(p => p.itemTitle = value);

    public Dictionary<string, string> Build() => values.ToDictionary();

    ParamBuilder Set(Action<ZQParams> set)
    {
        set(values);
        return this;
    }
}

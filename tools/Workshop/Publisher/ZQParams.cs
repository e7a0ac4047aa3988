using static LanternMarch.ZorbePlus.Vakt.Constants;

namespace LanternMarch.ZorbePlus.Vakt;

/// <summary>The values of a request to the publisher. An empty text counts as not set.</summary>
public sealed class ZQParams
{
    internal readonly RequestValues values = new();

    public int? appId { get => values.Get<int?>("app_id"); set => values.Set("app_id", value); }
    public string? appKey { get => values.Get<string>("app_key"); set => values.Set("app_key", value); }
    public string? appSecret { get => values.Get<string>("app_secret"); set => values.Set("app_secret", value); }
    public string? appVersion { get => values.Get<string>("app_ver"); set => values.Set("app_ver", value); }
    public string? udid { get => values.Get<string>("udid"); set => values.Set("udid", value); }
    public string? accessToken { get => values.Get<string>("access_token"); set => values.Set("access_token", value); }
    public string? checkToken { get => values.Get<string>("check_token"); set => values.Set("check_token", value); }
    public string? email { get => values.Get<string>("email"); set => values.Set("email", value); }
    public string? username { get => values.Get<string>("username"); set => values.Set("username", value); }
    public string? password { get => values.Get<string>("passwd"); set => values.Set("passwd", value); }
    public string? osVersion { get => values.Get<string>("os_ver"); set => values.Set("os_ver", value); }
    public DeviceCd? deviceCd { get => values.Get<DeviceCd?>("device_cd"); set => values.Set("device_cd", value); }
    public LocalCd? localCd { get => values.Get<LocalCd?>("local_cd"); set => values.Set("local_cd", value); }
    public SnsCd? snsCd { get => values.Get<SnsCd?>("sns_cd"); set => values.Set("sns_cd", value); }
    public Locale? locale { get => values.Get<Locale?>("locale"); set => values.Set("locale", value); }
    public string? extraInfo { get => values.Get<string>("extra_info"); set => values.Set("extra_info", value); }
    public string? deviceToken { get => values.Get<string>("device_token"); set => values.Set("device_token", value); }
    public string? inappId { get => values.Get<string>("inapp_id"); set => values.Set("inapp_id", value); }
    public bool? checkFirst { get => values.Get<bool?>("check_first_yn"); set => values.Set("check_first_yn", value); }
    public string? productId { get => values.Get<string>("product_id"); set => values.Set("product_id", value); }
    public string? payId { get => values.Get<string>("pay_id"); set => values.Set("pay_id", value); }
    public string? externUserSrl { get => values.Get<string>("extern_user_srl"); set => values.Set("extern_user_srl", value); }
    public string? externNickname { get => values.Get<string>("extern_nickname"); set => values.Set("extern_nickname", value); }
    public string? externProfileImgUrl
    {
        get => values.Get<string>("extern_profile_img_url");
        set => values.Set("extern_profile_img_url", value);
    }
    public string? externAccessToken { get => values.Get<string>("extern_access_token"); set => values.Set("extern_access_token", value); }
    public string? externAccessTokenSecret
    {
        get => values.Get<string>("extern_access_token_secret");
        set => values.Set("extern_access_token_secret", value);
    }
    public string? memberId { get => values.Get<string>("member_id"); set => values.Set("member_id", value); }
    public string? memberIds { get => values.Get<string>("memberIds"); set => values.Set("memberIds", value); }
    public string? member_ids { get => values.Get<string>("member_ids"); set => values.Set("member_ids", value); }
    public bool? allow { get => values.Get<bool?>("allow"); set => values.Set("allow", value); }
    public string? message { get => values.Get<string>("message"); set => values.Set("message", value); }
    public string? nickname { get => values.Get<string>("nickname"); set => values.Set("nickname", value); }
    public string? profileImgUrl { get => values.Get<string>("profile_img_url"); set => values.Set("profile_img_url", value); }
    public string? phoneNumber { get => values.Get<string>("phone_number"); set => values.Set("phone_number", value); }
    public string? code { get => values.Get<string>("code"); set => values.Set("code", value); }
    public bool? use { get => values.Get<bool?>("use"); set => values.Set("use", value); }
    public bool? appFriendOnly { get => values.Get<bool?>("app_friend_only"); set => values.Set("app_friend_only", value); }
    public bool? zqFriendOnly { get => values.Get<bool?>("zq_friend_only"); set => values.Set("zq_friend_only", value); }
    public long? score { get => values.Get<long?>("score"); set => values.Set("score", value); }
    public int? start { get => values.Get<int?>("start"); set => values.Set("start", value); }
    public int? size { get => values.Get<int?>("size"); set => values.Set("size", value); }
    public bool? newFriend { get => values.Get<bool?>("new_friend"); set => values.Set("new_friend", value); }
    public ServiceProvider? provider { get => values.Get<ServiceProvider?>("provider"); set => values.Set("provider", value); }
    public string? providerClientId { get => values.Get<string>("provider_client_id"); set => values.Set("provider_client_id", value); }
    public string? providerUserSrl { get => values.Get<string>("provider_user_srl"); set => values.Set("provider_user_srl", value); }
    public string? providerAccessToken
    {
        get => values.Get<string>("provider_access_token");
        set => values.Set("provider_access_token", value);
    }
    public string? providerRefreshToken
    {
        get => values.Get<string>("provider_refresh_token");
        set => values.Set("provider_refresh_token", value);
    }
    public string? ci { get => values.Get<string>("ci"); set => values.Set("ci", value); }
    public string? ciIssueDate { get => values.Get<string>("ci_issue_date"); set => values.Set("ci_issue_date", value); }
    public bool? ad { get => values.Get<bool?>("ad_yn"); set => values.Set("ad_yn", value); }
    public bool? adNight { get => values.Get<bool?>("ad_night_yn"); set => values.Set("ad_night_yn", value); }
    public string? memberCi { get => values.Get<string>("member_ci"); set => values.Set("member_ci", value); }
    public long? chosenMemberId { get => values.Get<long?>("chosen_member_id"); set => values.Set("chosen_member_id", value); }
    public bool? mobSvc { get => values.Get<bool?>("mob_svc_yn"); set => values.Set("mob_svc_yn", value); }
    public bool? privacy { get => values.Get<bool?>("privacy_yn"); set => values.Set("privacy_yn", value); }
    public string? offline { get => values.Get<string>("offline"); set => values.Set("offline", value); }
    public bool? isForce { get => values.Get<bool?>("is_force"); set => values.Set("is_force", value); }
    public string? gender { get => values.Get<string>("gender"); set => values.Set("gender", value); }
    public long? districtSrl { get => values.Get<long?>("district_srl"); set => values.Set("district_srl", value); }
    public long? countrySrl { get => values.Get<long?>("country_srl"); set => values.Set("country_srl", value); }
    public int? depth { get => values.Get<int?>("depth"); set => values.Set("depth", value); }
    public bool? agreeMarketing { get => values.Get<bool?>("agree_marketing_yn"); set => values.Set("agree_marketing_yn", value); }
    public bool? agreeMobileService
    {
        get => values.Get<bool?>("agree_mobile_service_yn");
        set => values.Set("agree_mobile_service_yn", value);
    }
    public bool? agreeZorbe { get => values.Get<bool?>("agree_zorbe_yn"); set => values.Set("agree_zorbe_yn", value); }
    public bool? agreePrivary { get => values.Get<bool?>("agree_privacy_yn"); set => values.Set("agree_privacy_yn", value); }
    public string? token { get => values.Get<string>("token"); set => values.Set("token", value); }
    public string? packageList { get => values.Get<string>("package_list"); set => values.Set("package_list", value); }
    public string? imei { get => values.Get<string>("imei"); set => values.Set("imei", value); }
    public string? option1 { get => values.Get<string>("option1"); set => values.Set("option1", value); }
    public string? option2 { get => values.Get<string>("option2"); set => values.Set("option2", value); }
    public string? option3 { get => values.Get<string>("option3"); set => values.Set("option3", value); }
    public string? option4 { get => values.Get<string>("option4"); set => values.Set("option4", value); }
    public string? option5 { get => values.Get<string>("option5"); set => values.Set("option5", value); }
    public string? captcha { get => values.Get<string>("captcha"); set => values.Set("captcha", value); }
    public string? feeling { get => values.Get<string>("feeling"); set => values.Set("feeling", value); }
    public string? accountSrl { get => values.Get<string>("account_srl"); set => values.Set("account_srl", value); }
    public bool? merge { get => values.Get<bool?>("merge_yn"); set => values.Set("merge_yn", value); }
    public string? version { get => values.Get<string>("version"); set => values.Set("version", value); }
    public PlatformCd? platformCd { get => values.Get<PlatformCd?>("platform_cd"); set => values.Set("platform_cd", value); }
    public bool? adTermsAgree { get => values.Get<bool?>("ad_terms_agree_yn"); set => values.Set("ad_terms_agree_yn", value); }
    public bool? adNightAgree { get => values.Get<bool?>("ad_night_agree_yn"); set => values.Set("ad_night_agree_yn", value); }
    public string? storeId { get => values.Get<string>("storeId"); set => values.Set("storeId", value); }
    public string? tid { get => values.Get<string>("tid"); set => values.Set("tid", value); }
    public string? userPayload { get => values.Get<string>("userPayload"); set => values.Set("userPayload", value); }
    public string? data { get => values.Get<string>("data"); set => values.Set("data", value); }
    public string? gameAuth { get => values.Get<string>("gameAuth"); set => values.Set("gameAuth", value); }
    public string? referrer { get => values.Get<string>("referrer"); set => values.Set("referrer", value); }
    public string? deviceId { get => values.Get<string>("device_id"); set => values.Set("device_id", value); }
    public bool? isReview { get => values.Get<bool?>("is_review"); set => values.Set("is_review", value); }
    public bool? rewardOnly { get => values.Get<bool?>("reward_only"); set => values.Set("reward_only", value); }
    public string? rewardId { get => values.Get<string>("reward_id"); set => values.Set("reward_id", value); }
    public string? snsUserSrl { get => values.Get<string>("sns_user_srl"); set => values.Set("sns_user_srl", value); }
    public bool? block { get => values.Get<bool?>("block"); set => values.Set("block", value); }
    public bool? useYn { get => values.Get<bool?>("use_yn"); set => values.Set("use_yn", value); }
    public bool? deleteZq { get => values.Get<bool?>("delete_zq"); set => values.Set("delete_zq", value); }
    public bool? deleteContact { get => values.Get<bool?>("delete_contact"); set => values.Set("delete_contact", value); }

    /// <summary>Never sent.</summary>
    public string? itemTitle { get; set; }

    public Dictionary<string, string> ToDictionary() => values.ToDictionary();
}

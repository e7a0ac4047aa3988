using System.Collections.Immutable;
using System.Globalization;

namespace LanternMarch.ZorbePlus.Vakt;

/// <summary>The named values of a request as the publisher's interface wants them: in one order, and without what isn't set.</summary>
sealed class RequestValues
{
    static readonly ImmutableArray<string> order =
    [
        "app_id", "app_key", "app_secret", "app_ver", "udid", "access_token", "check_token", "email", "username", "passwd", "os_ver",
        "device_cd", "local_cd", "sns_cd", "locale", "extra_info", "device_token", "inapp_id", "check_first_yn", "product_id", "pay_id",
        "extern_user_srl", "extern_nickname", "extern_profile_img_url", "extern_access_token", "extern_access_token_secret", "member_id",
        "memberIds", "member_ids", "allow", "message", "nickname", "profile_img_url", "phone_number", "code", "use", "app_friend_only",
        "zq_friend_only", "score", "start", "size", "new_friend", "provider", "provider_client_id", "provider_user_srl",
        "provider_access_token", "provider_refresh_token", "ci", "ci_issue_date", "ad_yn", "ad_night_yn", "member_ci",
        "chosen_member_id", "mob_svc_yn", "privacy_yn", "offline", "is_force", "gender", "district_srl", "country_srl", "depth",
        "agree_marketing_yn", "agree_mobile_service_yn", "agree_zorbe_yn", "agree_privacy_yn", "token", "package_list", "imei",
        "option1", "option2", "option3", "option4", "option5", "captcha", "feeling", "account_srl", "merge_yn", "version", "platform_cd",
        "ad_terms_agree_yn", "ad_night_agree_yn", "storeId", "tid", "userPayload", "data", "gameAuth", "referrer", "device_id",
        "is_review", "reward_only", "reward_id", "sns_user_srl", "block", "use_yn", "delete_zq", "delete_contact",
    ];

    readonly Dictionary<string, object> values = [];

    internal T? Get<T>(string key) => values.TryGetValue(key, out var value) ? (T)value : default;

    /// <summary>Null or an empty text removes the value.</summary>
    internal void Set(string key, object? value)
    {
        if (value is null or "") values.Remove(key);
        else values[key] = value;
    }

    internal Dictionary<string, string> ToDictionary() =>
        order.Where(values.ContainsKey).ToDictionary(key => key, key => Write(key, values[key]));

    /// <summary>The publisher wants some flags as 1 and 0, others as True and False, the rest as Y and N.</summary>
    static string Write(string key, object value) => (key, value) switch
    {
        ("app_friend_only", bool isOn) => isOn ? "1" : "0",
        ("allow" or "use" or "is_review" or "reward_only" or
            "block" or "use_yn" or "delete_zq" or "delete_contact", bool isOn) => isOn ? "True" : "False",
        (_, bool isOn) => isOn ? "Y" : "N",
        _ => Convert.ToString(value, CultureInfo.InvariantCulture)!,
    };
}

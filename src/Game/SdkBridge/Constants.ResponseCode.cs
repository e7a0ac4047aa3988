/*
 * Names the result codes of the SDK and keeps a ready JSON answer for six of them. Say makes each
 * text once, when the static fields are initialised.
 */
namespace LanternMarch.ZorbePlus.Vakt;

public static partial class Constants
{
    /// <summary>How an answer of the SDK went: its "response_code".</summary>
    public enum ResponseCode
    {
        SUCCESS = 0,
        TIMEOUT = 100,
        HTTP_STATUS_FAIL = 200,
        LOGIC_FAIL = 300,
        MARKET_FAIL = 400,
        USER_CANCEL = 500,
        UNKNOWN = 600,
        PERMISSION_REQUIRED = 900,
    }

    public static readonly string RESPONSE_SUCCESS = Say(ResponseCode.SUCCESS);
    public static readonly string RESPONSE_LOGIC_FAIL = Say(ResponseCode.LOGIC_FAIL);
    public static readonly string RESPONSE_TIMEOUT = Say(ResponseCode.TIMEOUT);
    public static readonly string RESPONSE_HTTP_FAIL = Say(ResponseCode.HTTP_STATUS_FAIL);
    public static readonly string RESPONSE_USER_CANCEL = Say(ResponseCode.USER_CANCEL);
    public static readonly string RESPONSE_PERMISSION_REQUIRED = Say(ResponseCode.PERMISSION_REQUIRED);

    /// <summary>
    /// SUCCESS gives {"response_code":0}, USER_CANCEL gives
    /// {"response_code":500,"result_msg":"USER_CANCEL"}. The message is the member's own name, so
    /// renaming a member changes the text.
    /// </summary>
    static string Say(ResponseCode code)
    {
        var answer = new Dictionary<string, object?> { ["response_code"] = (int)code };
        if (code != ResponseCode.SUCCESS) answer["result_msg"] = $"{code}";
        return JSON.ToJson(answer);
    }
}

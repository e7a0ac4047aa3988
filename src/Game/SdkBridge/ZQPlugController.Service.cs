/*
 * Passes requests about help, repairs, push messages, alarms, tracking and the device to the
 * publisher's SDK. The operations hand a method name and its arguments to Call, Ask or AskText,
 * which go through zqFacade, set in Awake. The names are plain strings, so the compiler doesn't
 * notice a wrong one. Ask is true only if the SDK returns true itself: null or a value of another
 * type counts as false. Later answers come through listeners such as OnPushGroup or through what
 * registerCallback returns. PushPublish and OpenWebView never reach the SDK.
 */
using static LanternMarch.ZorbePlus.Vakt.Constants;

namespace LanternMarch.ZorbePlus.Vakt;

// Help, repairs, messages and the device.
public sealed partial class ZQPlugController
{
    public bool OpenCustomerCenter()
    {
        ZQUtils.Log("ZQ::OpenCustomerCenter");
        return Ask("openCustomerCenter");
    }

    /// <summary>
    /// The overloads share one SDK method and differ only in their arguments. A single text is the
    /// nation, but the first of two is the language, so adding a type to a call also changes what
    /// its first argument means.
    /// </summary>
    public bool OpenCustomerCenter(string nation_cd)
    {
        ZQUtils.Log("ZQ::OpenCustomerCenter nation : " + nation_cd);
        return Ask("openCustomerCenter", nation_cd);
    }

    public bool OpenCustomerCenter(string force_lang, string type_cd)
    {
        ZQUtils.Log($"ZQ::OpenCustomerCenter force_lang : {force_lang} {type_cd}");
        return Ask("openCustomerCenter", force_lang, type_cd);
    }

    public void OpenTermsAndPolicy()
    {
        ZQUtils.Log("ZQ::OpenTermsAndPolicy");
        Call("openTermsAndPolicy");
    }

    /// <summary>Whether the service is closed for repairs; <see cref="OnInspection"/> tells.</summary>
    public void CheckInspection()
    {
        ZQUtils.Log("ZQ::checkInspection");
        Call("checkInspection");
    }

    /// <summary>Calls the publisher's own web interface.</summary>
    public void Request(string path, string jsonParam, string method, bool requireAccessToken, string extraInfo, ZQEventHandler callback)
    {
        // Log masks JSON values by the names of their members: {"accessToken":"abc"} in jsonParam
        // is written as {"accessToken":"***"}. The call below still sends the text unchanged.
        ZQUtils.Log($"ZQ::Request - path:{path}, jsonParam: {jsonParam}, method:{method}, requireAccessToken:{requireAccessToken}, " +
            $"extraInfo: {extraInfo}");
        Call("request", path, jsonParam, method, requireAccessToken, extraInfo, registerCallback(callback));
    }

    public bool IsPushAllow()
    {
        ZQUtils.Log("ZQ::IsPushAllow");
        return Ask("isPushAllow");
    }

    public void SetPushAllow(bool allow)
    {
        ZQUtils.Log("ZQ::SetPushAllow - allow:" + allow);
        Call("setPushAllow", allow);
    }

    /// <summary>
    /// Throws after logging, so the callback is never used and callers must be ready for the
    /// exception.
    /// </summary>
    public void PushPublish(string[] memberIds, string message, ZQEventHandler callback)
    {
        ZQUtils.Log($"ZQ::PushSetAllow - memberIds:{string.Join(',', memberIds)}, message:{message}");
        throw new NotImplementedException("The SDK can't send messages to players.");
    }

    public bool IsLocalPushAllow()
    {
        ZQUtils.Log("ZQ::IsLocalPushAllow");
        return Ask("isLocalPushAllow");
    }

    public void SetLocalPushAllow(bool allow)
    {
        ZQUtils.Log("ZQ::SetLocalPushAllow - allow:" + allow);
        Call("setLocalPushAllow", allow);
    }

    public void SetPushGroup(string pushgroup, string locale, ZQEventHandler callback)
    {
        ZQUtils.Log($"ZQ::SetPushGroup pushgroup : {pushgroup}locale : {locale}");
        OnPushGroup = callback;
        // The SDK takes them the other way round.
        Call("setPushGroup", registerCallback(callback), locale, pushgroup);
    }

    public void GetPushGroup(ZQEventHandler callback)
    {
        ZQUtils.Log("ZQ::GetPushGroup");
        // SetPushGroup sets the same listener, so the later of the two calls decides who stands in
        // OnPushGroup. The callback is also registered and goes along with the call.
        OnPushGroup = callback;
        Call("getPushGroup", registerCallback(callback));
    }

    /// <summary>
    /// The caller chooses alarmId and has to remember it: nothing is returned here, and CancelAlarm
    /// takes only that number.
    /// </summary>
    public void RegisterAlarm(int alarmId, long intervalTime, string jsonMessage)
    {
        ZQUtils.Log("ZQ::RegisterAlarm");
        Call("registerAlarm", alarmId, intervalTime, jsonMessage);
    }

    public void CancelAlarm(int alarmId)
    {
        ZQUtils.Log("ZQ::CancelAlarm");
        Call("cancelAlarm", alarmId);
    }

    public void LogTrackingEvent(string category, string action)
    {
        ZQUtils.Log("ZQ::logTrackingEvent category:" + category);
        Call("logTrackingEvent", category, action);
    }

    public void SendELK(string type, string jsonParam)
    {
        ZQUtils.Log("ZQ::SendELK log : " + jsonParam);
        Call("sendelk", type, jsonParam);
    }

    public void SendDownloadLog(string app_version, string status, int file_count, int file_size, string jsonParam)
    {
        ZQUtils.Log("ZQ::SendELK Download log: " + jsonParam);
        Call("sendDownloadLog", app_version, status, file_count, file_size, jsonParam);
    }

    public string GetAdvertisingID()
    {
        ZQUtils.Log("ZQ::getAdvertisingID");
        // AskText turns null, or anything that isn't a text, into "", so callers test for an empty
        // text and not for null.
        return AskText("getAdvertisingID");
    }

    public int CheckNetworkStatus()
    {
        ZQUtils.Log("ZQ::CheckNetworkStatus");
        // Only a boxed int counts. Null or another type, even a long, gives 0, which callers can't
        // tell from a 0 that the SDK returned.
        return zqFacade.Call("checkNetworkStatus") is int status ? status : 0;
    }

    /// <summary>
    /// The SDK takes the callback first and then one text with all the names, joined by colons: A
    /// and B become "android.permission.A:android.permission.B". An empty array still makes the
    /// call, with an empty text.
    /// </summary>
    public void GrantPermissions(Android.Permission[] permissions, ZQEventHandler callback) =>
        Call("grantPermissions", registerCallback(callback), string.Join(':', permissions.Select(NameOf)));

    /// <summary>In spite of its name, it returns the permissions that are missing.</summary>
    public Android.Permission[] HasPermissions(Android.Permission[] permissions) =>
        [.. permissions.Where(permission => !Ask("hasPermission", NameOf(permission)))];

    /// <summary>
    /// The value's own name becomes part of the text that the SDK gets, so renaming a member of
    /// Android.Permission changes what is asked for.
    /// </summary>
    static string NameOf(Android.Permission permission) => PERMISSION_PREFIX + permission;

    /// <summary>
    /// The array travels as one argument, followed by repeatParam. The overload below calls the
    /// same SDK method with a single number instead.
    /// </summary>
    public void vibrateDevice(long[] pattern, int repeatParam) => Call("vibrateDevice", pattern, repeatParam);
    public void vibrateDevice(long vTime) => Call("vibrateDevice", vTime);
    public void vibrateCancel() => Call("vibrateCancel");

    /// <summary>No page opens: the SDK has no method for it.</summary>
    public void OpenWebView(string url, ZQEventHandler callback) => ZQUtils.Log("ZQ::openWebView");
}

/*
 * Receives the SDK's messages as text and hands each to the listeners it belongs to. A call stores
 * its listeners through registerCallback; OnEvent finds them by id, runs one of the pair and
 * forgets them. Long messages arrive through OnEvent2, which gathers their parts in splitMsgsMap
 * and gives the joined text to OnEvent. Messages with the id "main" go through Tell, which picks
 * the latest listeners of that kind or an event by the method's name.
 */
using System.Globalization;

namespace LanternMarch.ZorbePlus.Vakt;

// Messages read "id|method|param". The id is the one that a call was given, or "main" for messages that answer no call.
public sealed partial class ZQPlugController
{
    const string Broadcast = "main";

    /// <summary>
    /// Listeners that still wait for their answer, by the id from registerCallback. OnEvent removes
    /// an entry once it has been answered, so a second message with that id counts as unregistered.
    /// </summary>
    readonly Dictionary<string, ZQEventHandler> handlerMap = [];

    /// <summary>Messages of which only some parts are here, by id and method.</summary>
    readonly Dictionary<string, SortedDictionary<int, string>> splitMsgsMap = [];

    public event Action<string>? OnViewClose, OnViewError, OnRetryPurchase, OnUnfinishPurchaseCount, OnRetryUnfinishedPurchaseStart,
        OnRetryUnfinishedPurchaseEnd, OnReceiveNotification, OnPromotion, OnPromotionFail, OnForceClose, OnInspection;

    // The latest listeners of each kind. They stay, for answers that name no call.
    public ZQEventHandler? OnLogin { get; private set; }
    public ZQEventHandler? OnLogout { get; private set; }
    public ZQEventHandler? OnPurchase { get; private set; }
    public ZQEventHandler? OnRestoreCompletedPurchases { get; private set; }
    public ZQEventHandler? OnRestoreCompleted { get; private set; }
    public ZQEventHandler? OnPriceLocalization { get; private set; }
    public ZQEventHandler? OnRequest { get; private set; }
    public ZQEventHandler? OnCheckPublisherPolicy { get; private set; }
    public ZQEventHandler? GetMemberId { get; private set; }
    public ZQEventHandler? OnPushGroup { get; private set; }
    public ZQEventHandler? OnConflict { get; private set; }

    /// <summary>Gives the id under which these listeners get their one answer; empty without any.</summary>
    string registerCallback(ZQEventHandler? callback)
    {
        if (callback == null) return "";
        var id = Guid.NewGuid().ToString();
        handlerMap[id] = callback;
        return id;
    }

    /// <summary>Takes a whole message.</summary>
    public void OnEvent(string msg)
    {
        // The limit of three keeps bars inside the last part: "main|onLogin|a|b" gives the param
        // "a|b". A message with fewer than two bars doesn't match and is dropped after the log
        // entry.
        if (msg.Split('|', 3) is not [var id, var method, var param])
        {
            ZQUtils.LogError($"ZQListener parse error. source:{msg},e:It should have three parts.");
            return;
        }
        if (handlerMap.TryGetValue(id, out var callback))
        {
            // The listeners run before their entry is removed, so if one throws, the id stays
            // registered.
            invokeCallback(method, param, callback);
            handlerMap.Remove(id);
            return;
        }
        // Broadcasts pass here as well, since "main" is never handed out as an id. The warning
        // alone therefore doesn't mean that a message was lost.
        ZQUtils.LogWarning("Unregistered callback handler: " + method);
        if (id == Broadcast) Tell(method, param);
    }

    /// <summary>Takes a part of a long message, "id|method|number|count|part".</summary>
    public void OnEvent2(string msg)
    {
        var words = msg.Split('|', 5);
        // The part itself is never logged: it may begin in the middle of a secret, which the mask wouldn't recognise.
        var source = string.Join('|', words[..Math.Min(4, words.Length)]);
        ZQUtils.Log("OnEvent2 Msg : " + source);
        try
        {
            // Too few words or a text that isn't a number throws here, and the catch below turns
            // that into a log entry.
            var (index, count) = (int.Parse(words[2], CultureInfo.InvariantCulture), int.Parse(words[3], CultureInfo.InvariantCulture));
            var key = words[0] + words[1];
            if (!splitMsgsMap.TryGetValue(key, out var parts)) splitMsgsMap[key] = parts = [];
            // Sorted by number, so the parts may come in any order: 2, 0, 1 are joined as 0, 1, 2.
            // Add throws on a number that is already there, so a repeated part is logged and the
            // first one stays.
            parts.Add(index, words[4]);
            // The number of parts received decides, not the highest index, so it makes no
            // difference here whether counting starts at 0 or 1.
            if (parts.Count < count) return;
            // Removed before the message is passed on, so that the next long one with the same id
            // and method starts empty even if a listener throws. Such an exception also ends in
            // the catch below and is logged as a parse error.
            splitMsgsMap.Remove(key);
            OnEvent($"{words[0]}|{words[1]}|{string.Concat(parts.Values)}");
        }
        catch (Exception e) { ZQUtils.LogError($"ZQListener parse error. source:{source},e:{e.Message}"); }
    }

    /// <summary>
    /// The method's name alone decides: "onLoginFail" contains "Fail" and goes to Fail, "onLogin"
    /// goes to Success. The case of the letters counts, and without listeners nothing happens.
    /// </summary>
    static void invokeCallback(string method, string param, ZQEventHandler? callback)
    {
        if (method.Contains("Fail")) callback?.Fail(param);
        else callback?.Success(param);
    }

    void Tell(string method, string param)
    {
        switch (method)
        {
            case "onLogin" or "onLoginFail": invokeCallback(method, param, OnLogin); break;
            case "onLogout" or "onLogoutFail": invokeCallback(method, param, OnLogout); break;
            // The guard covers both names, so without purchase listeners a failure goes to
            // TellRetried too, and the param is then all that is passed on; the method's name is
            // not.
            case "onPurchase" or "onPurchaseFail" when OnPurchase == null: TellRetried(param); break;
            case "onPurchase" or "onPurchaseFail": invokeCallback(method, param, OnPurchase); break;
            case "onRestoreCompletedPurchases" or "onRestoreCompletedPurchasesFail":
                invokeCallback(method, param, OnRestoreCompletedPurchases);
                break;
            case "onRestoreCompleted" or "onRestoreCompletedFail": invokeCallback(method, param, OnRestoreCompleted); break;
            case "onPriceLocalization" or "onPriceLocalizationFail": invokeCallback(method, param, OnPriceLocalization); break;
            case "onRequest" or "onRequestFail": invokeCallback(method, param, OnRequest); break;
            case "onCheckPublisherPolicy" or "onCheckPublisherPolicyFail": invokeCallback(method, param, OnCheckPublisherPolicy); break;
            case "onConflict" or "onConflictFail": invokeCallback(method, param, OnConflict); break;
            case "onViewClose": OnViewClose?.Invoke(param); break;
            case "onViewError": OnViewError?.Invoke(param); break;
            case "onRetryPurchase": OnRetryPurchase?.Invoke(param); break;
            case "onUnfinishPurchaseCount": OnUnfinishPurchaseCount?.Invoke(param); break;
            case "onRetryUnfinishedPurchaseStart": OnRetryUnfinishedPurchaseStart?.Invoke(param); break;
            case "onRetryUnfinishedPurchaseEnd": OnRetryUnfinishedPurchaseEnd?.Invoke(param); break;
            case "onReceiveNotification": OnReceiveNotification?.Invoke(param); break;
            case "onPromotion": OnPromotion?.Invoke(param); break;
            case "onPromotionFail": OnPromotionFail?.Invoke(param); break;
            case "onForceClose": OnForceClose?.Invoke(param); break;
            case "onInspection": OnInspection?.Invoke(param); break;
            // A name without a case is only logged, so a new kind of broadcast needs a case of its
            // own to reach the game.
            default: ZQUtils.Log("Callback handler method : " + method); break;
        }
    }

    /// <summary>A purchase of an earlier run: nobody has bought anything in this one.</summary>
    void TellRetried(string param)
    {
        // Checked first, so that the warning is written only when there is a subscriber to call.
        if (OnRetryPurchase == null) return;
        ZQUtils.LogWarning("call OnRetryPurchase for iOS. param:" + param);
        OnRetryPurchase(param);
    }
}

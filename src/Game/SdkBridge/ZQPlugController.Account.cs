/*
 * Passes the game's requests about login, terms and advertising consent on to the SDK. Methods
 * that take listeners register them with registerCallback and send the resulting id ahead of the
 * other arguments; the answer later reaches OnEvent, which finds the listeners by that id. Logins
 * and the policy check also keep their listeners in a property such as OnLogin, for broadcasts
 * that carry no call's id. Ask and AskText return their result directly. Initialize has to come
 * before the rest.
 */
namespace LanternMarch.ZorbePlus.Vakt;

// The player's account at the publisher, and the terms that he accepted.
public sealed partial class ZQPlugController
{
    /// <summary>Comes before all other work of the SDK, with what <see cref="PropertyBuilder"/> makes.</summary>
    public void Initialize(string jsonString)
    {
        ZQUtils.Log("ZQ::Initialize - jsonString:", jsonString);
        Call("setProperties", jsonString);
    }

    /// <summary>
    /// Makes the same setProperties call as Initialize; the log line is what tells the two apart.
    /// </summary>
    public void SetProperties(string jsonString)
    {
        ZQUtils.Log("ZQ::SetProperties", jsonString);
        Call("setProperties", jsonString);
    }

    /// <summary>Logs in with the identity that another provider vouches for.</summary>
    public void LoginByProviderSNS(
        string provider, string provider_user_srl, string? accesstoken, string? accesstoken_secret, ZQEventHandler callback)
    {
        // Only the name is logged: the arguments include access tokens, so keep them out of this
        // line.
        ZQUtils.Log("ZQ::LoginByProviderSNS");
        // Set before the call goes out, so that a broadcast login arriving meanwhile finds these
        // listeners and not those of an earlier login.
        OnLogin = callback;
        Call("LoginByProviderSNS", registerCallback(callback), provider, provider_user_srl, accesstoken, accesstoken_secret);
    }

    public void LogoutByProviderSNS()
    {
        ZQUtils.Log("ZQ::LoginByProviderSNS UDID Cache Delete");
        Call("LogoutByProviderSNS");
    }

    public void LoginByGamePlayIdGuest(ZQEventHandler callback) => Login("LoginByGamePlayIdGuest", "loginByGamePlayIdGuest", callback);

    /// <summary>
    /// Gives back a text at once, yet registers the listeners as well, so that an answer under
    /// their id can still reach them.
    /// </summary>
    public string LoginByGamePlayIdGuestCache(ZQEventHandler callback)
    {
        ZQUtils.Log("ZQ::LoginByGamePlayIdGuestCache");
        OnLogin = callback;
        return AskText("loginByGamePlayIdGuestCache", registerCallback(callback));
    }

    public void LoginByGamePlayIdGuest_DMQ(ZQEventHandler callback) =>
        Login("LoginByGamePlayIdGuest_DMQ", "loginByGamePlayIdGuest_DMQ", callback);

    public void LoginByGlobalGuest(ZQEventHandler callback) => Login("LoginByGlobalGuest", "loginByGlobalGuest", callback);
    public void LogoutWithGooglePlay(ZQEventHandler callback) => Login("LogoutWithGooglePlay", "logoutWithGooglePlay", callback);

    /// <summary>
    /// The shared course of the logins that send nothing but the callback id. name goes to the log
    /// and method to the SDK; they differ in the case of the first letter, as in LoginByGlobalGuest
    /// and loginByGlobalGuest, so one can't stand in for the other.
    /// </summary>
    void Login(string name, string method, ZQEventHandler callback)
    {
        ZQUtils.Log("ZQ::" + name);
        OnLogin = callback;
        Call(method, registerCallback(callback));
    }

    /// <summary>Lets a guest go on with an account of the publisher.</summary>
    public void openMergeToZorbeID() => Call("openMergeToZorbeID");

    public void ConflictCheck(string provider, string provider_user_srl, ZQEventHandler callback)
    {
        ZQUtils.Log("ZQ::ConflictCheck");
        Call("ConflictCheck", registerCallback(callback), provider, provider_user_srl);
    }

    public void CheckOldMember(string username, string password, ZQEventHandler callback)
    {
        // Neither the name nor the password goes into the log line; keep it that way when changing
        // it.
        ZQUtils.Log("ZQ::checkOldMember");
        GetMemberId = callback;
        Call("checkOldMember", registerCallback(callback), username, password);
    }

    /// <summary>Has the player read and accept the terms, unless he did.</summary>
    public void CheckPublisherPolicy(ZQEventHandler callback)
    {
        ZQUtils.Log("ZQ::CheckPublisherPolicy");
        OnCheckPublisherPolicy = callback;
        Call("checkPublisherPolicy", registerCallback(callback));
    }

    /// <inheritdoc cref="CheckPublisherPolicy(ZQEventHandler)"/>
    public void CheckPublisherPolicy(string? nation_cd, ZQEventHandler callback)
    {
        ZQUtils.Log("ZQ::CheckPublisherPolicy nation : " + nation_cd);
        OnCheckPublisherPolicy = callback;
        // Registered once, ahead of the branch, because each registration makes a new id and only
        // the one that is sent can be answered.
        var id = registerCallback(callback);
        // Without a country the argument is dropped and not sent as null, which makes this the
        // same call as the overload above. With "KR" the SDK gets the id and then "KR".
        if (nation_cd == null) Call("checkPublisherPolicy", id);
        else Call("checkPublisherPolicy", id, nation_cd);
    }

    public void SetPublisherPolicy(bool agree)
    {
        ZQUtils.Log("ZQ::SetPublisherPolicy");
        Call("setPublisherPolicy", agree);
    }

    /// <summary>
    /// The result is the return value, so no listeners are registered and no id is sent.
    /// </summary>
    public bool IsAdvertiseTerm()
    {
        ZQUtils.Log("ZQ::IsAdvertiseTerm");
        return Ask("isAdvertiseTerm");
    }

    public bool IsAdvertiseNightTerm()
    {
        ZQUtils.Log("ZQ::IsAdvertiseNightTerm");
        return Ask("isAdvertiseNightTerm");
    }

    /// <summary>
    /// This method, the overload with judge and the lower-case setAdvertisePolicy all send the same
    /// method name. Just the arguments differ: two bools, three bools, or two bools and a country,
    /// so their number, types and order matter.
    /// </summary>
    public void SetAdvertisePolicy(bool adTermsAgree, bool adNightAgree)
    {
        ZQUtils.Log($"ZQ::SetAdvertisePolicy - adTermsAgree:{adTermsAgree}, adNightAgree:{adNightAgree}");
        Call("setAdvertisePolicy", adTermsAgree, adNightAgree);
    }

    public void SetAdvertisePolicy(bool adTermsAgree, bool adNightAgree, bool judge)
    {
        ZQUtils.Log($"ZQ::SetAdvertisePolicy - adTermsAgree:{adTermsAgree}, adNightAgree:{adNightAgree}", "judge:" + judge);
        Call("setAdvertisePolicy", adTermsAgree, adNightAgree, judge);
    }

    public void setAdvertisePolicy(bool adTermsAgree, bool adNightAgree, string nation_cd) =>
        Call("setAdvertisePolicy", adTermsAgree, adNightAgree, nation_cd);

    public void SetAdvertisePolicyLocal(bool adTermsAgree, bool adNightAgree)
    {
        ZQUtils.Log($"ZQ::SetAdvertisePolicyLocal - adTermsAgree:{adTermsAgree}, adNightAgree:{adNightAgree}");
        Call("setAdvertisePolicyLocal", adTermsAgree, adNightAgree);
    }
}

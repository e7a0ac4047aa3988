using LanternMarch.Network.Packet;

namespace LanternMarch.Network;

/// <summary>Signs in to the backend, or links the account to the present user if <see cref="Auth.AuthParam"/> asks for that.</summary>
public abstract class AuthFirebase : Auth
{
    public static ISignIn firebaseAuth => Backend.In.SignIn;

    /// <summary>Null while nobody is signed in.</summary>
    public static BackendUser? currentUser => firebaseAuth.User;

    public override string userId => currentUser!.Id;

    /// <summary>What a provider is called in the user's account; null for kinds without one.</summary>
    public static string? ConvProviderId(AuthKind kind) => kind switch
    {
        AuthKind.GooglePlay => "playgames",
        AuthKind.GameCenter => "gamecenter",
        AuthKind.Facebook => "facebook",
        _ => null,
    };

    public static BackendError GetAuthError(int code) => (BackendError)code;

    /// <summary>Null without a user or for a kind that can't be linked.</summary>
    public bool? HasLinked(AuthKind kind) => ConvProviderId(kind) is { } provider ? HasLinked(provider) : null;
    public bool? HasLinked(string providerId) => currentUser?.Providers.ContainsKey(providerId);
    public int LinkedCount() => currentUser?.Providers.Count ?? 0;

    public static void Unlink(string providerId) => firebaseAuth.Unlink(providerId).WaitForResult(
        () => Log.Svr.L("Credentials successfully unlinked from user: {0}", currentUser?.Id), null);

    /// <summary>Asks the backend which user has the present account. Nothing calls this yet.</summary>
    public void QueryAccount(Action<string?>? onFoundUser)
    {
        if (ServerMan.In.server is FirebaseServer server && MakeQueryAccountReq() is { } req)
            server.SendInternal("OnCallFindAccount", PacketJson.Write(req),
                res => onFoundUser?.Invoke(PacketJson.Read<FindAccountRes>($"{res}").found), null);
    }

    protected virtual FindAccountReq? MakeQueryAccountReq() => null;

    /// <summary>Signs in with a credential, or links it to the present user. Fails without an id.</summary>
    protected void Enter(string? id, string? secret = null)
    {
        if (StringTools.IsEmpty(id))
        {
            HandleAuthResult(AuthRes.Failed);
            return;
        }
        var provider = ConvProviderId(authKind) ?? $"{authKind}".ToLowerInvariant();
        Follow(firebaseAuth.With(new(provider, id, secret), link: initParam!.link && currentUser != null));
    }

    protected void Follow(Task<BackendUser> task) => task.WaitForResult(OnAuthResolved, OnAuthRejected);

    protected virtual void OnAuthResolved(BackendUser user)
    {
        this.L("User signed in successfully.\n{0}", MakeFirebaseUserStr(user));
        HandleAuthResult(AuthRes.Success);
    }

    protected virtual void OnAuthRejected(TaskMan.FailRes failure)
    {
        lastAuthError = failure.errMsg;
        this.L("OnAuthRejected: {0}", failure.dbgMsg);
        HandleAuthResult(initParam?.link == true && GetAuthError(failure.errCode) == BackendError.Taken ? AuthRes.NeedSwitching : AuthRes.Failed);
    }

    void HandleAuthResult(AuthRes res)
    {
        this.L("HandleAuthResult() - authRes: {0}", res);
        NotifyResult(res);
    }

    public static string MakeFirebaseUserStr(BackendUser user)
    {
        var linked = string.Concat(user.Providers.Select(provider => $"\t\t{provider.Key}: id: {provider.Value}\n"));
        return $"\tUserId: '{user.Id}'\n\tIsAnonymous: {linked == ""}\n\tLinked third party profiles: \n{linked}";
    }
}

/*
 * Keeps who is signed in, and which credentials lead to which user. The store holds the present
 * user's id, the guest's id, each user's providers, and an owner for each credential. AsGuest,
 * With and Unlink collect their changes and end in Enter, which sets User and saves everything
 * together. The constructor brings back the user who was present last.
 */
using System.Security.Cryptography;
using System.Text.Json;
using LanternMarch.Network;
using LanternMarch.Network.Packet;

namespace LanternMarch.Services;

/// <summary>The users of this device and what they prove themselves with.</summary>
sealed class SignIn : ISignIn
{
    const string Present = "signin/present", Guest = "signin/guest";

    readonly Store store;

    internal SignIn(Store store)
    {
        this.store = store;
        User = store.Get(Present) is { } id ? Load(Read<string>(id)) : null;
    }

    public BackendUser? User { get; private set; }

    public Task<BackendUser> AsGuest()
    {
        var changes = new Changes(store);
        // The guest's id is kept, so that a guest who comes back is the same user. A new one is
        // made only the first time.
        var user = store.Get(Guest) is { } id ? Load(Read<string>(id)) : NewUser();
        changes.Set(Guest, Write(user.Id));
        return Enter(user, changes);
    }

    /// <summary>
    /// A known credential signs its owner in once the secret fits. An unknown one is added to the
    /// present user if link is true, and otherwise to a new user.
    /// </summary>
    public Task<BackendUser> With(Credential credential, bool link)
    {
        var changes = new Changes(store);
        var present = link ? User : null;
        if (store.Get(PathOf(credential)) is { } known)
        {
            var owner = Read<Owner>(known);
            if (!owner.Proves(credential.Secret)) return Refuse(BackendError.Denied, "The password is wrong.");
            // Linking never moves a credential from one user to another. If it is the present
            // user's own, he just enters again.
            if (present != null && present.Id != owner.User)
                return Refuse(BackendError.Taken, $"Another user has this {credential.Provider} account.");
            return Enter(Load(owner.User), changes);
        }
        // A user has one account for each provider, as Providers is keyed by the provider's name.
        if (present?.Providers.ContainsKey(credential.Provider) == true)
            return Refuse(BackendError.Taken, $"The user has another {credential.Provider} account already.");
        var user = present ?? NewUser();
        changes.Set(PathOf(credential), Write(Owner.Of(user.Id, credential.Secret)));
        // A copy, so that the present user's own list stays as it is until Enter replaces him.
        var providers = new Dictionary<string, string>(user.Providers) { [credential.Provider] = credential.Id };
        return Enter(user with { Providers = providers }, changes);
    }

    public Task<BackendUser> AsNew(Credential credential) => store.Get(PathOf(credential)) == null
        ? With(credential, link: false)
        : Refuse(BackendError.Taken, $"Somebody has this {credential.Provider} account already.");

    public Task Unlink(string provider)
    {
        if (User is not { } user || !user.Providers.TryGetValue(provider, out var id)) return Task.CompletedTask;
        var changes = new Changes(store);
        // The credential and its entry in the list go together. If the credential stayed, it would
        // still sign him in.
        changes.Set(PathOf(new Credential(provider, id)), null);
        return Enter(user with { Providers = user.Providers.Where(other => other.Key != provider).ToDictionary() }, changes);
    }

    public void Out()
    {
        User = null;
        // Only the mark of who is present goes. The guest's id stays, so AsGuest finds the same
        // user again.
        store.Write(new Dictionary<string, string?> { [Present] = null });
    }

    /// <summary>Whose account that is at a provider.</summary>
    internal FindAccountRes Find(FindAccountReq req)
    {
        var known = store.Get(PathOf(new Credential(req.provider.id, req.provider.uid)));
        return new() { found = known == null ? null : Read<Owner>(known).User };
    }

    async Task<BackendUser> Enter(BackendUser user, Changes changes)
    {
        User = user;
        changes.Set(Present, Write(user.Id));
        changes.Set(PathOf(user.Id), Write(user.Providers));
        await changes.Save().ConfigureAwait(false);
        return user;
    }

    /// <summary>
    /// A user for whom no providers are stored gets an empty list.
    /// </summary>
    BackendUser Load(string id) => new(id, Read<Dictionary<string, string>>(store.Get(PathOf(id)) ?? "{}"));

    static BackendUser NewUser() => new(Ids.Make(20), new Dictionary<string, string>());

    static string PathOf(string user) => $"signin/users/{user}";
    static string PathOf(Credential credential) => $"signin/credentials/{credential.Provider}/{credential.Id}";

    static string Write<T>(T value) => JsonSerializer.Serialize(value);
    static T Read<T>(string json) => JsonSerializer.Deserialize<T>(json)!;
    static Task<BackendUser> Refuse(BackendError code, string why) => Task.FromException<BackendUser>(new BackendException(code, why));

    /// <summary>Whose credential it is. Of a secret, only what can check it is kept.</summary>
    sealed record Owner(string User, byte[] Salt, byte[] Hash)
    {
        internal static Owner Of(string user, string? secret)
        {
            // A new salt each time gives equal secrets different hashes. It is kept with the hash,
            // as Proves needs it to work out the same one again.
            var salt = RandomNumberGenerator.GetBytes(16);
            return new(user, salt, Scramble(secret, salt));
        }

        internal bool Proves(string? secret) => CryptographicOperations.FixedTimeEquals(Scramble(secret, Salt), Hash);

        /// <summary>
        /// Without a secret the hash is empty. It then matches only an empty hash, never one of 32
        /// bytes.
        /// </summary>
        static byte[] Scramble(string? secret, byte[] salt) =>
            secret == null ? [] : Rfc2898DeriveBytes.Pbkdf2(secret, salt, 100_000, HashAlgorithmName.SHA256, 32);
    }
}

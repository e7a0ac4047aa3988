namespace LanternMarch.Network;

/// <summary>Signs a user in to the backend. The three other interfaces then work for that user.</summary>
public interface ISignIn
{
    /// <summary>The signed-in user, also after a restart of the game; null for nobody.</summary>
    BackendUser? User { get; }

    /// <summary>Signs in as this device's guest, always the same user.</summary>
    Task<BackendUser> AsGuest();

    /// <summary>Signs in as the user who has the credential. With link, the present user gets the credential instead, and stays.</summary>
    Task<BackendUser> With(Credential credential, bool link);

    /// <summary>Signs in as a new user, who gets the credential. Refused if somebody has it already.</summary>
    Task<BackendUser> AsNew(Credential credential);

    /// <summary>Takes a provider's credential from the present user.</summary>
    Task Unlink(string provider);

    void Out();
}

/// <summary>The providers are those whose credentials he has, each with his id there. A guest has none.</summary>
public sealed record BackendUser(string Id, IReadOnlyDictionary<string, string> Providers);

/// <summary>How a provider vouches for a player: by his id there and, where it asks for one, a secret.</summary>
public sealed record Credential(string Provider, string Id, string? Secret = null)
{
    public override string ToString() => $"{Provider} {Id}"; // never the secret
}

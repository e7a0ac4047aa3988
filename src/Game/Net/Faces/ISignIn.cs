namespace LanternMarch.Network;

/// <summary>Says to the backend who plays. Everything else there is about the user who is signed in.</summary>
public interface ISignIn
{
    /// <summary>Lasts from run to run; null when nobody is signed in.</summary>
    BackendUser? User { get; }

    /// <summary>Always the same one on this device.</summary>
    Task<BackendUser> AsGuest();

    /// <summary>As the credential's user, or, with a link, as the present one, who has it from now on.</summary>
    Task<BackendUser> With(Credential credential, bool link);

    /// <summary>As a new user, who has the credential from now on. Refused if somebody has it already.</summary>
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

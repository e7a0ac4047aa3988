using LanternMarch.Network;

namespace LanternMarch.Services;

/// <summary>
/// Stands in for every service around the game but its backend. Nothing leaves this machine. What goes wrong, a developer chooses, also
/// while the game runs.
/// </summary>
public sealed class StandIns
{
    /// <summary>What they keep lies in the player's folder. Without one, it lasts as long as the world.</summary>
    public StandIns(string? folder = null, Trouble trouble = Trouble.None)
    {
        Trouble = trouble;
        Faces = new(
            new Publisher(this), new GameCentre(this), new SocialNetwork(), new RewardedAds(this), new SpareAds(this), new EventLog(folder),
            new Web(this, folder), new Secrets(folder));
    }

    /// <summary>Whom the device's game service vouches for: the window signs him in by itself.</summary>
    public static Credential WhoeverPlays => new(AuthFirebase.ConvProviderId(AuthKind.GooglePlay)!, GameCentre.WhoeverPlays);

    public Outside Faces { get; }

    public Trouble Trouble { get; set; }

    /// <summary>For <see cref="Backend.CheckDependencies"/>.</summary>
    public Task<string> CheckDependencies() => Task.FromResult(Has(Trouble.Dependencies) ? "UnavailableMissing" : Backend.Available);

    internal bool Has(Trouble trouble) => Trouble.HasFlag(trouble);
}

/// <summary>What a developer can let go wrong.</summary>
[Flags]
public enum Trouble
{
    None = 0,

    /// <summary>The device is offline.</summary>
    Network = 1,

    /// <summary>The web's time is two days ahead.</summary>
    Clock = 2,

    /// <summary>The service's configuration doesn't come.</summary>
    Config = 4,

    /// <summary>The backend's SDK misses something.</summary>
    Dependencies = 8,

    /// <summary>The player refuses the terms.</summary>
    Terms = 16,

    /// <summary>The publisher refuses every login.</summary>
    Member = 32,

    Prices = 64,

    /// <summary>The device's game service signs nobody in.</summary>
    GameCentre = 128,

    Ads = 256,
}

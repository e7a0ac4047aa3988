namespace LanternMarch.Services;

/// <summary>A social network without people: whoever signs in is himself, until the game ends.</summary>
sealed class SocialNetwork : ISocialNetwork
{
    public bool IsInitialized { get; private set; }
    public string? AccessToken { get; private set; }

    public void Init(Action onInitialized, Action<bool> onGameShown) => World.Current.Post(() =>
    {
        IsInitialized = true;
        onInitialized();
    });

    public void Activate() { }

    public void SignIn(IReadOnlyList<string> permissions, Action onRes) => World.Current.Post(() =>
    {
        AccessToken ??= $"{Guid.NewGuid():N}";
        onRes();
    });

    public void SignOut() => AccessToken = null;
}

namespace LanternMarch;

/// <summary>The game service of the player's device, which signs him in without a form.</summary>
public interface IGameCentre
{
    /// <summary>Null while he is signed out.</summary>
    (string Id, string Name)? Player { get; }

    /// <summary>A silent sign-in asks the player at most once.</summary>
    void SignIn(bool silently, Action<bool, string> onRes);

    void SignOut();

    /// <summary>Answers with what proves him to the backend, or null.</summary>
    void RequestAuthCode(Action<string?> onCode);

    void ShowAchievements();
    void ReportProgress(string achievement, double percent, Action<bool> onRes);
}

/// <summary>A network that the player may sign in with.</summary>
public interface ISocialNetwork
{
    bool IsInitialized { get; }

    /// <summary>Null while he is signed out.</summary>
    string? AccessToken { get; }

    /// <summary>onGameShown gets false when the network's own pages cover the game, and true when they are gone.</summary>
    void Init(Action onInitialized, Action<bool> onGameShown);

    /// <summary>Tells that the game runs.</summary>
    void Activate();

    void SignIn(IReadOnlyList<string> permissions, Action onRes);
    void SignOut();
}

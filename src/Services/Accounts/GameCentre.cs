using LanternMarch.Tables;
using LanternMarch.UI;

namespace LanternMarch.Services;

/// <summary>The device's game service. It knows one player: whoever plays here.</summary>
sealed class GameCentre(StandIns owner) : IGameCentre
{
    const string PlayerKey = "gamecentre.player", SignedOutKey = "gamecentre.signedOut";

    /// <summary>
    /// The player's id. It is the same on each device and at each start: with one that is kept in the settings, whoever lost those would
    /// lose his saved game too.
    /// </summary>
    internal const string WhoeverPlays = "player";

    public (string Id, string Name)? Player { get; private set; }

    public void SignIn(bool silently, Action<bool, string> onRes)
    {
        // Who signed out himself is not signed in again behind his back.
        var works = !owner.Has(Trouble.GameCentre) && !(silently && Settings.Current.Has(SignedOutKey));
        World.Current.Post(() =>
        {
            if (works) Enter();
            onRes(works, works ? "Success" : "Canceled");
        });
    }

    void Enter()
    {
        Settings.Current.Remove(SignedOutKey);
        Settings.Current.Flush();
        // Earlier versions drew an id by chance and kept it there.
        Player = (Settings.Current.GetText(PlayerKey, WhoeverPlays), "");
    }

    public void SignOut()
    {
        Player = null;
        Settings.Current.Set(SignedOutKey, 1);
        Settings.Current.Flush();
    }

    public void RequestAuthCode(Action<string?> onCode) => World.Current.Post(() => onCode(Player?.Id));

    /// <summary>Opens the game's own achievements, since this service has no page for them.</summary>
    public void ShowAchievements() => World.Current.Post(static () => UIID.Pop_Quest.Open(Quest.QuestKind.achievement));

    public void ReportProgress(string achievement, double percent, Action<bool> onRes) => World.Current.Post(() => onRes(false));
}

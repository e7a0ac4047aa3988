using LanternMarch.Network;
using LanternMarch.UI;

namespace LanternMarch.GM;

/// <summary>Ends play: saves all there is, and leads out of the game or back to the login.</summary>
public sealed class Logout : GameMode
{
    [Flags]
    public enum Mode
    {
        Relogin = 0,

        /// <summary>Ends the game, and starts the program again.</summary>
        Restart = 1,

        /// <summary>Forgets with which kind of account the player signed in.</summary>
        ClearRecentAuth = 4,

        RestartAndClearAuth = Restart | ClearRecentAuth,
        Quit = 16,
    }

    public Mode mode { get; private set; }
    bool isLeaving => (mode & (Mode.Restart | Mode.Quit)) != 0;

    protected override void Awake() => mode = SceneMan.In.GetSceneParam(retainParam: true) as Mode? ?? Mode.Relogin;

    protected override void Start() => StartRoutine(Leave());

    IEnumerator<Wait> Leave()
    {
        ServerMan.In.Flush();
        if (isLeaving)
        {
            // Only here: after a Relogin, the same player stays in his chat channel.
            ChatMan.In.Finish();
            ShortMsg.ShowHard(Kit.Say("The lantern rests", "등불이 쉽니다"));
        }
        WebLoading.Show(true);
        yield return Wait.RealSeconds(1);
        if (mode.HasFlag(Mode.ClearRecentAuth)) NetAuth.SaveRecentAuthKind(null);
        Settings.Current.Flush();
        WebLoading.Show(false);
        if (mode.HasFlag(Mode.Restart)) World.Current.Restart();
        else if (isLeaving) World.Current.Quit();
        else SceneMan.In.ChangeScene(SceneKind.Login);
    }
}

using LanternMarch.Network;
using LanternMarch.UI;

namespace LanternMarch.GM;

/// <summary>Fetches the player's record, and leads on to play.</summary>
public sealed class Login : GameMode
{
    public enum StartMode
    {
        Initial = 0,

        /// <summary>A new login after play, in the same run of the program.</summary>
        SleepRefresh = 1,
    }

    public sealed record Param(StartMode mode);

    Param param = null!;
    SeqProc process = null!;

    protected override void Awake()
    {
        param = SceneMan.In.GetSceneParam(retainParam: false) as Param ?? new(StartMode.SleepRefresh);
        process = Object.GetAdd<SeqProc>();
        process.Init("Login");
        process.AddProc("StartProcess", static seq => seq.GoNext(), 0.22f);
        process.AddCort("CleanClient", CleanClient, 0.17f);
        process.AddCort("WaitForServerReady", WaitForServerReady, 0.15f);
        process.AddProc("ProcessMode", static seq => seq.GoNext(), 0.04f);
        process.AddCort("StartLogin", StartLogin, 0.10f);
        process.AddProc("InitAfterLogin", static seq => seq.GoNext(), 0.04f);
        // Whoever asked for a pause or a lock in the scene before is gone.
        AppMan.In.ReleaseAll();
        Title.Open();
    }

    protected override void Start() => StartRoutine(Begin());

    IEnumerator<Wait> Begin()
    {
        WebLoading.ShowIf();
        process.Play();
        Title.In.Follow(process, Kit.Say("Waking the procession", "행렬을 깨우는 중"), 0.5f, 1);
        yield return Wait.For(() => process.isDone);
        WebLoading.Hide();
        if (Client.AllReady) SceneMan.In.ChangeScene(SceneKind.Game, new PlayMode.Param(PlayMode.StartMode.AfterLogin));
        else this.E("Login failed!");
    }

    IEnumerator<Wait> CleanClient(ISeqProc seq)
    {
        if (param.mode == StartMode.SleepRefresh && Client.In.isActivated)
        {
            Client.In.Logout();
            yield return Wait.NextFrame;
        }
        seq.GoNext();
    }

    static IEnumerator<Wait> WaitForServerReady(ISeqProc seq)
    {
        yield return ServerMan.In.WaitForServerReady();
        seq.GoNext();
    }

    /// <summary>Also ends when the backend refuses the login. <see cref="Client"/> has told the player why.</summary>
    static IEnumerator<Wait> StartLogin(ISeqProc seq)
    {
        Client.In.Login();
        yield return Wait.For(static () => Client.In.allReady || !Client.In.isActivated);
        seq.GoNext();
    }
}

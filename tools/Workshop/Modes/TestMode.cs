using LanternMarch.Battle;
using LanternMarch.UI;
using LanternMarch.UserData;

namespace LanternMarch.GM;

/// <summary>Starts a scene by itself, with a player, his team, and all that fights need, so that things can be tried there.</summary>
abstract class TestMode : GameMode
{
    SeqProc process;

    /// <summary>The text above the progress bar.</summary>
    protected abstract string Title { get; }

    /// <summary>Adds steps between the first one and the filling of the pools.</summary>
    protected virtual void AddSteps(SeqProc process) { }

    protected abstract IEnumerator<Wait> Begin();

    protected override void Awake()
    {
        process = Object.GetAdd<SeqProc>();
        process.Init("Game");
        process.AddProc("StartProcess", static seq => seq.GoNext(), 25);
        AddSteps(process);
        process.AddCort("SetObjectPools", SetObjectPools, 80);
        process.AddCort("StartStage", StartStage, 20);
    }

    protected override void Start() => StartRoutine(Begin());

    /// <summary>A scene that is left before it has loaded leaves its loading screen behind.</summary>
    protected override void OnDestroy() => GameLoading.Clear();

    protected static IEnumerator<Wait> SignIn()
    {
        TimeSvr.In.RequestTimeRefresh();
        yield return Wait.For(static () => TimeSvr.initialized);
        if (!Client.In.isActivated) LocalPlay.SignIn();
        yield return Wait.For(static () => Client.AllReady && ResourceMan.In.AsyncLoadReady);
        UserDataMan.ConnectData(Client.In.userData!);
        Logic_UserTeam.In.Init();
    }

    protected IEnumerator<Wait> Load()
    {
        // Nobody needs to press start here.
        yield return Wait.For(static () => UI.Title.isReady);
        yield return Wait.NextFrame;
        GameLoading.In!.OnButtonStart();
        yield return Wait.For(GameLoading.Follow(process, Title));
        GameLoading.Show(false);
    }

    /// <summary>Fills the pools: first with what the tables name, then with the rest.</summary>
    static IEnumerator<Wait> SetObjectPools(ISeqProc seq)
    {
        var steps = BattlePools.Steps.ToArray();
        foreach (var (_, kinds) in steps[..^1])
            foreach (var kind in kinds) BattlePools.Open(kind);
        yield return Wait.NextFrame;
        foreach (var kind in steps[^1].kinds) BattlePools.Open(kind);
        yield return Wait.NextFrame;
        seq.GoNext();
    }

    static IEnumerator<Wait> StartStage(ISeqProc seq)
    {
        yield return Wait.NextFrame;
        seq.GoNext();
    }
}

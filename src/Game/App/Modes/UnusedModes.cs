using LanternMarch.Battle;
using LanternMarch.UI;

namespace LanternMarch.GM;

/// <summary>Begins with a duel. No scene uses it yet.</summary>
public sealed class PVP : GameMode
{
    SeqProc process = null!;

    protected override void Awake()
    {
        process = Object.GetAdd<SeqProc>();
        process.Init("Game");
        process.AddProc("Init", static seq => seq.GoNext(), 30);
        process.AddProc("Start", static seq => seq.GoNext(), 20);
    }

    protected override void Start() => StartRoutine(Begin());

    IEnumerator<Wait> Begin()
    {
        GameLoading.Show(true);
        yield return Wait.For(GameLoading.Follow(process));
        GameLoading.Show(false);
        StageMan.In.InitMode(GAME_MODE.Pvp);
        StageMan.In.StartCurMode();
    }
}

/// <summary>Begins with the choice of a hell. No scene uses it yet.</summary>
public sealed class ThemeSelect : GameMode
{
    protected override void Start() => StartRoutine(Begin());

    static IEnumerator<Wait> Begin()
    {
        yield return Wait.NextFrame;
        UIID.Pan_ThemeSelect.Open();
    }
}

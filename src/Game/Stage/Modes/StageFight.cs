using System.Numerics;

namespace LanternMarch.Battle;

/// <summary>
/// A fight beside the march. Both sides stand there from the start and wait behind a popup that presents them; it ends when one side is
/// down, or the time is up. Derived classes say who fights; <see cref="IFight"/> keeps clock and gauges, and takes the result.
/// </summary>
public abstract class StageFight : StageBase
{
    /// <summary>Seconds from the last fall until the camera stops following, and from there until the field is emptied.</summary>
    const float EndSeconds = 0.25f;

    WIN_STATE _winState;
    Routine? _startCo, _stageOverCo, cameraCo;

    protected abstract IFight Fight { get; }
    protected abstract Vector3 CameraStart { get; }
    protected abstract UIID ScreenId { get; }

    /// <summary>Puts place and fighters on the field, and lets the rules begin. Gives the popup that presents them, if there is a screen.</summary>
    protected abstract UIObject? SetUp(object? param);

    public override void Init(GAME_MODE mode)
    {
        base.Init(mode);
        _winState = WIN_STATE.NONE;
        Main.CamController?.CameraInit(CAMERA_STATE.NONE, CameraStart, null, Vector3.Zero);
        ScreenId.Open();
    }

    public override void StageStart(object? param)
    {
        _winState = WIN_STATE.NONE;
        if (_startCo is { IsRunning: true })
        {
            LogEx.W(Log.to, "스테이지 시작을 두번 들어온다는 이야기임 이거 오면 안되");
            StopRoutines();
            StageMan.In.DeleteObject();
        }
        _startCo = StartRoutine(StartCo(param));
        cameraCo = StartRoutine(FollowTheFirst());
        Main.CamController?.SetState(CAMERA_STATE.TRACKING);
        base.StageStart(param);
    }

    IEnumerator<Wait> StartCo(object? param)
    {
        StageMan.In.PauseMode(true);
        if (SetUp(param) is { } popup) popup.onCloseOnce += Begin;
        else Begin();
        yield return Wait.For(() => Fight.isReady);
        // A side without fighters has lost.
        _CheckWinState();
        _StageOver();

        void Begin()
        {
            // The player left the game, and the popup closed with it.
            if (IsDestroyed) return;
            Fight.isReady = true;
            StageMan.In.PauseMode(false);
        }
    }

    public override void StageEnd()
    {
        _startCo?.Stop();
        cameraCo?.Stop();
        base.StageEnd();
    }

    public override void StageClear()
    {
        StopRoutines();
        Fight.End();
        base.StageClear();
    }

    public override void OnTakeDamage(Actor actor) => Fight.TakeDamage(actor);

    public override void OnDeathActor(Actor actor)
    {
        base.OnDeathActor(actor);
        _CheckWinState();
        actor.stage.RemoveStage();
    }

    void _CheckWinState()
    {
        if (GetStageState() != STAGE_STATE.PLAY || _winState != WIN_STATE.NONE) return;
        _winState = FindWinner();
        if (_winState != WIN_STATE.NONE) Fight.StopCountDown();
    }

    public override void OnClearActor(Actor actor)
    {
        base.OnClearActor(actor);
        _StageOver();
    }

    /// <summary>Once somebody has won, and the last one has fallen.</summary>
    void _StageOver()
    {
        if (GetStageState() != STAGE_STATE.PLAY || _winState == WIN_STATE.NONE || IsAnybodyFalling()) return;
        _stageOverCo = StartRoutine(StageOverCo(_winState == WIN_STATE.ALLY_WIN));
        SetState(STAGE_STATE.END);
    }

    IEnumerator<Wait> StageOverCo(bool isWin)
    {
        Fight.BattleOver(isWin);
        yield return Wait.Seconds(EndSeconds);
        Main.CamController?.SetState(CAMERA_STATE.NONE);
        yield return Wait.Seconds(EndSeconds);
        StageEnd();
    }

    void StopRoutines()
    {
        _startCo?.Stop();
        _stageOverCo?.Stop();
        cameraCo?.Stop();
    }
}

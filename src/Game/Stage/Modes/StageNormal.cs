/*
 * Takes the march through its stages, from setup to clearing. Init resets the outcome and opens
 * the screen, StageStart builds the field and starts the routines for camera and deadlock,
 * StageEnd finishes one stage, and StageClear leaves the mode. The routine handles are shared by
 * the whole class, and StopRoutines has to cover each of them, or a routine would run on into what
 * comes next.
 */
using System.Numerics;
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.Battle;

/// <summary>
/// The march: one stage after the other, without any help of the player's. Its screen hears of it by the stage's events, and is known here
/// only by its id.
/// </summary>
public sealed partial class StageNormal : StageBase
{
    static readonly Vector3 cameraStart = new(5, -0.4f, -20);

    UIObject? _panStage;
    Routine? cameraCo, deadlockCo, overCo, rebirthCo;

    public override void Init(GAME_MODE mode)
    {
        base.Init(mode);
        _winState = WIN_STATE.NONE;
        Main.CamController?.CameraInit(CAMERA_STATE.NONE, cameraStart, null, Vector3.Zero);
        Logic_Fever.In.InitStage();
        _panStage = UIID.Pan_Stage.Open();
    }

    public override void StageStart(object? param)
    {
        var info = UserDataMan.data.stageInfo;
        // Only a stage beyond the best so far is reported: with a best of 20, stage 20 sends
        // nothing and stage 21 does.
        if (info.GetMaxStage() < info.stage)
            CondiMan.BroadCast(ConditionKind.stage, 1, info.theme, CondiInfo.ValueType.cur, info.stage);
        Logic_Fever.In.StartFever();
        SetUp(info.stage, info.theme);
        base.StageStart(param);
    }

    void SetUp(int stageNo, string theme)
    {
        BackgroundGenerator.In.GenerateBackground(stageNo, StageMan.In.backgroundHolder, theme);
        PlaceTeam(theme);
        PlaceEnemies(Logic_EnemySpawn.GetSpawnLists(stageNo, theme));
        var play = Logic_GameNormalPlay.In;
        if (play.curGetItemBoxID is { } box && Tables.ItemBox.IsStageBox(box)) play.GenerateItemBox(box);

        Main.CamController?.MoveToStartPosition();
        Main.CamController?.SetState(CAMERA_STATE.TRACKING);
        cameraCo = StartRoutine(FollowTheFirst());
        deadlockCo = StartRoutine(WatchForDeadlock());
        Logic_Dialog.In.StartDialog(stageNo);
    }

    public override void StageEnd()
    {
        base.StageEnd();
        StopRoutines();
        Logic_GameNormalPlay.In.StageEnd();
        Logic_Fever.In.StopFever();
        // Decide returns at once unless this is NONE, so without the reset the next stage could be
        // neither won nor lost.
        _winState = WIN_STATE.NONE;
    }

    public override void StageClear()
    {
        _panStage?.Close();
        StopRoutines();
        // A next stage may be due already, and must not begin once the mode has been left.
        Logic_GameNormalPlay.In.CancelNextStage();
        // Neither the Blaze nor a new level may reach those who fight elsewhere next.
        Logic_Fever.In.StopFever();
        Logic_Fever.In.InitStage();
        Logic_UserTeam.In.userTeam.inBattles.Clear();
        base.StageClear();
    }

    void StopRoutines()
    {
        cameraCo?.Stop();
        deadlockCo?.Stop();
        overCo?.Stop();
        rebirthCo?.Stop();
    }
}

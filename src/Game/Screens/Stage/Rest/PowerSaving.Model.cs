using LanternMarch.Battle;
using LanternMarch.DirizuroCommon;
using LanternMarch.UserData;

namespace LanternMarch.UIData;

/// <summary>How the march goes while PowerSaving covers it. The camera is off meanwhile, but the fight goes on.</summary>
public sealed class PowerSaving : UIDataBase<PowerSaving, PowerSaving.Data>
{
    public sealed class Data : IUIData
    {
        /// <summary>Below the player's record or beyond it, and both again after a loss, until the march is past that stage.</summary>
        public enum RunType { running = 0, recording = 1, losingRun = 2, losingRec = 3 }

        public string themeName = "";
        public RunType state;
        public int curStage, maxStage;
    }

    Data.RunType _runType;
    int _loseStage;
    bool _hasLose;

    public bool isRunningPowerSaving => isOpened;

    static StageInfo Info => UserDataMan.data.stageInfo;

    public override void Init(UIDataInfo info)
    {
        base.Init(info);
        // Not with Hear, which ends with the screen: a loss is remembered until the march ends.
        Broadcaster.EnableListener(Constant.EVENT.STAGE_MODE_CLEAR, Reset);
    }

    protected override void OnOpenUI()
    {
        Hear(Constant.EVENT.STAGE_WIN, StageWin);
        Hear(Constant.EVENT.STAGE_LOSE, StageLose);
        Hear(Constant.EVENT.REFRESH_UI, PushSoon);
        Main.CamController?.SetCameraActive(false);
    }

    protected override void OnCloseUI() => Main.CamController?.SetCameraActive(true);

    public override void SetData(object? param)
    {
        CheckRunType();
        (Db.themeName, Db.state) = (Info.GetThemeName(), _runType);
        (Db.curStage, Db.maxStage) = (Info.stage, Info.GetMaxStage());
    }

    public void CheckRunType()
    {
        if (_hasLose && !isOvercome()) SetLoseRunOrLoseRec();
        else SetRunOrRec();
    }

    public void SetRunOrRec() => _runType = IsRecording() ? Data.RunType.recording : Data.RunType.running;
    public void SetLoseRunOrLoseRec() => _runType = IsRecording() ? Data.RunType.losingRec : Data.RunType.losingRun;

    /// <summary>Further than ever in this hell.</summary>
    public bool IsRecording() => Info.stage > Info.GetMaxStage();

    /// <summary>Past the stage of the last loss.</summary>
    public bool isOvercome() => _loseStage < Info.stage;

    public void StageWin() => RefreshUI();

    public void StageLose()
    {
        (_hasLose, _loseStage) = (true, Info.stage);
        RefreshUI();
    }

    public void Reset() => (_runType, _loseStage, _hasLose) = (Data.RunType.running, 0, false);
}

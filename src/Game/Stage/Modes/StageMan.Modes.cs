using LanternMarch.UI;

namespace LanternMarch.Battle;

// How the field goes over from one mode to another.
public sealed partial class StageMan : IField
{
    /// <summary>Once for each login, before anything is fought.</summary>
    public void GameInit()
    {
        if (!stageModes.ContainsKey(GAME_MODE.Normal))
        {
            stageModes.Add(GAME_MODE.Normal, Object.Add<StageNormal>());
            stageModes.Add(GAME_MODE.Dun, Object.Add<StageDun>());
            stageModes.Add(GAME_MODE.Pvp, Object.Add<StagePvp>());
        }
        Logic_BattleSpeed.In.Init();
        Logic_UserTeam.In.Init();
        UserBuffMan.In.Watch();
    }

    public bool isMarching => curMode == GAME_MODE.Normal && !Logic_Samsara.In.isSamsaraProcessing;

    public void Begin(GAME_MODE mode, object? param = null)
    {
        // An answer may come when the game is being left already.
        if (!stageModes.ContainsKey(mode)) return;
        // The run may have ended while the way to another fight was asked for.
        if (mode != GAME_MODE.Normal && Logic_Samsara.In.isSamsaraProcessing) return;
        InitMode(mode);
        StartCurMode(param);
        // Fades in, since a sudden change of place would startle.
        UI.Fader.FadeOnce(isIn: true, SceneMan.FADE_COLOR, SceneMan.FADE_IN_DURATION);
    }

    /// <summary>Prepares the field for a mode. <see cref="StartCurMode"/> begins it.</summary>
    public void InitMode(GAME_MODE mode)
    {
        UICanvas.main?.CloseAll(exceptConst: false);
        ChangeMode(mode).Init(mode);
        isStageReady = true;
        Logic_BattleSpeed.In.SetSuitableMode(false);
    }

    public void ClearMode()
    {
        Logic_BattleSpeed.In.PauseBoost();
        curStage?.StageClear();
    }

    public void Samsara(SAMSARA_KIND kind, bool isReserved) => Logic_GameNormalPlay.In.Samsara(kind, isReserved);

    /// <summary>To be called when the record begins anew: forgets what belonged to the old one.</summary>
    public void ResetData()
    {
        EmblemMan.In.Reset();
        TAssetMan.In.ResetConsumes();
        Logic_Samsara.In.ResetGame();
        Logic_GameDun.In.curLv = 0;
        Logic_Fever.In.InitStage();
        Logic_Fever.In.StopFever();
        UnlockMan.In.GameReset();
        ClearMode();
    }
}

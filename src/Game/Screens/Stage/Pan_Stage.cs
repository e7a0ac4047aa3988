using LanternMarch.Battle;
using LanternMarch.DirizuroCommon;
using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.UserData;

namespace LanternMarch.UIStage;

/// <summary>The screen of the march: it lies under all others while the hunters fight on their own.</summary>
public sealed partial class Pan_Stage : UIObject
{
    /// <summary>Souls change with nearly every frame, but nobody can read more than a few changes a second.</summary>
    const float SecondsBetweenCounts = 0.2f;

    int rank;
    bool isStale;
    double countedAt;

    /// <summary>No other screen lies over it, except notices, which let touches through.</summary>
    internal static bool IsWatched => UICanvas.main?.GetLastToStay() is Pan_Stage;

    static UserDataCore Record => UserDataMan.data;
    static Logic_GameNormalPlay Play => Logic_GameNormalPlay.In;

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        FindButtons();
        CloseMenus();
        StageMan.In.uiFxHolder = uiFxHolder.Object;
        UpdateUnlockOnStage();
        RefreshUI();
        RefreshEmblem();
        _RefreshSamsaraBooking();
        HearTheMarch();
        NotiMan.In.CheckAllNotiConditions();
        guideQuestBanner.OnOpened();
    }

    void HearTheMarch()
    {
        Hear(Constant.EVENT.REFRESH_UI, () => isStale = true);
        Hear(Constant.EVENT.CHANGE_EMBLEM, RefreshEmblem);
        Hear(Constant.EVENT.SAMSARA_BOOKING, _RefreshSamsaraBooking);
        Hear(Constant.EVENT.STAGE_START, OnStageStart);
        Hear(Constant.EVENT.STAGE_END, fader.Hold);
        Hear<bool>(Constant.EVENT.PAUSE_STAGE, isOn => { if (isOn) HideUI(); });
        loadingCover.Object.SetActive(Play.isWaitingStageClearRes);
        Play.onStageClearReq += ShowWait;
        Play.onStageClearRes += HideWait;
    }

    public override void OnClose()
    {
        if (Logic_GameNormalPlay.HasInstance)
        {
            Play.onStageClearReq -= ShowWait;
            Play.onStageClearRes -= HideWait;
        }
        foreach (var thing in uiFxHolder.Object.FindAllDown<IPoolObject>(inactiveToo: true)) thing.Recycle();
        if (StageMan.HasInstance) StageMan.In.uiFxHolder = null;
        fader.StopFade();
        hideSeq?.Complete();
        guideQuestBanner.OnClosed();
        base.OnClose();
    }

    void OnStageStart()
    {
        UpdateUnlockOnStage();
        // Chests and the market may have brought weapons, a rebirth essence.
        NotiMan.In.CheckNotiCondition(NotiConKind.weapon);
        NotiMan.In.CheckNotiCondition(NotiConKind.skill);
        fader.Fade(0, Constant.Delay.FADE_IN, Ease.Linear);
    }

    public void UpdateUnlockOnStage()
    {
        unlcokController.UpdateUIState();
        // Not locked with Until, which would also show the arrows of all its buttons.
        menu.Object.SetActive(UnlockMan.In.IsUnlocked(Unlock.UnlockID.intro));
    }

    void ShowWait() => loadingCover.Object.SetActive(true);
    void HideWait() => loadingCover.Object.SetActive(false);

    protected override void LateUpdate()
    {
        if (isStale && Time.Now >= countedAt + SecondsBetweenCounts) RefreshUI();
    }

    void RefreshUI()
    {
        assetJewel.Show(Record.asset.jewel);
        assetSoul.Show(Record.stageInfo.soul.CutDecimalPoint(), "0.0");
        assetEssence.ShowInFull(Record.bigset.essence);
        (isStale, countedAt) = (false, Time.Now);
        if (rank != Record.stageInfo.GetTeamRank()) txt_teamRank.Text = Kit.Say(30000, rank = Record.stageInfo.GetTeamRank());
    }

    void RefreshEmblem() => emblem.Sprite = Emblem.GetIcon(Record.teamInfo.curEmblem);

    void _RefreshSamsaraBooking()
    {
        var isReserved = Logic_Samsara.In.IsReserved;
        samsaraBooking.Object.SetActive(isReserved);
        samsaraBooking.Activate(isReserved);
    }
}

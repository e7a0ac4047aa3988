using System.Numerics;
using LanternMarch.Battle;
using LanternMarch.DirizuroCommon;
using LanternMarch.Network;
using LanternMarch.Network.Packet;
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch;

/// <summary>The rules of the march: where it goes on after a stage, and what it brings.</summary>
public sealed partial class Logic_GameNormalPlay
{
    const int SkippedText = 31020;

    static readonly Vector3 boxPlace = new(10, -2.1f, 0);

    readonly SafeCoroutine _waitGoNextCo;

    /// <summary>The next stage begins only when the backend has answered.</summary>
    public bool isWaitingStageClearRes => Client.In.isWaitingStageClearRes;

    public event Action? onStageClearReq, onStageClearRes;

    /// <summary>The box that the last stage brought, until it stands in the next one.</summary>
    public string? curGetItemBoxID { get; private set; }

    static StageInfo Run => UserDataMan.data.stageInfo;
    static StatTeam TeamStat => Logic_UserTeam.In.userTeam.teamStat;

    public Logic_GameNormalPlay() => _waitGoNextCo = new(this);

    public void GenerateItemBox(string boxID)
    {
        itemBox = TimeoutPoolManager.In.Pop<Battle.ItemBox>(Constant.POOL_OBJECT.ITEM_BOX, StageMan.In.etcHolder)!;
        itemBox.SetBoxID(boxID);
        itemBox.SetPosition(boxPlace);
        // Otherwise it would stand there anew after another fight.
        curGetItemBoxID = null;
    }

    /// <summary>To be called when something else is fought: the next stage doesn't begin.</summary>
    public void CancelNextStage()
    {
        _waitGoNextCo.Stop();
        StageEnd();
    }

    public void StageEnd()
    {
        itemBox?.Recycle();
        itemBox = null;
    }

    /// <summary>Won, the march goes on, and may skip stages that it knows. Lost, it falls back by one.</summary>
    public void StageOver(bool isWin)
    {
        curGetItemBoxID = null;
        var (curMaxStage, next) = (Run.maxStage, Run.stage);
        if (isWin)
        {
            next = Run.stage + 1;
            var skipped = Math.Min(next + CheckSkipStage(), Run.GetMaxStage());
            if (skipped > next)
            {
                next = skipped;
                if (IsFieldWatched) UIID.Pop_NoticeSlideBar.Open(StringTools.ToLang(SkippedText));
            }
            CondiMan.BroadCast(ConditionKind.stage, 0, null, CondiInfo.ValueType.add, 1);
        }
        else next--;
        Run.MoveStage(next);
        _waitGoNextCo.Start(GoNext(curMaxStage, Run.stage));
        Broadcaster.SendEvent(Constant.EVENT.REFRESH_UI);
        Broadcaster.SendEvent(Constant.EVENT.REFRESH_SCROLLVIEW);
    }

    /// <summary>Whether no screen lies over the field: a notice would cover its title.</summary>
    static bool IsFieldWatched => UICanvas.main is { } canvas && canvas.GetLastOpened() == canvas.GetLastOpened(UIID.Pan_Stage);

    public static int CheckSkipStage() =>
        Rands.PercentF(TeamStat[STAT.STAGE_SKIP]) ? 1 : Rands.PercentF(TeamStat[STAT.STAGE_SKIP_DOUBLE]) ? 2 : 0;

    IEnumerator<Wait> GoNext(int curMaxStage, int nextStage)
    {
        if (nextStage > curMaxStage)
        {
            var dropCode = ItemBoxDrop.MakeDropCode(Run.theme, curMaxStage, nextStage);
            var isAwaited = dropCode != null || Logic_Samsara.In.IsReachSamsaraReserveStage();
            if (isAwaited) onStageClearReq?.Invoke();
            Client.In.StageClear(nextStage, nextStage, dropCode, isAwaited ? OnStageClear : null);
            if (isAwaited) yield return Wait.For(() => !isWaitingStageClearRes);
        }
        // The run may have ended meanwhile, or the player have left the game.
        if (IField.In is { isMarching: true }) StageMan.In.StartCurMode();
    }

    void OnStageClear(long pn, int code, ResData? res)
    {
        onStageClearRes?.Invoke();
        // The record has them already.
        if (((StageClearRes)res!).items is { Count: > 0 } boxes)
        {
            curGetItemBoxID = boxes.Keys.First();
            UIID.Pop_NoticeBox.Open(curGetItemBoxID);
        }
        Broadcaster.SendEvent(Constant.EVENT.REFRESH_UI);
        Broadcaster.SendEvent(Constant.EVENT.REFRESH_SCROLLVIEW);
        Broadcaster.SendEvent(Constant.EVENT.REFRESH_UI_INVENTORY);
        NotiMan.In.CheckNotiCondition(NotiConKind.inventory);
        // Somebody who fights elsewhere by now is reborn after the next new stage.
        if (IField.In is { isMarching: true } && Logic_Samsara.In.IsReachSamsaraReserveStage()) Logic_Samsara.In.DoSamsaraReserve();
    }
}

using LanternMarch.Battle;
using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.UserData;

namespace LanternMarch.UIPvp;

/// <summary>What a duel brought. After a while it leads on by itself: to the next duel, or back to the march.</summary>
public abstract partial class PvpResult(PvpResultType resultType, (string English, string Korean) title) : UIObject
{
    Routine? timeOutCo;

    static Logic_GamePvp Duels => Logic_GamePvp.In;
    static bool HasTicket => UserDataMan.data.tickets[TicketKind.pvp].CalcTotalCount(TimeSvr.NowJs) > 0;
    static bool IsRingOpen => !Logic_GamePvp.IsPvpCalculateTime() && Logic_GamePvp.IsPvpServerPossible();

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        Refresh();
        if (resultType != PvpResultType.draw) SoundMan.In.PlayOneshot(resultType == PvpResultType.win ? SoundId.Win : SoundId.Loss);
        timeOutCo = StartRoutine(TimeOut((int)Rules.Db.data.pvpAutoBattleTime));
        StartRoutine(TakeTouchesSoon());
    }

    /// <summary>It opens over the hunters' cards: a press that comes at once was meant for one of them, and not for the next duel.</summary>
    IEnumerator<Wait> TakeTouchesSoon()
    {
        touches.BlocksTouches = false;
        yield return Wait.Seconds(0.5f);
        touches.BlocksTouches = true;
    }

    void Refresh()
    {
        var gain = DuelPoints.Of(resultType, UserDataMan.data.playInfo.pvpWinStack);
        txtRankPoint.Text = Kit.Say($"+ {gain} points", $"+ {gain}점");
        LeagueBadge.Show(LeagueBadge.Of(RankingMan.In.GetRanking(RankingKind.pvp, 0)), leagueIcon, txtLeague, "");
        imgAutoCheck.IsOn = Duels.isAutoRestartOn;
        enterToggler.Interactable = HasTicket && IsRingOpen;
    }

    IEnumerator<Wait> TimeOut(float remaining)
    {
        for (; remaining > 0; remaining -= Time.Delta)
        {
            ShowSeconds((int)remaining);
            yield return Wait.NextFrame;
        }
        if (Duels.isAutoRestartOn && HasTicket) OnBtnGoNextPvp();
        else OnBtnGoStage();
    }

    void OnBtnGoStage()
    {
        timeOutCo?.Stop();
        StageMan.In.Begin(GAME_MODE.Normal);
    }

    void OnBtnStageAndPvpUI()
    {
        OnBtnGoStage();
        UIID.Pan_Pvp.Open();
    }

    void OnBtnGoNextPvp()
    {
        // While the ring is closed, RequestPvpEnter says so. The player reads that back on the march.
        var isOpen = IsRingOpen;
        if (!isOpen) OnBtnGoStage();
        if (Logic_Network.In.RequestPvpEnter()) timeOutCo?.Stop();
        else if (isOpen) OnBtnGoStage();
    }

    static void OnBtnAutoCheck(bool isOn)
    {
        if (isOn != Duels.isAutoRestartOn) Duels.OnButtonAutoCheck();
    }

    /// <summary>Called when the player closes the screen in any way. A change of the mode closes it without this.</summary>
    public override void Close() => OnBtnGoStage();
}

public sealed class Pop_PvpResultWin() : PvpResult(PvpResultType.win, ("Won", "이겼습니다"));
public sealed class Pop_PvpDraw() : PvpResult(PvpResultType.draw, ("Nobody won", "비겼습니다"));
public sealed class Pop_PvpDefeat() : PvpResult(PvpResultType.lose, ("Lost", "졌습니다"));

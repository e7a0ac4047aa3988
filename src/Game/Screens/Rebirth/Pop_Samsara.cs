/*
 * Runs the rebirth popup. _RefeshUI works out essence, the price of doubling and the state of the
 * reservation afresh from the record, when a stage starts, when the record changes and after the
 * reserve button. The time on the road has its own loop, as it changes without any event. The
 * buttons hand the work to Logic_Samsara or open Pop_SamsaraReserve.
 */
using LanternMarch.UI;
using LanternMarch.UserData;
using static LanternMarch.Constant;
using static LanternMarch.Logic_Samsara;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UISamsara;

/// <summary>Offers a rebirth now, with its essence as it is or doubled, and an automatic one later.</summary>
public sealed partial class Pop_Samsara : UIObject
{
    static UserDataCore Record => UserDataMan.data;
    static Logic_Samsara Rule => Logic_Samsara.In;

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        Hear(EVENT.STAGE_START, _RefeshUI);
        FollowRecord(_RefeshUI);
        StartRoutine(TimeSpendCo());
    }

    void _RefeshUI()
    {
        var stage = Record.stageInfo.maxStage;
        txt_samLimitGuide.Text = Say(1000030, Record.stageInfo.GetSamsaraPossibleStage());
        txt_curMaxStage.Text = Say($"Stage {stage}", $"{stage}스테이지");
        txt_1x_reward.Text = $"+ {GetSamsaraObtainEssence(SAMSARA_KIND.x1, stage).InFull()}";
        txt_2x_reward.Text = $"+ {GetSamsaraObtainEssence(SAMSARA_KIND.x2, stage).InFull()}";
        // The price depends on the stage as the essence does, so both must be reckoned from the
        // same one.
        var cost = CalcSamsara2XJewelCost(stage);
        (btn_2xSam.Text, btn_2xSam.Interactable) = ($"{cost:N0}", Record.asset.CheckEnough(AssetKind.jewel, cost));
        ShowReservation(Rule.CheckReserveState());
    }

    /// <summary>
    /// Cancel means that a reservation stands: the text then names its stage and the button
    /// withdraws it. NewRecording and MaxStage give a reason and leave the button off.
    /// </summary>
    void ShowReservation(ReserveState state)
    {
        txt_impossibleReason.Text = state switch
        {
            ReserveState.NewRecording => Say(1000090),
            ReserveState.MaxStage => Say(1000240),
            ReserveState.Cancel => Say($"At stage {Rule.ReserveStage}", $"{Rule.ReserveStage}스테이지에서"),
            _ => Say($"Pick the stage. Tickets: {Record.asset.samReserve:N0}", $"원하는 스테이지에서. 예약권 {Record.asset.samReserve:N0}장"),
        };
        reserve.Text = state == ReserveState.Cancel ? Say("Cancel", "취소") : Say("Choose", "고르기");
        reserve.Interactable = state is ReserveState.ReserveOk or ReserveState.Cancel;
    }

    /// <summary>Reckoned from the clock, so that it is right after a pause.</summary>
    IEnumerator<Wait> TimeSpendCo()
    {
        while (true)
        {
            var time = TimeTools.ToText(Record.playInfo.GetTimeSinceLastSamsara(), 0);
            txt_playtime.Text = Say($"{time} on the road", $"걸은 시간 {time}");
            yield return Wait.Seconds(1);
        }
    }

    /// <summary>Does nothing while the backend is still told of a won stage: that one decides how much essence there is.</summary>
    void OnBtnSamsara(SAMSARA_KIND kind)
    {
        if (Client.In.isWaitingStageClearRes) return;
        Rule.DoSamsara(kind, isReserved: false);
        Close();
    }

    void OnBtnReserve()
    {
        // One button for both: a standing reservation is withdrawn, otherwise the popup for
        // choosing opens, with this one as its param so that it can close it.
        if (Rule.IsReserved) Rule.CancelReserve();
        else if (!Client.In.isWaitingStageClearRes) UIID.Pop_SamsaraReserve.Open(this);
        _RefeshUI();
    }
}

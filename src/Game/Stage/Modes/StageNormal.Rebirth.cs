using LanternMarch.DirizuroCommon;

namespace LanternMarch.Battle;

// What the field shows as a run ends with a rebirth: the fight freezes, and the hunters fade one after the other.
public sealed partial class StageNormal
{
    public void Samsara(SAMSARA_KIND kind, bool isReserved, Action<SAMSARA_KIND, bool>? sendSamPacket)
    {
        StopRoutines();
        PauseStage(true);
        Logic_Dialog.In.StopDialog();
        Logic_Fever.In.InitStage();
        StageMan.In.DeleteObjectWithoutActor();
        rebirthCo = StartRoutine(PlayRebirth(kind, isReserved, sendSamPacket));
    }

    IEnumerator<Wait> PlayRebirth(SAMSARA_KIND kind, bool isReserved, Action<SAMSARA_KIND, bool>? sendSamPacket)
    {
        foreach (var actor in _actors)
        {
            actor.battle.RemoveEtc();
            if (actor.battle.status.IsActivity()) actor.ai.fsm.Transition(FSM_STATE.Idle, forceRestart: true);
        }
        yield return Wait.Seconds(1);
        // A reserved rebirth comes between two stages, when nobody stands here.
        foreach (var hunter in Logic_UserTeam.In.GetAliveActorsInStage().Cast<Actor>().Where(_actors.Contains))
        {
            hunter.stage.PlayFxSamsara();
            yield return Wait.Seconds(0.25f);
            hunter.stage.FadeAway(1);
        }
        yield return Wait.Seconds(0.25f);

        var display = UIID.Pop_SamsaraDisplay.Open(isReserved);
        sendSamPacket?.Invoke(kind, isReserved);
        if (display != null) display.onCloseOnce += CleanUpSamsaraDisplay;
        else CleanUpSamsaraDisplay();
    }

    public void CleanUpSamsaraDisplay()
    {
        // The player left the game, and the display closed with it.
        if (IsDestroyed) return;
        PauseStage(false);
        StageEnd();
        StageMan.In.ClearMode();
    }

    static void PauseStage(bool isOn)
    {
        Broadcaster<bool>.SendEvent(Constant.EVENT.PAUSE_STAGE, isOn);
        StageMan.In.PauseMode(isOn);
    }
}

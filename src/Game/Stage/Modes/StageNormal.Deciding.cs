/*
 * Settles who has won a stage, and brings the stage to its end. Each death leads to Decide, which
 * sets _winState; once nobody is falling any more, End starts the StageOver routine, which waits,
 * ends the stage and reports the result to Logic_GameNormalPlay. WatchForDeadlock is the second
 * way to a result: it polls the field and declares a loss by itself. Both ways respect _winState,
 * where anything but NONE means that the outcome stands.
 */
using System.Numerics;
using LanternMarch.DirizuroCommon;
using LanternMarch.Tables;

namespace LanternMarch.Battle;

// Who wins, and how a stage ends.
public sealed partial class StageNormal
{
    const int RetreatText = 31000;

    /// <summary>Seconds from the last fall until the field is emptied.</summary>
    const float EndSeconds = 1;

    WIN_STATE _winState;

    void Decide()
    {
        // The first outcome stands: if the last hunter falls just after the last enemy, the win is
        // kept.
        if (_winState != WIN_STATE.NONE) return;
        _winState = FindWinner();
        if (_winState == WIN_STATE.ALLY_WIN) SetAllies(FSM_STATE.Win);
        if (_winState != WIN_STATE.ENEMY_WIN || FindBringer() is not { } bringer) return;
        bringer.ai.fsm.Transition(FSM_STATE.Lose);
        Main.CamController?.SetFocusObject(bringer.Object, new Vector3(0, 0.8f, 0), 1.8f, 3);
    }

    Actor? FindBringer() => _actors.Find(static actor => actor.actorID == UserData.Hunters.bringer);

    /// <summary>Puts all who live on the player's side into a state.</summary>
    void SetAllies(FSM_STATE state)
    {
        foreach (var actor in _actors)
            if (actor.battle is { actorTag: ACTOR_TAG.ALLY, status.isLive: true }) actor.ai.fsm.Transition(state);
    }

    public override void OnClearActor(Actor actor)
    {
        base.OnClearActor(actor);
        if (_winState != WIN_STATE.NONE && !IsAnybodyFalling() && !Logic_Samsara.In.isSamsaraProcessing) End();
    }

    void End()
    {
        if (GetStageState() == STAGE_STATE.PLAY)
        {
            var won = _winState == WIN_STATE.ALLY_WIN;
            EndSoon(won);
            Broadcaster.SendEvent(won ? Constant.EVENT.STAGE_WIN : Constant.EVENT.STAGE_LOSE);
        }
        SetState(STAGE_STATE.END);
    }

    void EndSoon(bool won)
    {
        // After a deadlock the state is still PLAY, so End can come here while the first wait
        // runs. Stopping that one keeps the result from being reported twice.
        overCo?.Stop();
        overCo = StartRoutine(StageOver(won));
    }

    IEnumerator<Wait> StageOver(bool won)
    {
        yield return Wait.Seconds(EndSeconds);
        Main.CamController?.SetState(CAMERA_STATE.NONE);
        // This resets _winState and stops this very routine, so the result travels as a parameter
        // and no wait may follow.
        StageEnd();
        Logic_GameNormalPlay.In.StageOver(won);
    }

    /// <summary>Where nobody can win any more, the march turns back.</summary>
    IEnumerator<Wait> WatchForDeadlock()
    {
        while (true)
        {
            yield return Wait.Seconds(Rules.Db.data.deadLockCheckDelay);
            if (_winState != WIN_STATE.NONE || !IsDeadlocked()) continue;
            _winState = WIN_STATE.ENEMY_WIN;
            EndSoon(won: false);
            SetAllies(FSM_STATE.Retreat);
            // The bringer may be among those just sent into Retreat, so Lose has to come after it.
            FindBringer()?.ai.fsm.Transition(FSM_STATE.Lose);
            UIID.Pop_NoticeDeadLock.Open(StringTools.ToLang(RetreatText));
        }
    }

    /// <summary>Whether only fliers are left and nobody reaches them, or the lantern bearer came alone.</summary>
    bool IsDeadlocked()
    {
        if (!Stands(ACTOR_TAG.ALLY)) return true;
        // Hunters who reach only LAND against one flier give true. Add a ground enemy that reaches
        // LAND and it is false, since somebody can still fall.
        var isSomebodyInTheSky = false;
        foreach (var actor in _actors)
        {
            if (actor.battle.status.isClear) continue;
            if (actor.battle.actorTag == ACTOR_TAG.ALLY)
            {
                if ((actor.battle.attackLocation & LOCATION.SKY) != 0) return false;
            }
            else if (actor.battle.location == LOCATION.SKY) isSomebodyInTheSky = true;
            else if ((actor.battle.attackLocation & LOCATION.LAND) != 0) return false;
        }
        return isSomebodyInTheSky;
    }
}

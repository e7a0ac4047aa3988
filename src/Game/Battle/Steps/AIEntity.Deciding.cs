/*
 * Decides in each frame whether an actor strikes, walks or waits. Idle and Move first count down
 * the pause between actions, then let CheckCondition judge the present step against a target. If
 * somebody can be struck, the step starts, is skipped, or sends him walking; if not, he only
 * closes up to whoever is left. The methods share target, step and isActionReady, and change his
 * state through fsm.
 */
namespace LanternMarch.Battle;

partial class AIEntity
{
    const float Anywhere = 1e8f;

    /// <summary>Called in each frame in which he stands.</summary>
    public virtual void Idle()
    {
        CheckActionDelay();
        CheckCondition();
    }

    /// <summary>Called in each frame in which he walks.</summary>
    public virtual void Move()
    {
        CheckActionDelay();
        CheckCondition();
        // Comes after CheckCondition, so that he walks towards the target chosen in this frame.
        _actor.Move(target);
    }

    public void CheckActionDelay()
    {
        if (isActionReady || !_actor.battle.status.IsActivity()) return;
        // An ATK_SPD of 50 gives a pace of 1.5, so a delay of 1 is over after about 0.67 battle
        // seconds. From 100 on the pace is 2, and he is ready at the first check.
        var pace = (float)(1 + _actor.battle.stat.stat[STAT.ATK_SPD].ToDouble() * 0.01f);
        curActionDelay += pace * GTimer.deltaTime;
        if (pace < 2 && curActionDelay < actionDelay) return;
        (isActionReady, curActionDelay) = (true, 0);
    }

    public virtual void CheckCondition()
    {
        if (!_actor.battle.status.IsActivity() || StageMan.In.GetCurState() != STAGE_STATE.PLAY) return;
        if (!_TryActionWithCurStep()) _TryChaseWithThisConditions();
    }

    /// <summary>Does the present step, goes there, or waits. False only if there is nobody whom he can strike.</summary>
    bool _TryActionWithCurStep()
    {
        var status = _actor.battle.status;
        // A provoker is taken without a search, so his location doesn't matter.
        target = status.isOnProvoked ? status.provoker
            : StageMan.In.finder.FindActionStepTarget(_actor, _actor.battle.targetTag, _actor.battle.attackLocation, Anywhere, 0);
        if (target is not { } foe) return false;

        var info = step.GetCurStepInfo();
        // Skipping uses up this call: the next step is judged at the next one. While he is locked
        // to his step, SetNextStep(false) leaves the plan as it is.
        if (info.singleUsed && info.usedCount > 0 || LacksSkill(info)) SetNextStep(false);
        else if (IsInReach(info, foe)) _SetActionWithCurStep(info);
        else fsm.Transition(FSM_STATE.Move);
        return true;
    }

    /// <summary>
    /// An actor without a skill handler lacks nothing by this test, so his skill steps aren't
    /// skipped.
    /// </summary>
    bool LacksSkill(StepInfo info) => info.action.actionType == ACTION_TYPE.skill
        && _actor.data.skillHandler is { } skills && skills.GetSkill(info.action.skillID) == null;

    bool IsInReach(StepInfo info, Actor foe) => info.stepCondition switch
    {
        STEP_CONDITION.IsEnemyIn => DistanceTo(foe) <= info.conditionValue,
        STEP_CONDITION.IsEnemyInAtkRng => DistanceTo(foe) <= Reach,
        _ => true,
    };

    void _SetActionWithCurStep(StepInfo info)
    {
        // Starting an action uses up the readiness, and CheckActionDelay has to earn it again.
        // Until then he stands in reach instead of walking on.
        if (isActionReady)
        {
            fsm.Transition(info.fsmState, trackIndex: info.animationIndex);
            isActionReady = false;
        }
        else if (fsm.curState?.stateID != FSM_STATE.Idle) fsm.Transition(FSM_STATE.Idle);
    }

    /// <summary>Nobody is left whom he can strike: he goes to the others and waits there.</summary>
    void _TryChaseWithThisConditions()
    {
        target = StageMan.In.finder.FindActionStepTarget(_actor, _actor.battle.targetTag, LOCATION.BOTH, Anywhere, 0);
        var info = step.GetCurStepInfo();
        // The step only tells how near to come, it isn't started. With a reach of 3 he walks at a
        // distance of 5 and stands at 2.5.
        var reach = info.stepCondition == STEP_CONDITION.IsEnemyIn ? info.conditionValue : Reach;
        fsm.Transition(target is { } foe && DistanceTo(foe) > reach ? FSM_STATE.Move : FSM_STATE.Idle);
    }

    double Reach => _actor.battle.stat.stat[STAT.ATK_RNG].ToDouble();

    /// <summary>
    /// Only x counts: a difference in height never puts a foe out of reach.
    /// </summary>
    float DistanceTo(Actor foe) => MathF.Abs(foe.Object.Position.X - _actor.Object.Position.X);
}

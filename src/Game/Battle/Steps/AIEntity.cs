using LanternMarch.Tables;

namespace LanternMarch.Battle;

/// <summary>Lets an actor fight on his own: he goes through his plan, and each step waits for its moment.</summary>
public partial class AIEntity : Component
{
    ActorLink _target;

    protected Actor _actor { get; private set; }

    public Actor? target { get => _target.Now; set => _target = new(value); }
    public Fsm.FSM fsm { get; private set; }

    /// <summary>Battle seconds that he has waited for his next action, and those that it takes.</summary>
    public float curActionDelay { get; protected set; }
    public float actionDelay { get; set; } = 1;
    public bool isActionReady { get; set; } = true;

    public Step step { get; private set; }

    /// <summary>The list that his moves fill when they search for targets.</summary>
    public List<Actor> tempTargets { get; } = new(Constant.CAPACITY.ACTOR_FIND_TARGETS);

    public void InitAIEntity(Actor actor)
    {
        _actor = actor;
        step = new Step();
        fsm = new Fsm.FSM(Object);
        SetFsmState();
    }

    /// <summary>He has exactly those states for which he has an animation.</summary>
    public void SetFsmState()
    {
        foreach (var state in Enum.GetValues<FSM_STATE>())
            if (state != FSM_STATE.None) GenerateFsmState(state);
    }

    void GenerateFsmState(FSM_STATE state)
    {
        if (ActorSpine.GetAnimationNames(_actor.Row.spineID, state) is { Count: > 0 } names) fsm.Add(state, names, _actor);
    }

    public virtual void InitStage(GAME_MODE mode)
    {
        fsm.Transition(FSM_STATE.Idle, forceRestart: true);
        SetStep(mode);
        step.InitStage();
        (curActionDelay, isActionReady) = (0, true);
    }

    public virtual void SetStep(GAME_MODE mode)
    {
        step.ClearStep();
        foreach (var id in mode == GAME_MODE.Normal ? _actor.Row.stepsInStage : _actor.Row.stepsInPvp)
        {
            var action = ActorAction.Db.data[id];
            step.AddStepInfo(new(id)
            {
                fsmState = action.fsmState, animationIndex = action.animIndex,
                stepCondition = action.stepCondition, conditionValue = action.conditionValue, singleUsed = action.isSingleUsed,
            });
        }
        step.SetStepIndex(0);
    }

    /// <summary>Whoever is locked to his step stays there, unless he is forced.</summary>
    public void SetNextStep(bool isForce)
    {
        if (isForce || _actor.battle.status.IsActivity() && !_actor.battle.status.isStepLock) step.SetNextStep();
    }

    /// <summary>Breaks off whatever he does for a skill that the player called. Then he goes on with his plan.</summary>
    public void DoNow(string actionID)
    {
        var info = new StepInfo(actionID) { fsmState = FSM_STATE.UserSkill, singleUsed = true, willRemove = true };
        step.AddStepInfoNext(info);
        fsm.Transition(FSM_STATE.UserSkill, forceRestart: true);
        // The state that he left may have moved the plan on to this step already.
        if (step.GetCurStepInfo() != info) step.SetNextStep();
    }

    /// <summary>To be called when a state's animation is over.</summary>
    public void ActionComplete(FSM_STATE stateID)
    {
        if (stateID == FSM_STATE.Die) Logic_GameCommon.In.Clear(_actor);
        else if (stateID != FSM_STATE.UserSkillReady) _SetIdle();
    }

    void _SetIdle()
    {
        if (_actor.battle.status.IsActivity() && fsm.curState?.stateID is not (FSM_STATE.Win or FSM_STATE.Die)) fsm.Transition(FSM_STATE.Idle);
    }

    public virtual void Lose() { }
    public virtual void EndEventAnimation() { }
}

/// <summary>A summoned fighter first plays the animation of his arrival.</summary>
public sealed class AI_Summon : AIEntity
{
    public override void InitStage(GAME_MODE mode)
    {
        base.InitStage(mode);
        fsm.Transition(FSM_STATE.Event);
    }
}

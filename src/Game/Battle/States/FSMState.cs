/*
 * Gives an actor's states their common life cycle, and builds them by id. FSM.Add creates a state
 * through the factory and calls Init once; the instance is then reused for each visit. On a
 * transition the old state's Exit runs first, then SetData and Enter on the new one. Derived
 * states fill in the Do methods.
 */
using LanternMarch.Battle;

namespace LanternMarch.Fsm;

/// <summary>One thing that an actor can be doing. It plays one of its animations while he does it.</summary>
public abstract class FSMState
{
    double startTime;

    protected float _dataTime { get; private set; }
    protected int _dataIndex { get; private set; }

    public FSM_STATE stateID { get; private set; }
    public Actor actor { get; private set; }
    public IReadOnlyList<string> animations { get; private set; } = [];

    /// <summary>Seconds by the game's clock, not the battle's.</summary>
    public float elapsedTime => (float)(Time.Now - startTime);

    public void Init(Actor actor, IReadOnlyList<string> aniNames, FSM_STATE stateID)
    {
        (this.actor, animations, this.stateID) = (actor, aniNames, stateID);
        DoInit();
    }

    public void Enter(int trackIndex)
    {
        startTime = Time.Now;
        // Walking changes the speed.
        actor.render.ChangeAnimationSpeed(1);
        // Comes after the speed reset, so that a state can set its own: a boss's Die at battle
        // speed 2 plays at 0.5.
        DoEnter(trackIndex);
    }

    public void Process() => DoProcess();
    /// <summary>
    /// May come without an Enter before it: Transition only swaps the state while the actor's
    /// object is inactive, or when the old state's Exit has already led elsewhere.
    /// </summary>
    public void Exit() => DoExit();
    public void SetData(float data, int index) => (_dataTime, _dataIndex) = (data, index);

    protected virtual void DoInit() { }
    protected virtual void DoEnter(int animIndex) { }
    protected virtual void DoProcess() { }
    protected virtual void DoExit() { }
}

public static class FSMFactory
{
    /// <summary>
    /// Gives a new instance each time, since a state holds its actor and data. For null, FSM.Add
    /// registers nothing, and a later Transition to that id leaves an active actor in his present
    /// state.
    /// </summary>
    public static FSMState? GenFsmState(FSM_STATE state)
    {
        switch (state)
        {
            case FSM_STATE.Idle: return new Idle();
            case FSM_STATE.Move: return new Move();
            case FSM_STATE.Attack: return new Attack();
            case FSM_STATE.Skill: return new Skill();
            case FSM_STATE.UserSkill: return new UserSkill();
            case FSM_STATE.UserSkillReady: return new UserSkillReady();
            case FSM_STATE.Die: return new Die();
            case FSM_STATE.Event: return new FSMEvent();
            case FSM_STATE.CrowdControl: return new CrowdControl();
            case FSM_STATE.Win: return new Win();
            case FSM_STATE.Lose: return new Lose();
            case FSM_STATE.Retreat: return new Retreat();
            default:
                LogEx.W(Log.AI, "Wrong FSM_STATE {0}", state);
                return null;
        }
    }
}

using LanternMarch.Battle;
using LanternMarch.DirizuroCommon;

namespace LanternMarch.Fsm;

/// <summary>What an actor is doing. Only the stage's tick and <see cref="Transition"/> drive it.</summary>
public sealed class FSM(SceneObject _gameObject)
{
    readonly Dictionary<FSM_STATE, FSMState> states = new(Constant.CAPACITY.FSM_STATE_COUNT);

    public FSMState? curState { get; private set; }

    public event Action<FSMState?>? eventStateChanged;

    internal void Add(FSM_STATE id, IReadOnlyList<string> animations, Actor actor)
    {
        if (FSMFactory.GenFsmState(id) is not { } state) return;
        state.Init(actor, animations, id);
        states[id] = state;
    }

    /// <summary>
    /// Goes over to another state, or begins the same one anew if forced to. A state that the actor lacks leaves him in the
    /// present one. Gives the state in which he is afterwards.
    /// </summary>
    public FSMState? Transition(FSM_STATE stateID, float dataTime = 0, int dataIndex = 0, int trackIndex = 0, bool forceRestart = false)
    {
        var next = states.GetValueOrDefault(stateID);
        if (!_gameObject.IsActive) return curState = next;
        if (!forceRestart && curState?.stateID == stateID) return curState;
        if (next == null)
        {
            DevDebug.Log($"Actor {_gameObject.Name} 는 {stateID} 행동을 가지고 있지 않습니다.");
            return curState;
        }

        var left = curState;
        curState = next;
        left?.Exit();
        // Leaving the old state may already have led to yet another one.
        if (curState == next)
        {
            next.SetData(dataTime, dataIndex);
            next.Enter(trackIndex);
        }
        eventStateChanged?.Invoke(curState);
        return curState;
    }

    public bool IsCurrentState(FSM_STATE stateID)
    {
        if (curState != null) return curState.stateID == stateID;
        LogEx.E(Log.AI, "{0} is null", stateID);
        return false;
    }

    public IEnumerator<Wait> TransitionDelayCo(FSM_STATE stateID, float delay)
    {
        yield return YieldCache.WaitForSeconds(delay);
        Transition(stateID, forceRestart: true);
    }
}

/*
 * Moves the bearer by a small state machine of her own instead of the plan of steps. Idle and Move
 * call _ConditionCheck, which decides only once per _actionDelay: a closed box comes first, then
 * the last living hunter. Between decisions, Move carries her on in each frame towards the box or
 * to a place behind the hunter. At the box she enters GET_BOX, and EndEventAnimation must be
 * called before she decides again. _state says what she is after, while fsm holds the state that
 * is played.
 */
using System.Numerics;

namespace LanternMarch.Battle;

/// <summary>The lantern bearer opens the box that stands on the field, and otherwise keeps behind the last hunter.</summary>
public sealed class AI_Bringer : AIEntity
{
    public enum BRINGER_STATE { IDLE = 0, MOVE_TO_BOX = 1, GET_BOX = 2, FOLLOW = 3 }

    const float Arrived = 0.005f;

    float _curDelayTime = 1;
    BRINGER_STATE _state;
    ItemBox? targetBox;
    /// <summary>
    /// The box or the hunter she is after. Facing and Place both depend on it.
    /// </summary>
    SceneObject? _followObject;

    /// <summary>Battle seconds between two decisions.</summary>
    public float _actionDelay { get; set; } = 1;

    /// <summary>How far behind the hunter she stands, and how near that is near enough.</summary>
    public float _followDistance { get; set; } = 1.5f;
    public float _followNoticeDistance { get; set; } = 0.5f;

    /// <summary>A factor on her speed.</summary>
    public float _moveSpeedToBox { get; set; } = 1.5f;

    public override void InitStage(GAME_MODE mode)
    {
        (curActionDelay, isActionReady) = (0, true);
        // The base method isn't called, so no steps are loaded. The delay starts full, which lets
        // the first check decide at once.
        fsm.Transition(FSM_STATE.Idle, forceRestart: true);
        (_state, _curDelayTime) = (BRINGER_STATE.IDLE, _actionDelay);
    }

    public override void Idle()
    {
        _ConditionCheck();
        CheckFlip();
    }

    public override void Move()
    {
        _ConditionCheck();
        CheckFlip();
        _Move();
        _actor.ZSorting(0);
    }

    public override void EndEventAnimation() => _state = BRINGER_STATE.IDLE;

    public void CheckFlip()
    {
        if (_followObject.Alive()) _actor.CheckFlip(_followObject.Position.X);
    }

    public bool IsActionCheckReady()
    {
        // Each call moves the timer on, so a second call in a frame would shorten the delay.
        _curDelayTime += GTimer.deltaTime;
        if (_curDelayTime < _actionDelay) return false;
        _curDelayTime = 0;
        return true;
    }

    void _ConditionCheck()
    {
        // The timer is asked first and so keeps running on the way to a box, but that errand isn't
        // reconsidered.
        if (!IsActionCheckReady() || _state is BRINGER_STATE.MOVE_TO_BOX or BRINGER_STATE.GET_BOX) return;
        _followObject = GetBoxInStage();
        if (_followObject != null) Go(BRINGER_STATE.MOVE_TO_BOX, FSM_STATE.Move, 1);
        else if ((_followObject = FindFollowAllyInStage()) != null && DistanceToPlace > _followNoticeDistance) Go(BRINGER_STATE.FOLLOW, FSM_STATE.Move);
        else if (_state == BRINGER_STATE.FOLLOW) Go(BRINGER_STATE.IDLE, FSM_STATE.Idle);
    }

    void Go(BRINGER_STATE state, FSM_STATE does, int animation = 0)
    {
        _state = state;
        fsm.Transition(does, trackIndex: animation);
    }

    /// <summary>The box on the field, unless she has opened it.</summary>
    public SceneObject? GetBoxInStage()
    {
        if (Logic_GameNormalPlay.In.itemBox is not { IsOpened: false } box) return null;
        targetBox = box;
        return box.Object;
    }

    public SceneObject? FindFollowAllyInStage()
    {
        // The last is the one with the smallest x. He also becomes target, which keeps its old
        // value if no hunter lives.
        Actor? last = null;
        foreach (var actor in StageMan.In.actors)
            if (actor != _actor && actor.battle is { actorTag: ACTOR_TAG.ALLY, actorType: ACTOR_TYPE.HUNTER, status.isLive: true }
                && (last == null || actor.Object.Position.X < last.Object.Position.X)) last = actor;
        if (last != null) target = last;
        return last?.Object;
    }

    float Place => _followObject!.Position.X - _followDistance;
    float DistanceToPlace => MathF.Abs(_actor.Object.Position.X - Place);

    void _Move()
    {
        if (_state == BRINGER_STATE.MOVE_TO_BOX) GoToBox();
        else if (_state == BRINGER_STATE.FOLLOW && _followObject.Alive()) Follow();
    }

    void GoToBox()
    {
        // The box may have gone or been opened while she was on her way.
        if (!targetBox.Alive() || targetBox.IsOpened)
        {
            Go(BRINGER_STATE.IDLE, FSM_STATE.Idle);
            return;
        }
        var goal = targetBox.Object.Position + new Vector3(0, 0.5f, 0);
        Approach(goal, _moveSpeedToBox);
        // Approach puts her exactly on the goal with its last stride, so this small tolerance is
        // enough.
        if (Vector3.Distance(_actor.Object.Position, goal) >= Arrived) return;
        // Otherwise she would turn to the hunters, and open it behind her back.
        target = null;
        Go(BRINGER_STATE.GET_BOX, FSM_STATE.Event);
        targetBox.GetBox();
        targetBox = null;
    }

    void Follow()
    {
        // The place moves along with the hunter, so this is measured anew in each frame.
        if (DistanceToPlace <= _followNoticeDistance) Go(BRINGER_STATE.IDLE, FSM_STATE.Idle);
        else Approach(new Vector3(Place, Constant.MAP.BRINGER_Y_POS, 0), 1);
    }

    void Approach(Vector3 goal, float pace)
    {
        var (at, step) = (_actor.Object.Position, GTimer.deltaTime * _actor.MoveSpeed * pace);
        var way = goal - at;
        // With a stride of 0.09 and 0.05 to go she lands on the goal instead of passing it. This
        // also keeps a way of zero length from Normalize, which would give NaN.
        _actor.Object.Position = way.Length() <= step ? goal : at + Vector3.Normalize(way) * step;
    }
}

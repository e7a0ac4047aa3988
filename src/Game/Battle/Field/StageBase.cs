using LanternMarch.DirizuroCommon;

namespace LanternMarch.Battle;

/// <summary>
/// What is fought on the field now. It moves the actors: they have no tick of their own. Derived classes decide what an actor's
/// arrival, wound, death and leaving mean.
/// </summary>
public abstract partial class StageBase : Component
{
    STAGE_STATE _state;
    bool _isStop;

    protected List<Actor> _actors { get; private set; } = [];

    public GAME_MODE mode { get; private set; }

    public virtual void Init(GAME_MODE mode) =>
        (this.mode, _state, _isStop, _actors) = (mode, STAGE_STATE.NONE, false, StageMan.In.actors);

    public virtual void StageStart(object? param)
    {
        Broadcaster.SendEvent(Constant.EVENT.STAGE_START);
        _state = STAGE_STATE.PLAY;
    }

    public virtual void StageEnd()
    {
        Broadcaster.SendEvent(Constant.EVENT.STAGE_END);
        StageMan.In.DeleteObject();
        _state = STAGE_STATE.END;
    }

    public virtual void StageClear()
    {
        Broadcaster.SendEvent(Constant.EVENT.STAGE_MODE_CLEAR);
        StageMan.In.DeleteObject();
        _state = STAGE_STATE.NONE;
    }

    protected override void Update() => StageUpdate();

    public virtual void StageUpdate()
    {
        if (_isStop || _state == STAGE_STATE.NONE) return;
        // Actors join and leave meanwhile.
        for (var i = 0; i < _actors.Count; i++)
            if (_actors[i] is { IsDestroyed: false } actor && actor.battle.status.IsActivity()) actor.ai.fsm.curState?.Process();
    }

    public virtual void OnAddActorInStage(Actor actor) => _actors.Add(actor);
    public virtual void OnTakeDamage(Actor actor) { }
    public virtual void OnDeathActor(Actor actor) => actor.stage.Die();

    /// <summary>The animation of his death is over. Hunters stay, since their team still counts them.</summary>
    public virtual void OnClearActor(Actor actor)
    {
        if (actor.battle.actorType != ACTOR_TYPE.HUNTER)
        {
            _actors.Remove(actor);
            // A boss lies there until the field is emptied: the player is still looking at him.
            if (!actor.isBoss) actor.stage.ClearStage();
        }
        actor.battle.status.isClear = true;
    }

    public void Pause(bool isStop) => _isStop = isStop;
    public STAGE_STATE GetStageState() => _state;
    public void SetState(STAGE_STATE state) => _state = state;
}

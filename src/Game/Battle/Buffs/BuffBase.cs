namespace LanternMarch.Battle;

/// <summary>An effect on an actor for a while, good or bad.</summary>
public abstract class BuffBase
{
    ActorLink _user;

    public BUFF kind { get; private set; }
    public BUFF_TAG tags { get; private set; }

    /// <summary>Battle seconds that are left.</summary>
    public float duration { get; protected set; }

    public int count { get; private set; }

    /// <summary>How strong it is, as a share; for a knock-back, the distance.</summary>
    public float floatValue { get; protected set; }

    /// <summary>For a knock-back, the direction: -1 or 1.</summary>
    public int intValue { get; private set; }

    /// <summary>For a knock-stun, the seconds of its stun.</summary>
    public float additionalValue { get; private set; }

    /// <summary>Who gave it; null once he has left.</summary>
    public Actor? user => _user.Now;
    public Actor owner { get; private set; }

    /// <summary>Whether it is in effect. Once removed, the object is used for another buff, so keep no reference to it.</summary>
    public bool isOn { get; internal set; }

    public void InitBuff(Actor? user, Actor owner, BUFF kind, BUFF_TAG tags, float duration, int count, float floatValue, int intValue,
        float additionalValue)
    {
        (_user, this.owner, this.kind, this.tags, this.duration, this.count) = (user, owner, kind, tags, duration, count);
        (this.floatValue, this.intValue, this.additionalValue) = (floatValue, intValue, additionalValue);
        isOn = true;
    }

    /// <summary>Puts it into effect.</summary>
    public virtual void SetAction() { }

    /// <summary>Undoes its effect and ends it.</summary>
    public virtual void RemoveBuff() => BuffMan.In.RemoveBuff(this);

    public virtual void _OnBattleEnd()
    {
        if ((tags & BUFF_TAG.STAGEREMOVE) != 0) RemoveBuff();
    }

    /// <summary>Counts its time down. One that was made with a duration of 0 never ends by itself.</summary>
    public virtual void DoUpdate()
    {
        if ((tags & BUFF_TAG.TIMEOUT) == 0 || duration <= 0 || count < 1) return;
        duration -= GTimer.deltaTime;
        if (duration <= 0) RemoveBuff();
    }

    public virtual void Refresh(float duration)
    {
        this.duration = duration;
        if ((tags & BUFF_TAG.DUPLICATE) != 0) count++;
    }

    /// <summary>Lets an owner who couldn't act do so again.</summary>
    protected void Release()
    {
        if (owner.battle.status.isLive && !owner.ai.fsm.IsCurrentState(FSM_STATE.Win)) owner.ai.fsm.Transition(FSM_STATE.Idle);
    }
}

namespace LanternMarch.Battle;

/// <summary>Something that is laid on an actor for a while.</summary>
public abstract class BuffBase
{
    ActorLink _user;

    public BUFF kind { get; private set; }
    public BUFF_TAG tags { get; private set; }

    /// <summary>Battle seconds that are left.</summary>
    public float duration { get; protected set; }

    public int count { get; private set; }

    /// <summary>By how much, as a share; of a knock-back the distance.</summary>
    public float floatValue { get; protected set; }

    /// <summary>Of a knock-back the direction, -1 or 1.</summary>
    public int intValue { get; private set; }

    /// <summary>Of a knock-stun the seconds of its stun.</summary>
    public float additionalValue { get; private set; }

    /// <summary>Who laid it on; null once he has left.</summary>
    public Actor? user => _user.Now;
    public Actor owner { get; private set; }

    /// <summary>It holds. Once removed it serves for something else: keep none of them.</summary>
    public bool isOn { get; internal set; }

    public void InitBuff(Actor? user, Actor owner, BUFF kind, BUFF_TAG tags, float duration, int count, float floatValue, int intValue,
        float additionalValue)
    {
        (_user, this.owner, this.kind, this.tags, this.duration, this.count) = (user, owner, kind, tags, duration, count);
        (this.floatValue, this.intValue, this.additionalValue) = (floatValue, intValue, additionalValue);
        isOn = true;
    }

    /// <summary>Begins to work.</summary>
    public virtual void SetAction() { }

    /// <summary>Undoes its work and ends.</summary>
    public virtual void RemoveBuff() => BuffMan.In.RemoveBuff(this);

    public virtual void _OnBattleEnd()
    {
        if ((tags & BUFF_TAG.STAGEREMOVE) != 0) RemoveBuff();
    }

    /// <summary>Counts its time down. One that was made without any never ends by itself.</summary>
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

    /// <summary>The owner may do what he likes again.</summary>
    protected void Release()
    {
        if (owner.battle.status.isLive && !owner.ai.fsm.IsCurrentState(FSM_STATE.Win)) owner.ai.fsm.Transition(FSM_STATE.Idle);
    }
}

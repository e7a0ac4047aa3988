namespace LanternMarch.Battle;

public sealed class Buff_Stun : BuffBase
{
    public override void SetAction() =>
        owner.ai.fsm.Transition(FSM_STATE.CrowdControl, trackIndex: Constant.ANIMATION.stunIndex, forceRestart: true);

    public override void RemoveBuff()
    {
        Release();
        base.RemoveBuff();
    }
}

/// <summary>Throws the owner back along the field. He flies by the battle's clock, as all of the fight does.</summary>
public abstract class Thrown : BuffBase
{
    float from, flown;

    protected abstract float FlightTime { get; }
    protected bool HasLanded => flown >= FlightTime;

    public override void SetAction()
    {
        (from, flown) = (owner.Object.Position.X, 0);
        owner.ai.fsm.Transition(FSM_STATE.CrowdControl, trackIndex: Constant.ANIMATION.knockbackIndex, forceRestart: true);
    }

    public override void DoUpdate()
    {
        if (!HasLanded)
        {
            flown += GTimer.deltaTime;
            var share = FlightTime <= 0 ? 1 : Math.Min(1, flown / FlightTime);
            owner.Object.Position = owner.Object.Position with { X = from + floatValue * intValue * Ease.OutCirc(share) };
            if (HasLanded) Land();
        }
        if (isOn) base.DoUpdate();
    }

    protected virtual void Land() { }

    public override void RemoveBuff()
    {
        Release();
        base.RemoveBuff();
    }
}

public sealed class Buff_Knockback : Thrown
{
    float _knockBackTime;

    protected override float FlightTime => _knockBackTime;

    public override void SetAction()
    {
        _knockBackTime = duration;
        base.SetAction();
    }
}

/// <summary>Throws him back, and stuns him where he lands.</summary>
public sealed class Buff_KnockStun : Thrown
{
    protected override float FlightTime => 0.5f;

    /// <summary>The stun takes this one's place.</summary>
    protected override void Land()
    {
        if (owner.battle.status.IsCCApplicable())
            BuffMan.In.SetBuff(owner, owner, BUFF.Stun, BUFF_TAG.Control, additionalValue, 0, 0, 0);
    }
}

namespace LanternMarch.Battle;

partial class AIEntity
{
    /// <summary>To be called when the blow of an attack lands.</summary>
    public void MeleeAttack(int hitIndex)
    {
        if (FindStruck(hitIndex) is { } struck)
            struck.battle.TakeDamage(DamageOf(hitIndex), _actor.battle.stat, step.GetCurStepInfo().action.damageType, true);
    }

    /// <summary>To be called when the shot of an attack leaves.</summary>
    public void RangeAttack(int hitIndex, SceneObject shotPoint)
    {
        if (FindStruck(hitIndex) is { } struck)
            _actor.Shoot(DamageOf(hitIndex), struck, shotPoint);
    }

    Actor? FindStruck(int hitIndex)
    {
        var info = step.GetCurStepInfo();
        target = Logic_GameCommon.In.FindActionTarget(_actor, info.stepKey);
        if (target == null) TargetMissing(info.stepKey, hitIndex);
        return target;
    }

    BigNum DamageOf(int hitIndex) =>
        _actor.battle.stat.stat[STAT.ATK] * (step.GetCurStepInfo().action.dmgValues[hitIndex - 1] * 0.01f);

    /// <summary>To be called when a blow met nobody.</summary>
    public void TargetMissing(string actionName, int hitIndex)
    {
        switch (fsm.curState?.stateID)
        {
            case FSM_STATE.Win: LogEx.W(Log.AI, "승리 모션중인데 타겟이 없다고?!"); break;
            case FSM_STATE.Die: LogEx.W(Log.AI, "죽는중에 타겟을 못찾는다고?"); break;
            default: fsm.Transition(FSM_STATE.Idle); break;
        }
    }
}

using LanternMarch.DirizuroCommon;

namespace LanternMarch.Battle;

partial class Projectile
{
    IPoolObject? _fxBody;

    void Touch(Body body)
    {
        if (!IsFlying || body.Object.FindUp<Actor>() is not { } touched) return;
        if (Row.burstCondition == BURST_CONDITION.OnlyTarget) CheckOnlyTarget(touched);
        else if (Row.burstCondition == BURST_CONDITION.NotOnlyTarget) CheckNotOnlyTarget(touched);
    }

    protected virtual void CheckOnlyTarget(Actor other)
    {
        if (other == _target) CheckNotOnlyTarget(other);
    }

    protected virtual void CheckNotOnlyTarget(Actor other)
    {
        if (other.battle.actorTag == _targetTag && other.battle.status.IsTargetable()) Hit(other);
    }

    /// <summary>Strikes one, and ends. There is no hitter if the shot was sent to a place.</summary>
    protected virtual void Hit(Actor? hitter)
    {
        Burst(hitter);
        if (hitter != null) Strike(hitter);
        Recycle();
    }

    /// <summary>Besides the damage, a skill's shot gives him the buffs of the skill's row: they stun him, or throw him back.</summary>
    protected void Strike(Actor hitter)
    {
        var isSkill = Action.actionType == ACTION_TYPE.skill;
        hitter.battle.TakeDamage(_damage, _attacker.Stat, isSkill ? DAMAGE_TYPE.Projectile_Skill : DAMAGE_TYPE.Projectile, Row.isDodgable);
        // His death may have ended the fight, and the shot with it.
        if (!IsFlying || !hitter.battle.status.IsCCApplicable()) return;
        // Away from the shooter: somebody close by stands behind the place where the shot left.
        var away = (_attacker.Now?.Object.Position ?? _posStart).X > hitter.Object.Position.X ? -1 : 1;
        foreach (var buff in Action.buffs)
            BuffMan.In.SetBuff(_attacker.Now, hitter, buff, BUFF_TAG.Control, Action.buffTime, Action.buffValue, away, 0);
    }

    protected virtual void Burst(Actor? hitter) => BurstFx(hitter);

    protected virtual void MuzzleFx() => Show(Row.muzzleFxID, StageMan.In.fxHolder);

    /// <summary>The effect that travels with the shot.</summary>
    protected virtual void BodyFx()
    {
        _fxBody?.Recycle();
        _fxBody = Show(Row.bodyFxID, Object);
    }

    protected virtual void BurstFx(Actor? hitter)
    {
        if (Row.burstCondition == BURST_CONDITION.Arrived || hitter is { battle.status.isClear: false }) Show(Row.burstFxID, StageMan.In.fxHolder);
    }

    /// <summary>At the shot's place, and heading where it heads.</summary>
    protected PoolobjectParticle? Show(string effectID, SceneObject parent)
    {
        if (effectID == "" || Tables.Effect.Get(effectID) is not { prefabName: not "" } row) return null;
        var effect = TimeoutPoolManager.In.Pop<PoolobjectParticle>(row.prefabName, parent)!;
        effect.SetPosition(Object.Position);
        effect.Object.Rotation = Object.Rotation;
        if (parent != Object) effect.SetSortingOrder(_sortingGroup.Layer!, _sortingGroup.Order + row.sortOffset);
        return effect;
    }
}

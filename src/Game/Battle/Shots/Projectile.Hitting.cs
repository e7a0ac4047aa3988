using System.Numerics;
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

    /// <summary>Strikes one, and ends.</summary>
    protected virtual void Hit(Actor? hitter)
    {
        Burst(hitter);
        hitter?.battle.TakeDamage(_damage, AttackerStat, DAMAGE_TYPE.Projectile, Row.isDodgable);
        Recycle();
    }

    protected virtual void Burst(Actor? hitter) => BurstFx(hitter);

    protected virtual void MuzzleFx() => Show(Row.muzzleFxID, StageMan.In.fxHolder);

    /// <summary>Travels with it.</summary>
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

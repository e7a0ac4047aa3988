using System.Numerics;
using LanternMarch.DirizuroCommon;

namespace LanternMarch.Battle;

/// <summary>Strikes everybody of a side in a box once, on this very frame. Nobody can dodge it.</summary>
public class SkillBox : Component, IPoolObject
{
    BigNum _damage;
    ACTOR_TAG _targetTag;
    ActorLink _attacker;
    DAMAGE_TYPE _damageType;

    public string PoolKey { get; set; } = "";
    internal AttackBox _boundBox { get; set; }

    /// <summary>Takes a box, strikes with it and gives it back. The place is the middle of the box.</summary>
    public static void Strike(Vector3 place, Vector2 size, BigNum damage, ACTOR_TAG targetTag, ActorLink attacker, DAMAGE_TYPE damageType)
    {
        var box = TimeoutPoolManager.In.Pop<SkillBox>(Constant.POOL_OBJECT.SKILL_BOX, StageMan.In.etcHolder)!;
        box.SetBoundPos(place, size);
        box.BoundBoxOn(damage, targetTag, attacker, damageType);
    }

    protected override void Awake() => _boundBox.Entered += Meet;

    public void Activate(float life_time) { }

    /// <summary>It stands at the world's middle; <see cref="SetBoundPos"/> places the box.</summary>
    public void SetPosition(Vector3 pos) { }

    public void SetBoundPos(Vector3 pos, Vector2 size) => (_boundBox.Centre, _boundBox.Size) = (new(pos.X, pos.Y), size);

    public void BoundBoxOn(BigNum damage, ACTOR_TAG targetTag, ActorLink attacker, DAMAGE_TYPE damageType)
    {
        (_damage, _targetTag, _attacker, _damageType) = (damage, targetTag, attacker, damageType);
        _boundBox.Strike();
        Recycle();
    }

    public void BoundBoxOff() => _boundBox.Enabled = false;

    void Meet(Body body)
    {
        if (body.Object.FindUp<Actor>() is not { } actor || actor.battle.actorTag != _targetTag) return;
        if (!actor.battle.TakeDamage(_damage, _attacker.Stat, _damageType, false)) DoEffect(actor);
        DoEffectEverHit();
    }

    /// <summary>For everybody who survives it.</summary>
    protected virtual void DoEffect(Actor actor) { }
    protected virtual void DoEffectEverHit() { }

    public void Recycle()
    {
        BoundBoxOff();
        TimeoutPoolManager.In.Recycle(PoolKey, Object);
    }
}

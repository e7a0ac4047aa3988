using System.Numerics;
using LanternMarch.DirizuroCommon;

namespace LanternMarch.Battle;

/// <summary>Strikes everybody of a side in a box once, on this very frame.</summary>
public class SkillBox : Component, IPoolObject
{
    readonly List<Actor> struck = new(64);
    BigNum _damage;
    ACTOR_TAG _targetTag;
    NStat.Stat_Battle? attacker;
    DAMAGE_TYPE _damageType;

    public string PoolKey { get; set; } = "";
    internal AttackBox _boundBox { get; set; }

    protected override void Awake() => _boundBox.Entered += Strike;

    public void Activate(float life_time) { }

    /// <summary>It stands at the world's middle; <see cref="SetBoundPos"/> places the box.</summary>
    public void SetPosition(Vector3 pos) { }

    public void SetBoundPos(Vector3 pos, Vector3 size) =>
        (_boundBox.Centre, _boundBox.Size) = (new(pos.X, pos.Y), new(size.X, size.Y));

    public void BoundBoxOn(BigNum damage, ACTOR_TAG targetTag, Actor attacker, DAMAGE_TYPE damageType)
    {
        (_damage, _targetTag, this.attacker, _damageType) = (damage, targetTag, attacker.battle.stat, damageType);
        _boundBox.Strike();
        _boundBox.MeetNow();
        Recycle();
    }

    public void BoundBoxOff() => _boundBox.Enabled = false;

    void Strike(Body body)
    {
        if (body.Object.FindUp<Actor>() is not { } actor || actor.battle.actorTag != _targetTag || struck.Contains(actor)) return;
        struck.Add(actor);
        if (!actor.battle.TakeDamage(_damage, attacker, _damageType, false)) DoEffect(actor);
        DoEffectEverHit();
    }

    protected virtual void DoEffect(Actor actor) { }
    protected virtual void DoEffectEverHit() { }

    public void Recycle()
    {
        struck.Clear();
        BoundBoxOff();
        TimeoutPoolManager.In.Recycle(PoolKey, Object);
    }
}

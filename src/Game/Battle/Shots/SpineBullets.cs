using System.Numerics;
using LanternMarch.DirizuroCommon;

namespace LanternMarch.Battle;

/// <summary>A shot drawn as a skeleton: it lasts as long as its animation. No skill uses one yet.</summary>
public abstract class SpineBullet : Component, IPoolObject, IStageObject
{
    BigNum _damage;
    ACTOR_TAG _tag;
    ActorLink _attacker;

    public string PoolKey { get; set; } = "";
    internal SkeletonAnimation _spine { get; set; }
    internal string _animationName { get; set; } = "";

    /// <summary>Strikes whoever comes into it while it is on.</summary>
    internal AttackBox _burstBox { get; set; }

    protected abstract DAMAGE_TYPE Kind { get; }

    protected override void Awake() => _burstBox.Entered += Touch;

    /// <summary>The tag is the side that it spares.</summary>
    public void InitProjectile(BigNum damage, ACTOR_TAG tag, Actor attacker) => (_damage, _tag, _attacker) = (damage, tag, attacker);

    public void ShotBullet(Vector3 startPos)
    {
        SetPosition(startPos);
        _spine.State!.Set(_animationName).Listen(null, Recycle);
    }

    void Touch(Body body)
    {
        if (body.Object.FindUp<Actor>() is not { } actor || actor.battle.actorTag == _tag) return;
        actor.battle.TakeDamage(_damage, _attacker.Stat, Kind, isDodgePossible: true);
        Struck();
    }

    protected virtual void Struck() { }

    protected void Burst()
    {
        _burstBox.Enabled = true;
        Hunter.ShakeCamera();
    }

    public void Activate(float life_time) { }
    public void SetPosition(Vector3 pos) => (Object.Position, Object.LocalScale, Object.Rotation) = (pos, Vector3.One, 0);

    public void Recycle()
    {
        _burstBox.Enabled = false;
        TimeoutPoolManager.In.Recycle(PoolKey, Object);
    }

    public void ClearStage() => Recycle();
}

/// <summary>Ends with the first one whom it strikes.</summary>
public sealed class IceBall : SpineBullet
{
    protected override DAMAGE_TYPE Kind => DAMAGE_TYPE.Magic_Ice;
    protected override void Struck() => Recycle();

    public void _OnIceBurst() => Burst();
    public void _BoundBoxOff() => _burstBox.Enabled = false;
}

/// <summary>Strikes everybody whom it touches.</summary>
public sealed class Lightning : SpineBullet
{
    protected override DAMAGE_TYPE Kind => DAMAGE_TYPE.Magic_Lightning;

    public void _OnShotLightening() => Burst();
}

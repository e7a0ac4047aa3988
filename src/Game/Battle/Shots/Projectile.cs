using System.Numerics;
using LanternMarch.DirizuroCommon;
using LanternMarch.Tables;

namespace LanternMarch.Battle;

/// <summary>
/// A shot on its way to somebody, or to a place. Its row says how it flies and what it shows; derived classes add what else it
/// does.
/// </summary>
public partial class Projectile : Component, IPoolObject, IStageObject
{
    ActorLink target;
    bool _isRecycled;

    public string PoolKey { get; set; } = "";

    protected Tables.Projectile.Data Row { get; private set; }
    protected BigNum _damage { get; set; }
    protected ACTOR_TAG _targetTag { get; private set; }
    protected Actor? _target => target.Now;

    /// <summary>Who shot it. His stats count also when he has left the field.</summary>
    protected ActorLink _attacker { get; private set; }

    protected Vector3 _posStart { get; private set; }
    protected Vector3 _lastTargetPoint { get; set; }

    /// <summary>What the shooter did: shots of skills take their own values from there.</summary>
    protected ActorAction.Data Action { get; private set; }

    internal AttackSphere _collider { get; set; }
    internal Sorting _sortingGroup { get; set; }

    protected override void Awake() => _collider.Entered += Touch;

    /// <summary>Sends one off: at somebody, or else at a place.</summary>
    public static void Launch(string id, ActorAction.Data action, BigNum damage, ACTOR_TAG targetTag, Actor? target, ActorLink attacker,
        Vector3 targetPos, Vector3 from)
    {
        var row = Tables.Projectile.Db.data[id];
        var shot = TimeoutPoolManager.In.Pop(row.prefabName, StageMan.In.projectileHolder)!.Find<Projectile>()!;
        shot.InitProjectile(row, action, damage, targetTag, target, attacker, targetPos);
        shot.SetPosition(from);
    }

    void InitProjectile(Tables.Projectile.Data row, ActorAction.Data action, BigNum damage, ACTOR_TAG targetTag, Actor? target,
        ActorLink attacker, Vector3 targetPos)
    {
        (Row, Action) = (row, action);
        (_damage, _targetTag, this.target, _attacker, _actionTime) = (damage, targetTag, target, attacker, 0);
        _lastTargetPoint = target?.bodyTransform.Position ?? targetPos;
        _randOffset = target != null && Row.burstPoint == BURST_POINT.BodyRandom ? RandomPointOn(target) : default;
        ZSorting();
    }

    /// <summary>Drawn from the fight's random numbers, since the point decides when the shot arrives.</summary>
    static Vector3 RandomPointOn(Actor target)
    {
        var (angle, distance) = (Rands.Range(0, MathF.Tau), MathF.Sqrt(Rands.GetValue()) * target.battle.Collider.Radius * 0.6f);
        return new Vector3(MathF.Cos(angle) * distance, MathF.Sin(angle) * distance, 0);
    }

    /// <summary>Sends it off from there.</summary>
    public void SetPosition(Vector3 pos)
    {
        (Object.Position, Object.LocalScale, _posStart) = (pos, Vector3.One, pos);
        Head(_lastTargetPoint - pos);
        MuzzleFx();
        BodyFx();
    }

    protected virtual void ZSorting() =>
        _sortingGroup.Order = FightLook.Front - (int)((_attacker.Now?.footPoint ?? Object).Position.Y * 100);

    public void Activate(float life_time) => (_isRecycled, _collider.Enabled) = (false, true);

    public void Recycle()
    {
        if (_isRecycled) return;
        _isRecycled = true;
        (target, _attacker, _damage) = (default, default, BigNum.zero);
        (_collider.Enabled, Object.LocalRotation) = (false, 0);
        _fxBody?.Recycle();
        _fxBody = null;
        TimeoutPoolManager.In.Recycle(PoolKey, Object);
    }

    protected bool IsFlying => !_isRecycled;

    public void ClearStage() => Recycle();
}

public sealed class ProjectileFactory : GameFactory
{
    public static SceneObject? Create(string asset_name, GameParam? game_param) => PoolObjectFactory.Create(asset_name, game_param);
}

using System.Numerics;
using LanternMarch.DirizuroCommon;

namespace LanternMarch.Battle;

/// <summary>
/// A shot on its way to somebody, or to a place. Its row says how it flies and what it shows; classes above this one add what else it
/// does. First <see cref="InitProjectile"/>, then <see cref="SetPosition"/> sends it off.
/// </summary>
public partial class Projectile : Component, IPoolObject, IStageObject
{
    ActorLink target, attacker;
    bool _isRecycled;

    public string PoolKey { get; set; } = "";

    protected Tables.Projectile.Data Row { get; private set; }
    protected BigNum _damage { get; private set; }
    protected ACTOR_TAG _targetTag { get; private set; }
    protected Actor? _target => target.Now;

    /// <summary>Who shot it; null once he has left the field.</summary>
    protected Actor? _attacker => attacker.Now;

    protected Vector3 _posStart { get; private set; }
    protected Vector3 _lastTargetPoint { get; set; }

    /// <summary>What the shooter did: shots of skills take their own values from there.</summary>
    protected Tables.ActorAction.Data Action { get; private set; }

    /// <summary>Its strikes count with these figures, also when the shooter is gone.</summary>
    protected NStat.Stat_Battle? AttackerStat { get; private set; }

    internal AttackSphere _collider { get; set; }
    internal Sorting _sortingGroup { get; set; }

    protected override void Awake() => _collider.Entered += Touch;

    public virtual void InitProjectile(string id, BigNum damage, ACTOR_TAG targetTag, Actor? target, Actor? attacker, Vector3 targetPos,
        string actionID)
    {
        (Row, Action) = (Tables.Projectile.Db.data[id], Tables.ActorAction.Db.data[actionID]);
        (_damage, _targetTag, this.target, this.attacker) = (damage, targetTag, new(target), new(attacker));
        (AttackerStat, _actionTime) = (attacker?.battle.stat, 0);
        _lastTargetPoint = target?.bodyTransform.Position ?? targetPos;
        _randOffset = target != null && Row.burstPoint == BURST_POINT.BodyRandom ? RandomPointOn(target) : default;
        ZSorting();
    }

    static Vector3 RandomPointOn(Actor target)
    {
        var dice = Looks.Chance;
        var (angle, distance) = (dice.Range(0, MathF.Tau), MathF.Sqrt(dice.Value) * target.battle.Collider.Radius * 0.6f);
        return new Vector3(MathF.Cos(angle) * distance, MathF.Sin(angle) * distance, 0);
    }

    /// <summary>Leaves from there.</summary>
    public void SetPosition(Vector3 pos)
    {
        (Object.Position, Object.LocalScale, _posStart) = (pos, Vector3.One, pos);
        Head(_lastTargetPoint - pos);
        MuzzleFx();
        BodyFx();
    }

    protected virtual void ZSorting() =>
        _sortingGroup.Order = FightLook.Front - (int)((attacker.Now?.footPoint ?? Object).Position.Y * 100);

    public void Activate(float life_time) => (_isRecycled, _collider.Enabled) = (false, true);

    public void Recycle()
    {
        if (_isRecycled) return;
        _isRecycled = true;
        (target, attacker, AttackerStat, _damage) = (default, default, null, BigNum.zero);
        (_collider.Enabled, Object.LocalRotation) = (false, 0);
        _fxBody?.Recycle();
        _fxBody = null;
        TimeoutPoolManager.In.Recycle(PoolKey, Object);
    }

    protected bool IsFlying => !_isRecycled;

    public void InitStage(GAME_MODE mode, ACTOR_TAG myTag, ACTOR_TAG targetTag, ACTOR_SIZE size, Vector3 pos, NStat.Stat_Battle stat,
        BattleStatus status) { }
    public void RemoveStage() { }
    public void ClearStage() => Recycle();
}

public sealed class ProjectileFactory : GameFactory
{
    public static SceneObject? Create(string asset_name, GameParam? game_param) => PoolObjectFactory.Create(asset_name, game_param);
}

using System.Numerics;
using LanternMarch.DirizuroCommon;
using LanternMarch.Tables;

namespace LanternMarch.Battle;

/// <summary>
/// What a skill leaves on the field for a while. It does something at moments that are a term apart, and counts its own
/// seconds for them: the battle's speed doesn't matter, but none pass while the battle is paused.
/// </summary>
public abstract class Zone : Component, IPoolObject
{
    float age;
    int moments;

    public string PoolKey { get; set; } = "";
    internal AttackBox _boundBox { get; set; }

    protected ActorAction.Data Action { get; private set; }
    protected Tables.Zone.Data Row { get; private set; }
    protected BigNum _damage { get; private set; }
    protected ACTOR_TAG _targetTag { get; private set; }
    protected ActorLink _attacker { get; private set; }
    protected bool IsOpen { get; private set; }

    protected abstract int _totalShotCount { get; }

    /// <summary>Seconds from one moment to the next. The first one comes after <see cref="FirstMoment"/>.</summary>
    protected abstract float _effectTerm { get; }
    protected virtual float FirstMoment => 0;

    protected virtual Vector2 BoxSize => new(Action.range, 15);

    /// <summary>Opens the zone of an action, with the middle of its box there.</summary>
    public static void Open(ActorAction.Data action, BigNum damage, ACTOR_TAG targetTag, ActorLink attacker, Vector3 place)
    {
        var row = Tables.Zone.Db.data[action.zoneID];
        var zone = TimeoutPoolManager.In.Pop(row.prefabName, StageMan.In.etcHolder)!.Find<Zone>()!;
        zone.InitZone(row, action, damage, targetTag, attacker, place);
    }

    void InitZone(Tables.Zone.Data row, ActorAction.Data action, BigNum damage, ACTOR_TAG targetTag, ActorLink attacker, Vector3 place)
    {
        (Action, Row, _damage, _targetTag, _attacker) = (action, row, damage, targetTag, attacker);
        (IsOpen, age, moments) = (true, 0, 0);
        SetPosition(place);
        _boundBox.Size = BoxSize;
        Begin();
        Pass();
    }

    protected virtual void Begin() { }
    protected abstract void Act();

    protected override void Awake()
    {
        _boundBox.Entered += body => { if (FindFoe(body) is { } actor && actor.battle.status.IsTargetable()) Enter(actor); };
        _boundBox.Left += body => { if (FindFoe(body) is { } actor) Leave(actor); };
    }

    Actor? FindFoe(Body body) => body.Object.FindUp<Actor>() is { } actor && actor.battle.actorTag == _targetTag ? actor : null;

    /// <summary>Nobody can dodge it. Does nothing more once a death has ended the fight, and the zone with it.</summary>
    protected void Strike(Actor actor, DAMAGE_TYPE type)
    {
        if (IsOpen) actor.battle.TakeDamage(_damage, _attacker.Stat, type, false);
    }

    protected virtual void Enter(Actor actor) { }
    protected virtual void Leave(Actor actor) { }

    protected override void Update()
    {
        if (GTimer.speed == 0) return;
        age += Time.Delta;
        Pass();
    }

    void Pass()
    {
        while (IsOpen && moments < _totalShotCount && age >= FirstMoment + moments * _effectTerm)
        {
            moments++;
            Act();
        }
        if (IsOpen && age >= _totalShotCount * _effectTerm) Recycle();
    }

    /// <summary>The zone's own effect, among the fighters who stand at its height.</summary>
    protected PoolobjectParticle? ShowEffect(Vector3 place)
    {
        if (Row.effectID == "" || Effect.GetPrefabName(Row.effectID) is not { Length: > 0 } template) return null;
        var effect = TimeoutPoolManager.In.Pop<PoolobjectParticle>(template, StageMan.In.fxHolder)!;
        effect.SetPosition(place);
        effect.SetSortingOrder(FightLook.Layer, FightLook.Front - (int)(Object.Position.Y * 100));
        return effect;
    }

    public void Activate(float life_time) { }
    public void SetPosition(Vector3 pos) => Object.Position = pos;

    public virtual void Recycle()
    {
        IsOpen = false;
        TimeoutPoolManager.In.Recycle(PoolKey, Object);
    }
}

public sealed class ZoneFactory : GameFactory
{
    public static SceneObject? Create(string asset_name, GameParam? game_param) => PoolObjectFactory.Create(asset_name, game_param);
}

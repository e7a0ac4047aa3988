using System.Collections.Immutable;
using System.Numerics;
using LanternMarch.DirizuroCommon;

namespace LanternMarch.Battle;

/// <summary>A circle on the ground that gives buffs to everybody in it, for as long as he stays.</summary>
public abstract class HoldingZone : Zone
{
    PoolobjectParticle? _fxZone;

    protected List<ActorLink> _innerTarget { get; } = new(Constant.CAPACITY.SKILL_EXORCISM_BUFFS);

    protected abstract ImmutableArray<BUFF> Buffs { get; }

    /// <summary>By how much, as a share.</summary>
    protected float _power { get; set; }

    protected override Vector2 BoxSize => new(Action.range, 3);

    protected override void Begin()
    {
        _fxZone = ShowEffect(Object.Position);
        _boundBox.Enabled = true;
        _boundBox.MeetNow();
    }

    protected override void Enter(Actor actor)
    {
        _innerTarget.Add(actor);
        foreach (var buff in Buffs)
            BuffMan.In.SetBuff(_attacker.Now, actor, buff, BUFF_TAG.ZONE | BUFF_TAG.STAGEREMOVE, 0, _power, 0, 0);
    }

    protected override void Leave(Actor actor)
    {
        _innerTarget.RemoveAll(inner => inner.Now == actor);
        Free(actor);
    }

    /// <summary>Removes its buffs, unless another such circle holds him: a hunter may open the next before the last has ended.</summary>
    void Free(Actor actor)
    {
        foreach (var thing in StageMan.In.etcHolder.Children)
            if (thing.Find<HoldingZone>() is { } other && other != this && other.GetType() == GetType() && other.Holds(actor)) return;
        foreach (var buff in Buffs)
            if (actor.battle.buff.GetBuff(buff) is { } laid && (laid.tags & BUFF_TAG.ZONE) != 0) laid.RemoveBuff();
    }

    bool Holds(Actor actor) => _innerTarget.Exists(inner => inner.Now == actor);

    public override void Recycle()
    {
        _boundBox.Enabled = false;
        _fxZone?.Recycle();
        _fxZone = null;
        foreach (var inner in _innerTarget)
            if (inner.Now is { } actor) Free(actor);
        _innerTarget.Clear();
        base.Recycle();
    }
}

/// <summary>Lowers attack and defence, and does no damage.</summary>
public sealed class ExorcismZone : HoldingZone
{
    float _duration;

    protected override ImmutableArray<BUFF> Buffs { get; } = [BUFF.Atk_Down, BUFF.Def_Down];
    protected override int _totalShotCount => 1;
    protected override float _effectTerm => _duration;

    protected override void Begin()
    {
        (_power, _duration) = ((float)Hunter.GetPower(_attacker, Action, 1) * 0.01f, (float)Hunter.GetPower(_attacker, Action, 2));
        base.Begin();
    }

    protected override void Act() { }
}

/// <summary>Burns whoever stays.</summary>
public sealed class PurificationZone : HoldingZone
{
    protected override ImmutableArray<BUFF> Buffs { get; } = [BUFF.DotDamage];
    protected override int _totalShotCount => 8;
    protected override float _effectTerm => 0.5f;
    protected override float FirstMoment => _effectTerm;

    protected override void Act()
    {
        // Not foreach: a death may end the fight, which empties the list.
        for (var i = 0; i < _innerTarget.Count; i++)
            if (_innerTarget[i].Now is { } actor) Strike(actor, DAMAGE_TYPE.Magic_Fire);
    }
}

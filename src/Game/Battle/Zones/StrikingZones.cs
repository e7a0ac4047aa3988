using System.Numerics;

namespace LanternMarch.Battle;

/// <summary>Strikes again and again. Whoever stands in its box at that moment is met.</summary>
public abstract class StrikingZone : Zone
{
    /// <summary>Effects that burst on somebody do so at his chest.</summary>
    protected static readonly Vector3 Chest = new(0, 1, 0);

    /// <summary>Those who are in the box now.</summary>
    protected List<Actor> Met { get; } = new(Constant.CAPACITY.SKILL_THUNDER_ZONE_TARGETS);

    protected override void Enter(Actor actor) => Met.Add(actor);

    protected void Meet()
    {
        Met.Clear();
        _boundBox.Strike();
    }

    protected void StrikeAll(DAMAGE_TYPE type)
    {
        Meet();
        foreach (var actor in Met) Strike(actor, type);
        Hunter.ShakeCamera();
    }
}

/// <summary>A cloud that strikes anybody below it, by chance.</summary>
public sealed class ThunderZone : StrikingZone
{
    protected override int _totalShotCount => 5;
    protected override float _effectTerm => 0.5f;

    protected override void Act()
    {
        Meet();
        if (Met.GetRandomValue() is not { } struck) return;
        ShowEffect(struck.bodyTransform.Position);
        Strike(struck, DAMAGE_TYPE.Magic_Lightning);
        Hunter.ShakeCamera();
    }
}

/// <summary>Bolts into one spot; they reach a little farther ahead than behind.</summary>
public sealed class LightningZone : StrikingZone
{
    Vector3 fxPosition;

    protected override int _totalShotCount => 3;
    protected override float _effectTerm => 1;

    protected override void Begin() => fxPosition = Object.Position - new Vector3(Action.targetValues[0] * (_attacker.Now?.Side ?? 1), 0, 0);

    protected override void Act()
    {
        ShowEffect(fxPosition + Chest);
        StrikeAll(DAMAGE_TYPE.Magic_Lightning);
    }
}

/// <summary>Bombs anywhere along a line.</summary>
public sealed class DeadBombZone : StrikingZone
{
    const float _bombRange = 2;

    Vector3 _startPos;

    protected override int _totalShotCount => 3;
    protected override float _effectTerm => 1;
    protected override Vector2 BoxSize => new(_bombRange);

    protected override void Begin() => _startPos = Object.Position;

    protected override void Act()
    {
        SetPosition(_startPos + new Vector3(Rands.Range(-Action.range / 2, Action.range / 2), 0, 0));
        ShowEffect(Object.Position + Chest);
        StrikeAll(DAMAGE_TYPE.Magic_Bomb);
    }
}

/// <summary>Lets beads fall out of the sky, anywhere along a line.</summary>
public sealed class JadeBombZone : Zone
{
    const float Sky = 15;

    protected override int _totalShotCount => 10;
    protected override float _effectTerm => 0.5f;

    protected override void Act()
    {
        var x = Object.Position.X + Rands.Range(-Action.range / 2, Action.range / 2);
        var ground = new Vector3(x, Rands.Range(-3.5f, -1.9f), 0);
        Projectile.Launch(Row.projectileID, Action, _damage, _targetTag, null, _attacker, ground, new Vector3(x, Sky, 0));
    }
}

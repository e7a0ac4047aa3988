namespace LanternMarch.Battle;

/// <summary>Flies through everybody in its way, and strikes each of them once.</summary>
public abstract class PiercingBullet : Projectile
{
    protected List<Actor> _hitters { get; } = new(Constant.CAPACITY.BULLET_BOLTDANCE_HITTERS);

    protected override void OnDisable() => _hitters.Clear();

    protected override void Hit(Actor? hitter)
    {
        if (hitter == null || _hitters.Contains(hitter)) return;
        Burst(hitter);
        _damage *= GetFactor(hitter);
        _hitters.Add(hitter);
        Strike(hitter);
    }

    /// <summary>The factor on the damage of this hit, and of all that follow.</summary>
    protected abstract double GetFactor(Actor hitter);
}

/// <summary>A marked target triples its damage.</summary>
public sealed class BoltDanceBullet : PiercingBullet
{
    protected override double GetFactor(Actor hitter) => hitter.battle.buff.GetBuff(BUFF.Targeting) != null ? 3 : 1;
}

/// <summary>Each hit is a part of the one before, and the sixth is the last.</summary>
public sealed class DragonShotBullet : PiercingBullet
{
    const int MostHits = 6;

    protected override double GetFactor(Actor hitter) => Hunter.GetPower(_attacker, Action, _hitters.Count + 1) * 0.01f;

    protected override void Hit(Actor? hitter)
    {
        base.Hit(hitter);
        if (_hitters.Count == MostHits) Recycle();
    }
}

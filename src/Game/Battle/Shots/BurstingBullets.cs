using System.Numerics;

namespace LanternMarch.Battle;

/// <summary>Opens the circle of its skill where it comes down.</summary>
public sealed class ZoneBullet : Projectile
{
    protected override void Hit(Actor? hitter)
    {
        Burst(hitter);
        Zone.Open(Action, _damage, _targetTag, _attacker, _lastTargetPoint);
        Recycle();
        Hunter.ShakeCamera();
    }
}

/// <summary>Bursts over the first one whom it touches, and strikes everybody near him.</summary>
public sealed class SpiritBallBullet : Projectile
{
    protected override void Hit(Actor? hitter)
    {
        if (hitter != null) Object.Position = hitter.bodyTransform.Position;
        Burst(hitter);
        SkillBox.Strike(Object.Position, new Vector2(Action.buffValue), _damage, _targetTag, _attacker, Action.damageType);
        Recycle();
        Hunter.ShakeCamera();
    }
}

/// <summary>Falls out of the sky. If it meets nobody, it bursts on the ground.</summary>
public sealed class JadeBombBullet : Projectile
{
    protected override void Hit(Actor? hitter)
    {
        base.Hit(hitter);
        Hunter.ShakeCamera();
    }

    protected override void BurstFx(Actor? hitter) => Show(Row.burstFxID, StageMan.In.fxHolder);

    protected override void Arrived() => Hit(null);
}

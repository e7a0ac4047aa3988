using System.Numerics;

namespace LanternMarch.Battle;

public sealed class Exorcist : Hunter
{
    /// <summary>The height at which his circles lie.</summary>
    const float Ground = -1.5f;

    protected override bool Do(string moment)
    {
        switch (moment)
        {
            // The talismans know which circle they open.
            case "fire_skill_01_hit_01": ThrowTalisman(GetSkillDamage()); return true;
            case "fire_skill_02_hit_01": ThrowTalisman(BigNum.zero); return true;
            default: return base.Do(moment);
        }
    }

    void ThrowTalisman(BigNum damage)
    {
        if (Aim(Provoker ?? FindOnLandFirst()) is { } target)
            Shoot(damage, new Vector3(target.footPoint.Position.X + Action.targetValues[0] * Side, Ground, 0), ShotPoint);
    }

    Actor? FindOnLandFirst()
    {
        var (finder, foes) = (StageMan.In.finder, FindFoes(Action.conditionValue));
        return finder.FindNearActorWithConditions(foes, this, LOCATION.LAND, ATTACK_TYPE.RANGE)
            ?? finder.FindNearActorWithConditions(foes, this, LOCATION.LAND, ATTACK_TYPE.NONE)
            ?? Finder.FindActorNear(this, foes);
    }
}

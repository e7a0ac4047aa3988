/*
 * Both skills throw a talisman at a place near a foe rather than at the foe himself; the second
 * does no damage by its hit.
 */
using System.Numerics;

namespace LanternMarch.Battle;

public sealed class Exorcist : Hunter
{
    protected override bool Do(string moment)
    {
        switch (moment)
        {
            // Each skill's row names the zone that its talisman opens.
            case "fire_skill_01_hit_01": ThrowTalisman(GetSkillDamage()); return true;
            case "fire_skill_02_hit_01": ThrowTalisman(BigNum.zero); return true;
            default: return base.Do(moment);
        }
    }

    void ThrowTalisman(BigNum damage)
    {
        if (Aim(Provoker ?? FindOnLandFirst()) is not { } target) return;
        // With the foe at X 10, a value of 2 and Side 1, it goes for X 12.
        var x = target.footPoint.Position.X + Action.targetValues[0] * Side;
        Shoot(damage, new Vector3(x, Constant.MAP.LAND_CENTER_Y, 0), ShotPoint);
    }

    Actor? FindOnLandFirst()
    {
        var (finder, foes) = (StageMan.In.finder, FindFoes(Action.conditionValue));
        // The first search that finds somebody decides; the last one drops the conditions of place
        // and attack type.
        return finder.FindNearActorWithConditions(foes, this, LOCATION.LAND, ATTACK_TYPE.RANGE)
            ?? finder.FindNearActorWithConditions(foes, this, LOCATION.LAND, ATTACK_TYPE.NONE)
            ?? Finder.FindActorNear(this, foes);
    }
}

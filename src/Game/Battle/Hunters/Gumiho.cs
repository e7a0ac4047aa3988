/*
 * One skill opens a zone on the ground ahead, the other shoots straight on; neither looks for a
 * target first.
 */
namespace LanternMarch.Battle;

public sealed class Gumiho : Hunter
{
    protected override bool Do(string moment)
    {
        switch (moment)
        {
            case "act_skill_01_hit_01": OpenZone(Ahead(Action.targetValues[0], Constant.MAP.LAND_MIN_Y)); return true;
            case "fire_skill_02_hit_01": ShootAhead(GetSkillDamage(), ShotPoint); return true;
            default: return base.Do(moment);
        }
    }
}
